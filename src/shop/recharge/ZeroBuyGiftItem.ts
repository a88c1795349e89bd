/*
 * One entry in the row of pack names, which asks the panel to show its pack when clicked. The
 * panel alone holds the selection: its refreshMidInfo renews the list, init runs again for the
 * cells, and the light moves.
 */
import type { Label, Node } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type ZeroBuyGiftUI from './ZeroBuyGiftUI';
import type { ZeroGift } from './zeroGifts';

/** The name of a pack. */
export default class ZeroBuyGiftItem extends viewCell {
  T_name!: Label;
  frame_light!: Node;
  private choose = () => {};

  init(index: number, { array, fatherUI }: ListData<ZeroGift> & { fatherUI: ZeroBuyGiftUI }): void {
    const gift = array[index];
    this.node.active = !!gift;
    if (!gift) return;
    this.T_name.string = gift.name;
    this.frame_light.active = fatherUI.itemIndex === index;
    this.choose = () => fatherUI.refreshMidInfo(index);
  }

  clicked(): void {
    this.choose();
  }
}
