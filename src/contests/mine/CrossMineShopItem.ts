/*
 * Shows one good of the mine shop and opens the panel for buying it. `init` may run again for the
 * same cell, so it stores the row and the shop afresh each time, and `onBuy` works on whatever was
 * stored last.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { offerState } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import type { MineShopRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type CrossMineShopUI from './CrossMineShopUI';

/** Something in the shop of the mines. */
export default class CrossMineShopItem extends viewCell {
  goods!: GoodsCell;
  private row?: MineShopRow;
  private shop?: CrossMineShopUI;

  init(index: number, { array, fatherUI }: ListData<MineShopRow> & { fatherUI: CrossMineShopUI }): void {
    const row = array[index];
    // A cell beyond the end of the list is hidden and keeps no row, which also makes `onBuy` do
    // nothing.
    this.node.active = !!row;
    Object.assign(this, { row, shop: fatherUI });
    if (!row) return;
    const { id, times, costScore, itemInfo } = row;
    const { scoreSum = 0, shopLog } = wildBossData.mineData;
    const state = offerState({ id, limit: times }, gameRoleDataManager.roleVo, shopLog, 0);
    const [thing] = readItems(itemInfo);
    // The limit counts what was bought, not what is left: of 5 a day with 3 left it reads 2/5.
    this.goods.show({
      ...state,
      thing: thing && { id: thing.id, count: thing.num },
      price: `${costScore}积分`,
      isShort: scoreSum < costScore,
      limit: format(Lang[100829], times - state.left, times),
    });
  }

  onBuy(): void {
    const { row, shop } = this;
    if (!row || !shop) return;
    // Score for a single piece is enough here; how many it will be is settled in the next panel.
    if ((wildBossData.mineData.scoreSum ?? 0) < row.costScore) uicreator.showToast(Lang[100386]);
    else uicreator.showCrossMineShoppingPanel(row, shop);
  }
}
