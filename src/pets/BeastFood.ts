/*
 * Draws one kind of food in the list and passes a tap on to the `feed` function that came with the
 * list's data.
 */
import type { Counted } from '~/data/stores/fightBeastData';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** Food for pets; a tap feeds one piece. */
export default class BeastFood extends viewCell {
  face!: ItemFace;
  private feed = () => {};

  init(index: number, { array, feed }: ListData<Counted> & { feed(id: number): void }): void {
    const food = array[index];
    this.node.active = !!food;
    if (!food) return;
    const { itemId: id, num } = food;
    // With none left the food turns grey, but a tap still calls `feed`.
    this.face.show({ id, count: convertMoneyNum2Str(num), grey: !num });
    this.feed = () => feed(id);
  }

  clicked(): void {
    this.feed();
  }
}
