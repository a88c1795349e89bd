/*
 * Draws one pack of diamonds as a cell of the recharge list and hands its purchase back to the
 * panel that owns the list. init binds the row in a closure which onBuyWing calls, so a cell that
 * is filled again for another index buys the row it shows by then.
 */
import config from '~/boot/config';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import type { ChargeRow } from '~/data/rows';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { yuan } from '~/ui/kit/yuan';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import type RechargeUI from './RechargeUI';

/** Diamonds for sale, and what the next purchase brings on top. */
export interface Diamonds {
  row: ChargeRow;
  isDoubled: boolean;
  bonus: number;
}

export default class RechargeItem extends viewCell {
  goods!: GoodsCell;
  private buy = () => {};

  init(index: number, { array, fatherUI }: ListData<Diamonds> & { fatherUI: RechargeUI }): void {
    const diamonds = array[index];
    this.node.active = !!diamonds;
    if (!diamonds) return;
    const { row, isDoubled, bonus } = diamonds;
    this.buy = () => fatherUI.buy(row);
    // The name holds the base amount alone; a bonus stands apart, as 送216, and is left out at 0.
    // Under config.isAudit the double tag goes, but the bonus stays.
    this.goods.show({
      name: `${row.firstNum}${Lang[102081]}`,
      thing: { info: { ...infoOf(ItemXmlId.GOLD)!, resUrl: row.icon, icon: row.icon } },
      limit: bonus ? `送${bonus}` : '',
      tag: isDoubled && !config.isAudit ? '双倍' : '',
      price: yuan(row.price),
    });
  }

  onBuyWing(): void {
    this.buy();
  }
}
