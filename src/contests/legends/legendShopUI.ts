/*
 * Lists the goods of the legends' shop and sells them. What was bought lives in the shared
 * legendData.shop, from which sale states and order are derived at each draw. A purchase runs
 * through that record, then asks the server for it again and redraws; closing the panel notes the
 * visit before the opener's callback runs.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { Sale } from '~/data/kit/offer';
import { listedPrice } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import { Component, type Label } from '~/engine';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import legendData, { LEGEND_SHOP } from './LegendData';
import type legendShopItem from './legendShopItem';

/** What stars open in the legends' shop, each once. */
export default class legendShopUI extends Component {
  stars!: Label;
  diamonds!: Label;
  list!: tableView<legendShopItem>;
  private closed?: () => void;

  init(closed?: () => void): void {
    this.closed = closed;
  }

  start(): void {
    // An empty record is asked for again, just like one that was never loaded.
    if (legendData.shop.bought?.length) this.draw();
    else legendData.shop.ask(this, { redraw: () => this.draw(), toasts: { other: '请求副本关卡失败' } });
  }
  afterClose(): void {
    legendData.seeShop();
    this.closed?.();
  }

  draw(): void {
    this.stars.string = String(legendData.countStar());
    this.diamonds.string = String(gameRoleDataManager.roleVo.gold);
    // False counts as 0 and true as 1, so unsold goods come first, and within each group those
    // that need fewer stars. The sort makes a copy, because judgeShop depends on the original
    // order of the rows.
    const array = modelData
      .getAllShopItemsByType(LEGEND_SHOP)
      .toSorted(
        (a, b) =>
          Number(this.whichHaveReciveLog(a.id)) - Number(this.whichHaveReciveLog(b.id)) || a.stars - b.stars,
      );
    showInPlace(this.list, array, { fatherUI: this });
  }

  whichHaveReciveLog(id: number): boolean {
    return legendData.shop.timesOf(id) > 0;
  }

  /**
   * Bought is tested before the stars. Exactly the needed number is enough: 25 stars open a row
   * that asks for 25.
   */
  saleOf({ id, stars }: ShopRow): Sale {
    if (this.whichHaveReciveLog(id)) return Sale.Bought;
    return legendData.countStar() < stars ? Sale.Locked : Sale.Open;
  }

  opensBy({ stars }: ShopRow): string {
    return format('%s星解锁', stars);
  }

  buy(row: ShopRow): void {
    legendData.shop.buy(this, row.id, {
      // Returns the words that refuse the purchase, or undefined to let it pass. Stars are tested
      // before gold, so a locked row names its stars even to a player who couldn't pay.
      check: () => {
        if (this.saleOf(row) === Sale.Locked) return this.opensBy(row);
        return gameRoleDataManager.roleVo.gold < listedPrice(row) ? '货币不足' : undefined;
      },
      done: () => legendData.initLegendIsHaveBuy(),
      redraw: () => this.draw(),
    });
  }

  insufficientPanel(): void {
    uicreator.showInsufficientPanel(ItemXmlId.GOLD, () => {
      if (this.isValid) this.draw();
    });
  }
}
