/*
 * Sells goods that all players share and lists who bought them. `start` asks for the goods and the
 * log, and a timer asks again when the present sale ends. Drawing joins what `festivalData.told`
 * holds with the table rows. A purchase counts up the numbers held there, and a failed one asks
 * the server for them anew.
 */
import type { Good } from '~/data/events/eventShops';
import { FESTIVAL, saleAt } from '~/data/events/festival';
import globalManager from '~/data/globalManager';
import { type Offer, offerState } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import GoodsPage from '~/events/shops/GoodsPage';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import { act } from '~/ui/kit/act';
import { buyer } from '~/ui/kit/costs';
import type { GameLog } from '~/ui/kit/GameLog';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import festivalData from './CrossActivityData';

/** The log of who bought what. */
const PURCHASES = 14;

/** Goods that change every few hours, also while one looks. All players share them. */
export default class CrossActivityBuyUI extends GoodsPage {
  change!: TimeLine;
  log!: GameLog;
  protected override readonly toasts = {
    [-1000]: Lang[100324],
    [-1]: Lang[100369],
    [-2]: 'VIP等级不足',
    [-3]: '不在活动时间内',
    [-4]: '购买失败',
    0: '购买失败',
  };

  protected override get store() {
    return festivalData;
  }

  override start(): void {
    super.start();
    this.ask();
  }

  /** Asks for the goods and who bought them, and again when others take their place. */
  private ask(): void {
    // The end is worked out from the present time on each call, so every new round sets the timer
    // for its own end.
    this.change.until(saleAt(timeUtil.getCurTime()).until, () => this.ask());
    this.readLog();
    // Where the festival is over, the page closes here
    festivalData.initData();
  }

  private readLog(): void {
    serviceProxy.getGameLog(
      { type: PURCHASES },
      good(({ logs }) => {
        // The answer can come after the page has closed. Sorting makes a copy, newest first, and
        // leaves the received list as it was.
        if (this.isValid) this.log.show(logs.toSorted((a, b) => b.time - a.time));
      }),
    );
  }

  protected draw(): void {
    this.showTime(FESTIVAL);
    // Before the first answer there are no items, and the list is empty. An item without a table
    // row is left out.
    this.showGoods((festivalData.told.limitItems ?? []).flatMap(one => this.offer(one) ?? []));
  }

  private offer({ id, buyNum, myBuyNum }: { id: number; buyNum: number; myBuyNum: number }) {
    const row = modelData.getAllCrossActivityLimitBuy()?.[id];
    if (!row) return undefined;
    const { itemInfo: things, costNum, oldCost: oldPrice, allTimes, times: limit, vip } = row;
    // Counts can't leave their range on screen: 103 bought of 100 shows a stock of 0, not -3, and
    // a player's own count stops at the limit.
    const inStock = Math.max(0, allTimes - buyNum);
    const own = Math.min(myBuyNum, limit);
    // The discount is told in tenths of the old price: 300 instead of 1000 gives 3. The fields of
    // `offerState` are spread last, so they win over any of the same name above.
    const offer: Offer<Good> = {
      id,
      things,
      price: `10002_${costNum}`,
      oldPrice,
      discount: Math.round((10 * costNum) / oldPrice),
      limits: `库存${inStock}/${allTimes} 限购${own}/${limit}`,
      vip,
      ...offerState({ id, vip, limit, inStock }, buyer(), `${id}_${own}`, 0),
    };
    return offer;
  }

  protected purchase({ id }: Offer<Good>): void {
    act(
      this,
      {
        send: ['buyActivityCrossLimit', { id }],
        ok: ({ itemVoList }) => {
          const { limitItems = [] } = festivalData.told;
          // One purchase counts twice, against the shared stock and against the player's own
          // limit: 60 and 1 bought become 61 and 2. The list is read when the answer comes, so
          // changes made meanwhile are kept.
          festivalData.note({
            limitItems: limitItems.map(one =>
              one.id === id ? { id, buyNum: one.buyNum + 1, myBuyNum: one.myBuyNum + 1 } : one,
            ),
          });
          this.readLog();
          globalManager.receiveAndShow(itemVoList);
        },
        // Others were faster, or it has gone
        failed: () => festivalData.initData(),
        toasts: this.refusals,
      },
      id,
    );
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[100324]);
  }
}
