import { type EventShop, type Good, notePurchase, offersOf } from '~/data/events/eventShops';
import { eventDay } from '~/data/events/spans';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { type Offer, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import { followPayments } from '~/data/payments';
import activeData from '~/data/stores/activeData';
import EventStore from '~/events/hub/EventStore';
import { recordsOf } from '~/events/hub/records';
import TabPage, { type Followed } from '~/events/hub/TabPage';
import { format } from '~/ui/format';
import { type Action, act } from '~/ui/kit/act';
import { buyPack } from '~/ui/kit/buyPack';
import { buyer, firstShort } from '~/ui/kit/costs';
import Lang from '~/ui/Lang';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';
import type GoodsRow from './GoodsRow';

/** What was bought, as the server tells it. */
interface Sold {
  readonly told: object;
  /** Asks for it anew. */
  initData?(): void;
  changed?(): void;
}

/** What most of these shops say to a refusal: a lack, bought already, VIP level, closed, no times left. */
const refusals = { [-1]: Lang[100419], [-2]: Lang[100420], [-3]: Lang[100077], [-4]: Lang[100392] };

/**
 * Goods of an event that are bought one by one: all of it follows from its row in `src/data/events/eventShops.ts`.
 *
 *     export default class KingTreasureUI extends ShopPage {
 *       readonly shop = shops.kingTreasure;
 *     }
 *     export default tabPage(KingTreasureUI, { title: '国王宝藏' }, list('list', 'cell/goodsRow'));
 */
export default abstract class ShopPage extends TabPage {
  list!: tableView<GoodsRow>;
  abstract readonly shop: EventShop;
  /** What refusals say where it isn't the usual; -1000 is a lack of the price. */
  protected readonly toasts: Action<'exchangeActivity'>['toasts'] = {};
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
    this.store.initData?.();
    if (this.shop.buyType) followPayments(this, () => this.store.initData?.());
  }

  protected draw(): void {
    const event = activeData.getInfoByType(this.shop.event);
    this.showTime(this.shop.event);
    // Until the answer has come nobody knows what was bought
    if (!Object.keys(this.store.told).length) return;
    const now = { day: event ? eventDay(event, timeUtil.getCurTime()) : 0, param: event?.param };
    showInPlace(this.list, offersOf(this.shop, this.store.told, buyer(), now), { page: this });
  }

  /** What stands above a good: by itself what it gives first. */
  nameOf({ things }: Good): string {
    const [first] = readItems(things);
    return infoOf(first?.id ?? 0)?.name ?? '';
  }

  /** The player has too little to pay with. */
  protected lacks(id: number): void {
    uicreator.showInsufficientPanel(id);
  }

  buy({ id, price, money, charge, sale, lock }: Offer<Good>): void {
    const { shop, store } = this;
    // It may have been bought by a press whose answer was lost, or by others
    const failed = () => void (this.isValid && store.initData?.());
    const toasts = { [-1000]: Lang[100506], ...refusals, ...this.toasts };
    const lacking = firstShort(readItems(price));
    if (sale === Sale.Locked) uicreator.showToast(format(Lang[100505], lock?.[1] ?? ''));
    else if (lacking) this.lacks(lacking.id);
    else if (money)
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
