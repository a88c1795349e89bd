import type ItemFace from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** How much lower it stands where a list wants that. */
const LOWER = 10;

/** A cell for lists of things, each told as the tables write it: "10002_50". A tap tells what it is. */
export default class BackGeneralItem extends viewCell {
  face!: ItemFace;

  init(index: number, { array, scale }: ListData<string> & { scale?: boolean }): void {
    const [thing] = thingsOf(array[index] ?? '');
    this.node.active = !!thing;
    this.face.show(thing);
    this.face.node.y = scale ? -LOWER : 0;
  }
}
