import modelData from '~/data/modelData';
import { Component, fadeIn, fadeOut, forever, type Label, type Node, sequence } from '~/engine';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import type { Stage } from './secretArea';

const BREATH = 1.2;
/** Chiefs are large. */
const SIZE = 0.85;

/** One of the three stages before the player: who keeps it, and how it was passed. */
export default class SecretStage extends Component {
  hero!: Node;
  title!: Label;
  /** Round the stage that comes next, with the sign of the challenge. */
  frame!: Node;
  sign!: Node;
  passed!: Node;
  /** Places of the stars, and the stars on them. */
  places!: Node;
  stars: Node[] = [];
  private model?: number;

  onLoad(): void {
    this.sign.runAction(forever(sequence(fadeOut(BREATH), fadeIn(BREATH))));
  }

  show({ row, stars }: Stage, isNext: boolean): void {
    this.title.string = format('关卡%s', row.instanceId);
    this.frame.active = this.sign.active = isNext;
    this.passed.active = this.places.active = stars !== undefined;
    this.stars.forEach((star, i) => {
      star.active = i < (stars ?? 0);
    });
    const model = modelData.getHeroXmlInfo(row.icon)?.model;
    if (model === this.model) return;
    this.model = model;
    for (const old of [...this.hero.children]) old.destroy();
    if (model) uiUtils.loadGeneralAnimation(model, this.hero, undefined, false, SIZE);
  }
}
