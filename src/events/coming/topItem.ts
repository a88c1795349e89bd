import { Component, type Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';

/** The panel that shows the stages. */
interface Stages {
  readonly currStage: number;
  readonly selectedStage: number;
  initList(stage: number): void;
}

export interface Stage {
  /** From 1. */
  stage: number;
  /** Its best prize, as the tables write it. */
  prize: string;
  fatherUI: Stages;
}

/** A stage of a boss with its best prize. */
export default class topItem extends Component {
  face!: ItemFace;
  selected!: Node;
  hadPass!: Node;
  private stage = 0;
  private fatherUI!: Stages;

  init({ stage, prize, fatherUI }: Stage): void {
    Object.assign(this, { stage, fatherUI });
    this.face.show(thingsOf(prize)[0]);
    this.hadPass.active = stage <= fatherUI.currStage;
    this.mark();
  }

  mark(): void {
    this.selected.active = this.stage === this.fatherUI.selectedStage;
  }

  onClick(): void {
    this.fatherUI.initList(this.stage);
  }
}
