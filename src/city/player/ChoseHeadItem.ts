/*
 * Draws one hero of the picture list, grey if the player never had him and marked if his picture
 * is the present one, and passes a click on to the list's owner.
 */
import type { Node, Sprite } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type ChoseHead from './ChoseHead';
import type { Head } from './ChoseHead';

/** One hero's picture. */
export default class ChoseHeadItem extends viewCell {
  border!: Sprite;
  icon!: Sprite;
  selected!: Node;
  private head!: Head;
  private fatherUI!: ChoseHead;

  init(index: number, { array, fatherUI }: ListData<Head> & { fatherUI: ChoseHead }): void {
    const head = array[index];
    // Set both ways, so that a cell beyond the end of the array hides and shows again once it gets
    // a hero.
    this.node.active = !!head;
    if (!head) return;
    this.head = head;
    this.fatherUI = fatherUI;
    const { id, rarity, star, image } = head.xmlInfo;
    showheroHeadAndLabel(rarity, undefined, star, this.border);
    uiUtils.loadItemIcon(image, this.icon);
    this.border.grey = this.icon.grey = !head.state;
    // A strict comparison, which works because ChoseHead turns the id it is given into a number.
    this.selected.active = id === fatherUI.initId;
  }

  clicked(): void {
    this.fatherUI.choose(this.head);
  }
}
