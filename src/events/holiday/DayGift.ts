/*
 * Sells one charge for each day of the holiday. The getter gift looks up today's row of the
 * subclass's kind anew for every draw and every press, so no row is kept over midnight. draw fills
 * the face and the goods from that row, and buy hands it to pay. dayGift builds the page, whose
 * nodes carry the names of the fields and of the buy handler.
 */
import { Sale } from '~/data/kit/offer';
import { countOf } from '~/data/kit/textLists';
import { keepUpToDate } from '~/data/payments';
import type { ChargeRow } from '~/data/rows';
import type { Prefab, Tree } from '~/engine';
import TabPage, { type TabPageOptions, tabPage } from '~/events/hub/TabPage';
import { skin } from '~/ui/kit';
import { pay } from '~/ui/kit/buyPack';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { goodsCell } from '~/ui/kit/GoodsCell';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type DayFace from './DayFace';
import { dayFace } from './DayFace';
import holidayData from './HolidayActivityData';

/** A gift for money that is another one on each day of the holiday. What it gives first is the day's face. */
export default abstract class DayGift extends TabPage {
  face!: DayFace;
  goods!: GoodsCell;
  /** Kind of its charges, one a day. */
  protected abstract readonly kind: number;

  protected override get store() {
    return holidayData;
  }

  private get gift(): ChargeRow | undefined {
    return holidayData.giftOf(this.kind);
  }

  override start(): void {
    super.start();
    keepUpToDate(this, () => holidayData.initData());
  }

  protected override showTime(): void {
    this.time?.untilMidnight();
  }

  protected draw(): void {
    this.showTime();
    const { gift } = this;
    const name = format(Lang[105095], holidayData.today);
    if (!gift) {
      // This channel doesn't sell it: the button tells so
      this.face.show();
      this.goods.show({ name, rewards: '', price: Lang[101581] });
      return;
    }
    // type2 is how often the gift can be bought; a row without it can be bought once.
    const { id, price, oldPrice, monthCardRewards: rewards = '', type2 = 1 } = gift;
    this.face.show(rewards);
    const bought = countOf(holidayData.told.rechargeLog, id);
    // With type2 3 and two bought, the limit is shown and the sale is open; after the third, 3 < 3
    // is false and it turns to Bought. With type2 1 the limit stays empty.
    this.goods.show({
      name,
      rewards,
      price: format(Lang[105302], commonUtil.moneyTransfer(price)),
      oldPrice: oldPrice && commonUtil.moneyTransfer(oldPrice),
      limit: type2 > 1 ? format(Lang[100470], bought, type2) : '',
      sale: bought < type2 ? Sale.Open : Sale.Bought,
    });
  }

  buy(): void {
    const { gift } = this;
    if (!gift) uicreator.showToast(Lang[105014]);
    else
      pay(this, gift, undefined, {
        refused: { [-1]: Lang[100392], [-2]: '今天的礼包已经换新了', [-3]: Lang[100077] },
        // The row may belong to a day that has just ended, so the holiday is loaded again.
        failed: () => holidayData.initData(),
      });
  }
}

export const dayGift = <P extends DayGift>(type: new () => P, options: TabPageOptions): Prefab<P> => {
  const body = [
    skin<DayGift>('card', { grow: 1, align: 'center', justify: 'center', pad: 16 }, dayFace('face')),
    goodsCell<DayGift>('goods', 'buy', { isPack: true }),
  ];
  return tabPage(type, { time: Lang[100346], ...options }, ...(body as unknown as Tree<P>[]));
};
