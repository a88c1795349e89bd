/*
 * Shows a new level as a number beside an image, pops both into view, then fades the whole node
 * out and hides it.
 */
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Digits, delay, fadeIn, fadeOut, hide, type Node, scaleTo, sequence } from '~/engine';

/** Tells a new level over the page for a moment; a further one begins anew. */
export default class LevelItem extends Component {
  image!: Node;
  number!: Digits;

  initPrefab({ level }: Pick<FightBeastVo, 'level'>): void {
    const { node, image, number } = this;
    // A run cut short or finished may have left the node hidden, half faded or about to hide.
    node.active = true;
    node.opacity = 255;
    node.stopAllActions();
    this.number.text = `${level}-`;
    for (const part of [image, number.node]) {
      part.stopAllActions();
      part.scale = 1;
      part.opacity = 0;
      part.runAction(fadeIn(0.15));
      part.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.08, 0.9), scaleTo(0.08, 1)));
    }
    node.runAction(sequence(delay(1.5), fadeOut(1), hide()));
  }
}
