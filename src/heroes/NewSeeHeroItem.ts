/*
 * A list cell that shows one hero of the preview and lets it be chosen. The choice lives in
 * `fatherUI`, as an index and the chosen cell, so the cells share it. Both a tap and `init` at the
 * chosen index lead to `choose`, which has the preview draw that hero.
 */
import type { Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** The preview of heroes to come. */
interface Preview {
  choiceIndex: number;
  /** The cell that is chosen. */
  itemUI?: NewSeeHeroItem;
  refreshBossInfo(id: number): void;
}

/** A hero to come. */
export default class NewSeeHeroItem extends viewCell {
  face!: ItemFace;
  choiceNode!: Node;
  private index = 0;
  private id = 0;
  private fatherUI!: Preview;

  /** The array holds the heroes' table ids. */
  init(index: number, { array, fatherUI }: ListData<number> & { fatherUI: Preview }): void {
    const id = array[index];
    this.node.active = !!id;
    // Past the end of the array, or with id 0, the cell is hidden and its other fields stay
    // untouched.
    if (!id) return;
    this.index = index;
    this.id = id;
    this.fatherUI = fatherUI;
    this.face.show({ id, kind: 4 });
    this.choiceNode.active = false;
    if (fatherUI.choiceIndex === index) this.choose();
  }

  clicked(): void {
    if (this.fatherUI.choiceIndex !== this.index) this.choose();
  }

  private choose(): void {
    const { fatherUI } = this;
    // The old mark goes out before the new one is lit. If the old cell is this same one, the order
    // still leaves it lit.
    if (fatherUI.itemUI?.isValid) fatherUI.itemUI.choiceNode.active = false;
    fatherUI.itemUI = this;
    // Must be set before `refreshBossInfo`, which may look up more by this index.
    fatherUI.choiceIndex = this.index;
    this.choiceNode.active = true;
    fatherUI.refreshBossInfo(this.id);
  }
}
