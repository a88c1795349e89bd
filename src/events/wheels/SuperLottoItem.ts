import type { LeftPrize } from '~/data/events/jackpots';
import type { Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A prize of a jackpot, and how often it is still there. */
export default class SuperLottoItem extends viewCell {
  face!: ItemFace;
  lastNumT!: Label;

  init(index: number, { array }: ListData<LeftPrize>): void {
    const prize = array[index];
    this.node.active = !!prize;
    if (!prize) return;
    const { id, num, left } = prize;
    this.face.show({ id, count: num > 1 ? num : undefined, grey: !left });
    this.lastNumT.string = format(Lang[104021], left);
  }
}
