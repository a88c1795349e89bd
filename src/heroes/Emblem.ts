import { Component, type Digits, type Label, type Node } from '~/engine';

export interface EmblemShown {
  level: number;
  value: number;
  /** What the next step brings, on the emblem that it raises. */
  gain?: number;
  isTop: boolean;
}

/** One of the four emblems of a hero's troops. */
export default class Emblem extends Component {
  level!: Digits;
  value!: Label;
  gain!: Label;
  choiceFlame!: Node;
  max!: Node;

  show({ level, value, gain, isTop }: EmblemShown): void {
    this.level.text = isTop ? '' : `l${level}`;
    this.value.string = String(value);
    this.gain.string = gain === undefined ? '' : `+${gain}`;
    this.choiceFlame.active = gain !== undefined;
    this.max.active = isTop;
  }
}
