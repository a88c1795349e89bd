import type { Node } from '~/engine';
import viewCell, { type ListData } from '../list/viewCell';
import type Chooser from './Chooser';
import type { Owned } from './Chooser';
import type ItemFace from './ItemFace';

/** Room for the dot. */
const DOT = 22;

/** One of the things in a chooser's grid. */
export default class ChoiceGeneralItem extends viewCell {
  face!: ItemFace;
  selected!: Node;
  dot!: Node;
  index = 0;
  /** Where the sign stands without a dot. */
  private corner?: number;
  private chooser!: Chooser;

  init(index: number, { array, chooser }: ListData<Owned> & { chooser: Chooser }): void {
    const choice = array[index];
    this.index = index;
    this.chooser = chooser;
    this.face.show(choice && chooser.faceOf(choice));
    this.dot.active = index === chooser.dot;
    // The sign at the upper right makes room
    const { node } = this.face.mark;
    this.corner ??= node.x;
    node.x = this.corner - (this.dot.active ? DOT : 0);
    if (choice && index === chooser.index) chooser.marked(this);
    else this.mark();
  }

  mark(): void {
    this.selected.active = !!this.face.thing && this.index === this.chooser.index;
  }

  clicked(): void {
    if (this.face.thing) this.chooser.choose(this);
  }
}
