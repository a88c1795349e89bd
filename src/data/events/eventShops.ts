import type { CommandName } from '~/net/cmdConfig';
import type { Body, Fields } from '~/net/codec';
import type { GodsItemVo, SimpleItemVo } from '~/net/messages.generated';
import type { TextId } from '~/words/Lang';
import { type Buyer, type Offer, type OfferRow, offerState, shopOrder } from '../kit/offer';
import { addCount, addId, readItems } from '../kit/textLists';
import modelData from '../modelData';
import type { ExchangeActivityRow, NationnaldayShopRow } from '../rows';
import { FESTIVAL, Tab, Token, tabsOf } from './festival';
import { LAST_DAY, Season, seasonGifts } from './seasons';

/** What an event sells or exchanges, whatever its table calls it. */
export interface Good extends OfferRow {
  /** Things to pay and things to get, as the tables write them: "10002_50,20016_3". */
  price: string;
  things: string;
  /** In place of things it costs money. */
  money?: number;
  /** How many there are for all players together; the others buy, too. */
  stock?: number;
  /** Which charge it is, where several cost as much. */
  charge?: number;
  /** Diamonds or money that it cost before. */
  oldPrice?: number;
  /** What it is called, where that isn't what it gives first, and a word of praise. */
  name?: string;
  tag?: string;
  /** Tenths of the old price that it costs. */
  discount?: number;
  /** Beside its name: how often it can be bought. */
  limits?: string;
  /** Rich text about it, for cells that have room for it. */
  note?: string;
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
  /** Type of the event; 0 for a shop that is always there. */
  event: number;
  /** One that is always there begins anew after so many days: 1 at midnight, 7 on Mondays. */
  days?: number;
  /** The function by whose day of the servers it opens. */
  opens?: number;
  /** The command whose answer tells what was bought, in the field `log`: "id_count|id_count"; without limits none does. */
  record: CommandName;
  log?: string;
  /** That log names ids alone: each good is bought once. */
  isOnce?: boolean;
  /** Each day begins anew. */
  isDaily?: boolean;
  /** Each day has the next of its sets. */
  turnsDaily?: boolean;
  /** Fields with which that command is asked. */
  asks?: object;
  /** The field with the set of rows that runs. */
  set?: string;
  /** In its place the field with the ids of all goods on offer. */
  listed?: string;
  /** The field that tells how many of each good all players have bought, where that is limited. */
  sold?: string;
  goods: (now: Moment) => readonly Good[];
  /** All sets that take turns. */
  sets?: () => readonly number[];
  /** How often a good can be bought: the text, or its number, and the figures in it. */
  limits?: readonly [text: TextId | string, ...figures: ('bought' | 'left' | 'limit')[]];
  /** Goods that are too dear are listed like the others. */
  ignoresPrice?: boolean;
  /** The command that buys a good by its id, and what else it carries. */
  buy?: CommandName;
  with?: object;
  /** In its place for packs that cost money: the kind of their charges, which are found by the price. */
  buyType?: number;
  /** How it refuses what was bought already, who may not buy yet, what is used up, and who lacks the price. */
  refuses?: { bought?: number; locked?: number; out?: number; short?: number };
}

/** How many of a good were sold; messages call it differently. */
type Sold = SimpleItemVo | GodsItemVo;
type Told<R extends string> = Body<`${R}Back`>;
type FieldOf<R extends string, T> = {
  [K in keyof Told<R>]-?: Told<R>[K] extends T ? K & string : never;
}[keyof Told<R>];

const shop = <R extends CommandName, C extends CommandName>(
  rules: EventShop & {
    record: R;
    log?: FieldOf<R, string>;
    set?: FieldOf<R, number>;
    listed?: FieldOf<R, readonly number[]>;
    sold?: FieldOf<R, readonly Sold[]>;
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

/** What events exchange for tokens of their own. */
const exchangesFor = (rows: readonly NationnaldayShopRow[]): Good[] =>
  rows.map(({ id, times, cost, itemInfo }) => ({ id, limit: times, price: cost, things: itemInfo }));

/** Packs for money: an amount of money brings the rewards beside it. */
const packs = (type: number, { set }: Moment): Good[] =>
  modelData
    .getRechargeActivitysByType(type)
    .filter(({ index }) => index === set)
    .map(({ id, needCharge, times, rewards, des1, des, oldPrice, chargeType2 }) => ({
      id,
      name: des1,
      tag: des,
      money: needCharge,
      charge: chargeType2,
      price: '',
      oldPrice,
      things: rewards,
      limit: times,
    }));

/** Goods for holy stones and diamonds: 1 are the day's, 2 the week's. */
const forStones = (type: number, { set }: Moment): Good[] =>
  modelData
    .getSuperStoneShopsByIndex(set, type)
    .map(({ id, times, costItem, itemInfo }) => ({ id, limit: times, price: costItem, things: itemInfo }));
const stoneSets = (type: number) => () =>
  Object.values(modelData.data?.SuperStoneShops ?? {}).flatMap(row =>
    row.type === type ? row.shopIndex : [],
  );

/** Goods for the festival's tokens: each of its runs has its own token, and a shop in one of its tabs. */
const festivalGoods = (tab: number, token: number, { set }: Moment): Good[] =>
  tabsOf(set).includes(tab)
    ? Object.values(modelData.getFestivalBossShops() ?? {}).map(({ id, times, cost, itemInfo }) => ({
        id,
        limit: times,
        price: `${token}_${cost}`,
        things: itemInfo,
      }))
    : [];
const festivals = () => Object.values(modelData.data?.CrossActivitys ?? {}).map(({ id }) => id);

/** Goods of the gods race: one kind of the phase's rows. */
const raceRows = (type: number, { set }: Moment) => modelData.getGodsActivityByType(type, set);
const phases = () => Object.values(modelData.data?.GodsActivitys ?? {}).map(({ date }) => date);

/** All shops of events whose goods are bought one by one: a further one is a row here. */
export const shops = {
  kingTreasure: shop({
    event: 8,
    record: 'getExchangeActivityInfo',
    log: 'exchangeLog',
    isDaily: true,
    set: 'groupId',
    goods: now => exchanges(modelData.getkingtreasure(), now),
    sets: () => modelData.getkingtreasure().map(({ group }) => group),
    limits: [100418, 'left', 'limit'],
    buy: 'exchangeActivity',
  }),
  flashSale: shop({
    event: 15,
    record: 'getTimeLimitActivityInfo',
    log: 'exchangeLog',
    set: 'groupId',
    // It is for those who are above the level
    goods: now => exchanges(modelData.getExchangeActivitys(), { ...now, level: now.level - 1 }),
    sets: () => modelData.getExchangeActivitys().map(({ group }) => group),
    limits: [100418, 'left', 'limit'],
    ignoresPrice: true,
    buy: 'buyTimeLimitActivity',
  }),
  /** Each good of the week once. */
  weekly: shop({
    event: 60,
    record: 'getWeeklyShopActivity',
    log: 'exchangeLog',
    isOnce: true,
    listed: 'taskId',
    goods: now => exchanges(modelData.getWeeklyShop(), now),
    sets: () => modelData.getWeeklyShop().map(({ group }) => group),
    buy: 'weeklyShopActivity',
  }),
  magic: shop({
    event: 81,
    record: 'getActivityData2',
    log: 'magicShopLog',
    isDaily: true,
    goods: () =>
      modelData.getMagicShop().map(({ id, needVipLv, dailyQuota, cost, reward }) => ({
        id,
        vip: needVipLv,
        limit: dailyQuota,
        price: cost,
        things: reward,
      })),
    limits: [100418, 'left', 'limit'],
    buy: 'buyMagicShop',
    refuses: { bought: -1, locked: -2, out: -1 },
  }),
  weekGifts: shop({
    event: 79,
    record: 'getActivityData2',
    log: 'weeklyGiftLog',
    goods: now => packs(79, now),
    limits: [105303, 'bought', 'limit'],
    buyType: 79,
  }),
  dayGifts: shop({
    event: 52,
    isDaily: true,
    turnsDaily: true,
    record: 'getTotalRechargeActivityInfo',
    asks: { type: 52 },
    log: 'totalLog',
    set: 'dailyModelId',
    goods: now => packs(52, now),
    sets: () => modelData.getRechargeActivitysByType(52).map(({ index }) => index),
    limits: [100402, 'limit'],
    buyType: 6,
  }),
  monthGifts: shop({
    event: 80,
    record: 'getActivityData2',
    log: 'monthGiftLog',
    goods: now => packs(80, now),
    limits: [105303, 'bought', 'limit'],
    buyType: 80,
  }),
  raceShop: shop({
    event: 66,
    record: 'getGodsActivity',
    asks: { type: 2 },
    log: 'log',
    set: 'date',
    goods: now =>
      raceRows(2, now).map(({ id, vip, param, price, oldPrice, disCount, reward }) => ({
        id,
        vip,
        limit: param,
        price: `10002_${price}`,
        oldPrice,
        discount: disCount,
        things: reward,
      })),
    sets: phases,
    limits: ['限购 %s/%s', 'bought', 'limit'],
    buy: 'getGodsRankActivity',
    with: { type: 2 },
    refuses: { bought: -2, locked: -1, out: -2, short: -3 },
  }),
  raceExchange: shop({
    event: 66,
    record: 'getGodsActivity',
    log: 'shopLog',
    set: 'date',
    goods: ({ set }) => exchangesFor(modelData.getActiveExchangeByType(66, set)),
    sets: phases,
    limits: [100385, 'left'],
    buy: 'exchnageNationalDay',
  }),
  /** Gifts of a day for money, of which all players share a stock. */
  raceDays: shop({
    event: 66,
    record: 'getGodsActivity',
    log: 'shopLog',
    set: 'date',
    sold: 'itemList',
    goods: now =>
      modelData.getGodsActivityByDay(8, now.day, now.set).map(({ id, price, oldPrice, vip, reward }) => ({
        id,
        money: price,
        charge: oldPrice,
        price: '',
        things: reward,
        limit: 0,
        stock: vip,
      })),
    sets: phases,
    buyType: 23,
  }),
  raceSets: shop({
    event: 66,
    record: 'getGodsActivity',
    log: 'shopLog',
    set: 'date',
    goods: now =>
      raceRows(5, now).map(({ id, name, price, param, reward }) => ({
        id,
        name,
        money: price,
        charge: param,
        price: '',
        things: reward,
        limit: 0,
      })),
    sets: phases,
    buyType: 22,
  }),
  /** Gifts of a day of the holiday, of which all players share a stock. */
  holidayDays: shop({
    event: 78,
    record: 'getNationalDayInfo',
    sold: 'itemList',
    goods: ({ day }) => seasonGifts(modelData.getBuyByTypeAndDay(Season.GIFTS, Math.min(day, LAST_DAY))),
    buyType: 17,
  }),
  holidayExchange: shop({
    event: 78,
    record: 'getNationalDayInfo',
    log: 'shopLog',
    goods: () => exchangesFor(modelData.getHolidayExchangeByType(78)),
    limits: [100385, 'left'],
    buy: 'exchnageNationalDay',
  }),
  mergeGifts: shop({
    event: 76,
    record: 'getMergerServerInfo',
    sold: 'itemList',
    // No two cost the same: the price alone says which charge it is
    goods: () =>
      seasonGifts(modelData.getMergeServerActivityByType(Season.GIFTS)).map(good => ({
        ...good,
        charge: undefined,
      })),
    buyType: 14,
  }),
  stonesDaily: shop({
    event: 0,
    days: 1,
    opens: 41,
    record: 'getWelfareRecord',
    log: 'superStoneDailyShopLog',
    set: 'superStoneDailyShopIndex',
    goods: now => forStones(1, now),
    sets: stoneSets(1),
    limits: [100385, 'left'],
    buy: 'superStoneShopBuy',
  }),
  stonesWeekly: shop({
    event: 0,
    days: 7,
    opens: 41,
    record: 'getWelfareRecord',
    log: 'superStoneWeekShopLog',
    set: 'superStoneWeekShopIndex',
    goods: now => forStones(2, now),
    sets: stoneSets(2),
    limits: [100385, 'left'],
    buy: 'superStoneShopBuy',
  }),
  fair: shop({
    event: FESTIVAL,
    record: 'getActivityCrossInfo',
    log: 'shopLog',
    set: 'groupId',
    goods: now => festivalGoods(Tab.FAIR, Token.FAIR, now),
    sets: festivals,
    limits: [100385, 'left'],
    buy: 'festivalBossShopBuy',
    refuses: { bought: -1, short: -2, out: -1 },
  }),
  beast: shop({
    event: FESTIVAL,
    record: 'getActivityFestivalBossInfo',
    log: 'shopLog',
    goods: now => festivalGoods(Tab.BEAST, Token.BEAST, now),
    sets: festivals,
    limits: [100385, 'left'],
    buy: 'festivalBossShopBuy',
    isDaily: true,
    refuses: { bought: -1, short: -2, out: -1 },
  }),
} satisfies Record<string, EventShop>;

/** The shop of an event. */
export const shopOf = (event: number): EventShop | undefined =>
  Object.values<EventShop>(shops).find(one => one.event === event);

type Fieldset = Readonly<Record<string, unknown>>;
const field = (told: object | undefined, name?: string) => (name ? (told as Fieldset)?.[name] : undefined);

const leftOf = ({ id, stock }: Good, sold: unknown): number | undefined => {
  const one = ((sold ?? []) as readonly Sold[]).find(({ itemId }) => itemId === id);
  return stock && stock - (one ? ('num' in one ? one.num : one.itemNum) : 0);
};

function goodsTold({ goods, set, sets, listed }: EventShop, told: object, now: Moment): readonly Good[] {
  if (!listed) return goods({ ...now, set: Number(field(told, set)) || now.set });
  const ids = field(told, listed) as readonly number[];
  const all = [...new Set(sets?.())].flatMap(each => goods({ ...now, set: each }));
  return all.filter(({ id }) => ids.includes(id));
}

/** What is on offer and how it stands for a player, as lists show it. */
export const offersOf = (
  shop: EventShop,
  told: object,
  buyer: Buyer,
  { day, param }: { day: number; param?: number },
): Offer<Good>[] => {
  const { log, sold, ignoresPrice } = shop;
  return shopOrder(
    goodsTold(shop, told, { set: param || 1, day, level: buyer.level ?? 0 }).map(good => ({
      ...good,
      ...offerState(
        {
          ...good,
          asks: ignoresPrice ? undefined : readItems(good.price),
          inStock: leftOf(good, field(told, sold)),
        },
        buyer,
        field(told, log) as string | undefined,
        day,
      ),
    })),
  );
};

/** Enters a purchase into the record. */
export function notePurchase({ log, isOnce }: EventShop, told: object, id: number): void {
  const add = isOnce ? addId : addCount;
  if (log) Object.assign(told, { [log]: add(field(told, log) as string | undefined, id) });
}
