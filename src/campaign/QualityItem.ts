import type { Node } from '~/engine';
import { TabCell } from '~/ui/kit/TabStrip';

/** Heights of the card. */
const [LOW, HIGH] = [-5, 4];

/** A region of the world map. The one that is shown stands higher than the others. */
export default class QualityItem extends TabCell {
  card!: Node;

  override init(...args: Parameters<TabCell['init']>): void {
    super.init(...args);
    const [, { strip }] = args;
    this.card.y = this.face && strip.chosen === this.face.type ? HIGH : LOW;
  }
}
