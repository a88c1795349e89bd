/*
 * Draws one cell of the panel's recipe list. Name, lines, frame and dot come from the product's id
 * and from the panel's `joining` and `chosen`. A click goes back to the panel's `choose`, which
 * reloads the list, and so the frame moves to the new choice.
 */
import { FOUR } from '~/data/compounds';
import { gradeOf, infoOf } from '~/data/itemKinds';
import type { Label, Node } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type FourToOne from './FourToOne';

/** Something that can be made of four of the level before. */
export default class GeneralGemCompoundItem extends viewCell {
  face!: ItemFace;
  productName!: Label;
  lines: Label[] = [];
  selected!: Node;
  dot!: Node;
  private choose = () => {};

  init(index: number, { array, fatherUI }: ListData<number> & { fatherUI: FourToOne }): void {
    const id = array[index];
    this.node.active = !!id;
    if (!id) return;
    const { joining, chosen } = fatherUI;
    const info = infoOf(id);
    this.face.show({ info });
    this.productName.string = info?.name ?? '';
    showheroHeadAndLabel(0, this.productName, gradeOf(info));
    const told = joining.tell(id);
    // A product with a single line leaves the second label blank.
    this.lines.forEach((line, i) => {
      line.string = told[i] ?? '';
    });
    this.selected.active = id === chosen;
    // Four of the id before are needed: product 60002 lights up with four of 60001.
    this.dot.active = joining.held(id - 1) >= FOUR;
    this.choose = () => fatherUI.choose(id);
  }

  clicked(): void {
    this.choose();
  }
}
