import type { CommandName } from '~/net/cmdConfig';
import type { Body, Fields } from '~/net/codec';
import type { SimpleItemVo } from '~/net/messages.generated';
import { type Buyer, type Offer, type OfferRow, offerState, shopOrder } from '../kit/offer';
import { addCount, readItems } from '../kit/textLists';
import modelData from '../modelData';
import type { ExchangeActivityRow } from '../rows';

/** What an event sells or exchanges, whatever its table calls it. */
export interface Good extends OfferRow {
  /** Things to pay and things to get, as the tables write them: "10002_50,20016_3". */
  price: string;
  things: string;
  /** In place of things it costs money. */
  money?: number;
  /** How many there are for all players together; the others buy, too. */
  stock?: number;
  /** Diamonds that it cost before. */
  oldPrice?: number;
}

/** What decides which goods are on offer. */
export interface Moment {
  /** The server's choice of rows: a field of the record, else the event's `param`. */
  set: number;
  /** Day of the event, from 1. */
  day: number;
  level: number;
}

/** A shop of an event, as page and world read it. */
export interface EventShop {
  /** Type of the event. */
  event: number;
  /** The command whose answer tells what was bought, in the field `log`: "id_count|id_count". */
  record: CommandName;
  log: string;
  /** The field with the set of rows that runs. */
  set?: string;
  /** The field that tells how many of each good all players have bought, where that is limited. */
  sold?: string;
  goods: (now: Moment) => readonly Good[];
  /** All sets that take turns. */
  sets?: () => readonly number[];
  /** The command that buys a good by its id, and what else it carries. */
  buy?: CommandName;
  with?: object;
  /** In its place for packs that cost money: the kind of their charges, which are found by the price. */
  buyType?: number;
  /** How it refuses who may not buy yet, what is used up, and who lacks the price. */
  refuses?: { locked?: number; out?: number; short?: number };
}

type Told<R extends string> = Body<`${R}Back`>;
type FieldOf<R extends string, T> = {
  [K in keyof Told<R>]-?: Told<R>[K] extends T ? K & string : never;
}[keyof Told<R>];

const shop = <R extends CommandName, C extends CommandName>(
  rules: EventShop & {
    record: R;
    log: FieldOf<R, string>;
    set?: FieldOf<R, number>;
    sold?: FieldOf<R, readonly SimpleItemVo[]>;
    buy?: C;
    with?: Omit<Fields<C>, 'id'>;
  },
): EventShop => rules;

/** Rows of exchanges: those of the running set that the role has grown up to. */
const exchanges = (rows: readonly ExchangeActivityRow[], { set, day, level }: Moment): Good[] =>
  rows
    .filter(row => row.group === set && row.lv <= level && (!row.days || row.days === day))
    .map(({ id, vip, times, costItem, itemInfo, oldCost }) => ({
      id,
      vip,
      limit: times,
      price: costItem,
      things: itemInfo,
      oldPrice: oldCost,
    }));

/** Packs for money: an amount of money brings the rewards beside it. */
const packs = (type: number, { set }: Moment): Good[] =>
  modelData
    .getRechargeActivitysByType(type)
    .filter(({ index }) => index === set)
    .map(({ id, needCharge, times, rewards }) => ({
      id,
      money: needCharge,
      price: '',
      things: rewards,
      limit: times,
    }));

/** All shops of events whose goods are bought one by one: a further one is a row here. */
export const shops = {
  kingTreasure: shop({
    event: 8,
    record: 'getExchangeActivityInfo',
    log: 'exchangeLog',
    set: 'groupId',
    goods: now => exchanges(modelData.getkingtreasure(), now),
    sets: () => modelData.getkingtreasure().map(({ group }) => group),
    buy: 'exchangeActivity',
  }),
  flashSale: shop({
    event: 15,
    record: 'getTimeLimitActivityInfo',
    log: 'exchangeLog',
    set: 'groupId',
    goods: now => exchanges(modelData.getExchangeActivitys(), now),
    sets: () => modelData.getExchangeActivitys().map(({ group }) => group),
    buy: 'buyTimeLimitActivity',
  }),
  weekGifts: shop({
    event: 79,
    record: 'getActivityData2',
    log: 'weeklyGiftLog',
    goods: now => packs(79, now),
    buyType: 79,
  }),
  monthGifts: shop({
    event: 80,
    record: 'getActivityData2',
    log: 'monthGiftLog',
    goods: now => packs(80, now),
    buyType: 80,
  }),
} satisfies Record<string, EventShop>;

/** The shop of an event. */
export const shopOf = (event: number): EventShop | undefined =>
  Object.values<EventShop>(shops).find(one => one.event === event);

type Fieldset = Readonly<Record<string, unknown>>;
const field = (told: object | undefined, name?: string) => (name ? (told as Fieldset)?.[name] : undefined);

const leftOf = ({ id, stock }: Good, sold: unknown): number | undefined => {
  const list = (sold ?? []) as readonly SimpleItemVo[];
  return stock && stock - (list.find(({ itemId }) => itemId === id)?.num ?? 0);
};

/** What is on offer and how it stands for a player, as lists show it. */
export const offersOf = (
  { goods, log, set, sold }: EventShop,
  told: object,
  buyer: Buyer,
  { day, param }: { day: number; param?: number },
): Offer<Good>[] =>
  shopOrder(
    goods({ set: Number(field(told, set)) || param || 1, day, level: buyer.level ?? 0 }).map(good => ({
      ...good,
      ...offerState(
        { ...good, asks: readItems(good.price), inStock: leftOf(good, field(told, sold)) },
        buyer,
        field(told, log) as string | undefined,
        day,
      ),
    })),
  );

/** Enters a purchase into the record. */
export function notePurchase({ log }: EventShop, told: object, id: number): void {
  Object.assign(told, { [log]: addCount(field(told, log) as string | undefined, id) });
}
