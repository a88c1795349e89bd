/*
 * Draws one place of the bag's grid and passes taps on to the BagUI, which alone keeps what is
 * chosen; the cell asks it whenever it marks itself.
 */
import ItemVo from '~/data/vo/ItemVo';
import type { Node } from '~/engine';
import { choiceFace } from '~/ui/kit/Chooser';
import type ItemFace from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type BagUI from './BagUI';
import type { BagThing } from './bagTabs';
import { isToOpen } from './using';

/** A place of the bag, with a thing or empty. */
export default class BagItem extends viewCell {
  face!: ItemFace;
  selected!: Node;
  dot!: Node;
  index = 0;
  dataVo?: BagThing;
  private fatherUI!: BagUI;

  init(index: number, { array, fatherUI }: ListData<BagThing | undefined> & { fatherUI: BagUI }): void {
    const thing = array[index];
    this.index = index;
    this.dataVo = thing;
    this.fatherUI = fatherUI;
    this.face.show(thing && (thing instanceof ItemVo ? ownedThing(thing) : choiceFace(thing)));
    this.dot.active = thing instanceof ItemVo && isToOpen(thing);
    this.mark();
    // Comes last, since the bag may choose this cell at once and then reads its index and thing.
    fatherUI.drawn(this);
  }

  mark(): void {
    // In an empty tab the chosen index is still 0, so a place without a thing must stay unmarked.
    this.selected.active = !!this.dataVo && this.fatherUI.isChosen(this);
  }

  clicked(): void {
    if (this.dataVo) this.fatherUI.choose(this);
  }
}
