/*
 * Fills the days 8 to 14 of CarnivalDays, where the fourth page sells one good instead of listing
 * tasks. What was bought comes from a ShopRecord, asked for on start; until it has answered, no
 * offer exists and neither the good nor the button does anything. The same offer decides what is
 * drawn and what a press does.
 */
import { type Offer, offerState, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import sevenCamivalData from '~/data/stores/SevenCamivalData';
import timeUtil from '~/data/timeUtil';
import type { Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { buyer } from '~/ui/kit/costs';
import type GoodsCell from '~/ui/kit/GoodsCell';
import ShopRecord from '~/ui/kit/ShopRecord';
import uicreator from '~/ui/uicreator';
import CarnivalDays from './CarnivalDays';

const FIRST = 8;
const LAST = 14;
/** The shop of these days, a good for each, and the page on which it stands. */
const SHOP = 24;
const BARGAIN = 4;

/** The second week of a role: three pages of tasks a day, and a bargain on the fourth. */
export default class halfMonthUI extends CarnivalDays {
  protected readonly first = FIRST;
  protected readonly goesFrom = {
    13: 40,
    49: 50,
    54: 105,
    56: 85,
    57: 35,
    58: 115,
    59: 105,
    60: 130,
    61: 30,
  };
  /** Holds the day's bargain. */
  bargain!: Node;
  goods!: GoodsCell;
  private readonly record = new ShopRecord(SHOP);

  override start(): void {
    super.start();
    // The page may be drawn before the answer arrives, so it is filled again then.
    this.record.ask(this, { redraw: () => this.fill() });
  }

  override draw(): void {
    // Checked on each redraw, so a panel left open past the night of day 14 closes too.
    if (sevenCamivalData.getDays() > LAST) gameContext.closePanel(this.node);
    else super.draw();
  }

  protected showTime(): void {
    // The argument counts today as well: 5 on day 10, and 1 on day 14.
    this.time.until(timeUtil.getZoreTime(LAST + 1 - sevenCamivalData.getDays()));
  }

  protected override fill(): void {
    const isShop = this.page === BARGAIN;
    // List and bargain change places before the offer is looked at, so the right one is visible
    // even while the record is still awaited.
    this.list.node.active = !isShop;
    this.bargain.active = isShop;
    if (!isShop) super.fill();
    const offer = this.offer();
    if (!isShop || !offer) return;
    const { itemType, itemId, num, price, oldCost, sale, lock } = offer;
    this.goods.show({
      name: '幸运宝箱',
      rewards: [{ id: itemId, kind: itemType, count: num }],
      price: readItems(price),
      oldPrice: readItems(oldCost)[0]?.num,
      sale,
      lock,
    });
  }

  /** The bargain of the chosen day, once it is known what was bought. */
  private offer(): Offer<ShopRow> | undefined {
    // Goods are found by position, so the shop's rows must stand in the order of the days: day 8
    // takes the first, day 14 the seventh.
    const row = modelData.getAllShopItemsByType(SHOP)[this.day - FIRST];
    const { bought } = this.record;
    if (!row || !bought) return undefined;
    const asks = readItems(row.price);
    // The good opens on the chosen day itself, so one chosen ahead of the role's present day comes
    // out as not yet for sale.
    const state = offerState(
      { id: row.id, firstDay: this.day, asks },
      buyer(),
      bought,
      sevenCamivalData.getDays(),
    );
    // The state is spread last, so its fields win over those of the same name in the row.
    return { ...row, ...state };
  }

  buyBtnClick(): void {
    const offer = this.offer();
    if (!offer) return;
    // Only a day still to come is refused here; too few diamonds are dealt with in the course of
    // buying.
    if (offer.sale === Sale.Ahead) uicreator.showToast('未达到开启天数！');
    else this.record.buy(this, offer.id, { redraw: () => this.fill() });
  }
}
