import { type EventShop, type Good, notePurchase, offersOf } from '~/data/events/eventShops';
import { eventDay } from '~/data/events/spans';
import globalManager from '~/data/globalManager';
import type { Offer } from '~/data/kit/offer';
import { keepUpToDate } from '~/data/payments';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import EventStore from '~/events/hub/EventStore';
import { recordsOf } from '~/events/hub/records';
import type { Followed } from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import { buyPack } from '~/ui/kit/buyPack';
import { buyer } from '~/ui/kit/costs';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import GoodsPage from './GoodsPage';

/** What was bought, as the server tells it. */
interface Sold {
  readonly told: object;
  /** Asks for it anew. */
  initData?(): void;
  changed?(): void;
}

/**
 * What an event sells: all of it follows from its row in `src/data/events/eventShops.ts`.
 *
 *     export default class KingTreasureUI extends ShopPage {
 *       readonly shop = shops.kingTreasure;
 *     }
 *     export default goodsPage(KingTreasureUI, { title: '国王宝藏' });
 */
export default abstract class ShopPage extends GoodsPage {
  abstract readonly shop: EventShop;
  private asked?: EventStore<'getExchangeActivityInfo'>;

  /** What was bought comes from there: asked for by the page itself, unless the event has a store. */
  protected override get store(): Followed & Sold {
    const { record, event } = this.shop;
    const common = recordsOf[record];
    if (common) return common;
    this.asked ??= new EventStore(record as 'getExchangeActivityInfo', event, this.shop.asks);
    return this.asked;
  }

  override start(): void {
    super.start();
    keepUpToDate(this, () => this.store.initData?.());
  }

  protected draw(): void {
    const event = activeData.getInfoByType(this.shop.event);
    this.showTime(this.shop.event);
    // Until the answer has come nobody knows what was bought
    if (!Object.keys(this.store.told).length) {
      if (!event) this.showGoods([]);
      return;
    }
    const now = { day: event ? eventDay(event, timeUtil.getCurTime()) : 0, param: event?.param };
    const offers = offersOf(this.shop, this.store.told, buyer(), now);
    this.showGoods(offers.map(good => ({ ...good, limits: this.limitsOf(good) })));
  }

  private limitsOf({ left, limit = 1 }: Offer<Good>): string | undefined {
    const [text, ...figures] = this.shop.limits ?? [];
    // Where only that is told, the stamp says it
    if (!text || (!left && String(figures) === 'left')) return undefined;
    const counts = { left, limit, bought: limit - left };
    return format(typeof text === 'number' ? Lang[text] : text, ...figures.map(figure => counts[figure]));
  }

  protected purchase({ id, money, charge }: Offer<Good>): void {
    const { shop, store, refusals: toasts } = this;
    // It may have been bought by a press whose answer was lost, or by others
    const failed = () => void (this.isValid && store.initData?.());
    if (money)
      buyPack(
        this,
        {
          buyType: shop.buyType!,
          match: row => row.price === money && (charge === undefined || row.type2 === charge),
        },
        { refused: toasts, failed },
      );
    else
      act(
        this,
        {
          // All of these commands are answered with things
          send: [shop.buy as 'exchangeActivity', { ...shop.with, id }],
          ok: ({ itemVoList }) => {
            notePurchase(shop, store.told, id);
            store.changed?.();
            globalManager.receiveAndShow(itemVoList);
          },
          failed,
          redraw: () => this.draw(),
          toasts,
        },
        id,
      );
  }
}
