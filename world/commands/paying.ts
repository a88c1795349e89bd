import { createHash } from 'node:crypto';
import { bonusOf, doubledBy } from '~/data/bonus';
import { cardEnd } from '~/data/events/cards';
import { giftState } from '~/data/events/resourceGifts';
import { FUND_DAYS, fundPrice, fundState } from '~/data/events/superFunds';
import { nextStep, stepNow } from '~/data/events/superRecharge';
import { DAY, midnight } from '~/data/kit/days';
import { Claim } from '~/data/kit/ladder';
import { moneyOf } from '~/data/kit/money';
import { addId, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import type { Fields } from '~/net/codec';
import type { AbstractItemVo } from '~/net/messages.generated';
import { joinGroup } from '../events/groupGifts';
import { dayGift } from '../events/holiday';
import { payTickets } from '../events/jackpots';
import { notePayment } from '../events/ledger';
import { payLoopGift } from '../events/loopGifts';
import { notesOf } from '../events/notes';
import { payPass } from '../events/pass';
import { periodOf } from '../events/schedule';
import { packFor } from '../events/shops';
import { followVip, payVipPack } from '../events/vipShop';
import { payForWings } from '../events/wings';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { Refusal, refuse } from '../refusal';
import { rowNamed } from '../rows';
import { sendLetter } from '../shared/letters';
import { countRun, runsToday } from '../shared/runs';
import { DIAMONDS } from '../tables/kit';
import { give, giveOne, payOne } from '../things';
import { raiseVip } from '../vip';
import type { World } from '../world';
import { cardOf } from './welfare';

/** The event in which each row of diamonds is doubled once more. */
const DOUBLE = 4;
/** What is shown beside the first payment, and comes with it. */
const FIRST_GIFTS = 10096;
/** What the card for life brings at once. */
const LIFE_CARD = 10140;
/** The letter with which a zero gift's diamonds come back. */
const ZERO_GIFT = 4;
const SUBSCRIBING = 'subscribing';
/** How long an order may still be paid. */
const KEPT = 90 * DAY;
/** Diamonds for each unit of money. */
const WORTH = 10;

type Order = Player['own']['orders'][number];
type Bring = (me: Player, row: ChargeRow, world: World) => AbstractItemVo[];

/** The end of what is bought by days; it counts on from what is left. */
const longer = (end: number, { resDays = 0 }: ChargeRow, world: World) =>
  Math.max(world.present(), end) + DAY * resDays;

/** The rows of diamonds whose double of the present event is used up. */
function doubled(me: Player, world: World): number[] | undefined {
  const event = periodOf(world, DOUBLE);
  return event && notesOf(me, event).taken;
}

/** Where the player stands in the super recharge: it goes on by the clock. */
const chainOf = ({ own: { recharge } }: Player, world: World) =>
  stepNow({ step: recharge.superRechargeId, end: recharge.superRechargeEndTime }, world.seconds());

/** What was paid for and claimed, as the game is told of it. */
export function rechargeOf(me: Player, world: World): Player['own']['recharge'] {
  const { step, end } = chainOf(me, world);
  return {
    ...me.own.recharge,
    rechargeDoubleLog: doubled(me, world)?.join('|') ?? '',
    superRechargeId: step,
    superRechargeEndTime: end,
  };
}

const diamonds: Bring = (me, row, world) => {
  const { recharge } = me.own;
  const doubles = doubled(me, world);
  const isFirst = !recharge.first && row.firstFour > 0;
  recharge.first = 1;
  const by = isFirst ? 'first' : doubledBy(row.id, rechargeOf(me, world), !!doubles);
  if (by === 'event') doubles!.push(row.id);
  else recharge.rechargeLog = addId(recharge.rechargeLog, row.id, ',');
  if (!isFirst) return [giveOne(me, DIAMONDS, row.firstNum + bonusOf(row, !!by))];
  return [
    giveOne(me, DIAMONDS, row.itemNum + row.firstFour),
    ...give(me, modelData.getConfigById(FIRST_GIFTS)?.value ?? ''),
  ];
};

/** Cards pay each day, diamonds or holy stones; the diamonds' one for life brings something at once, too. */
const cards: Bring = (me, row, world) => {
  const { recharge } = me.own;
  const end = `monthcard${cardOf(row)}EndTime` as const;
  if (row.type2 === 1) recharge[end] = longer(recharge[end], row, world);
  else if (recharge[end]) refuse(-2);
  else {
    recharge[end] = 1;
    if (row.buyType === 2) return give(me, modelData.getConfigById(LIFE_CARD)?.value ?? '');
  }
  return [];
};

const flySky: Bring = (me, row, world) => {
  const gift = modelData.getFlySkyRewardById(me.flySkyRewardId);
  if (gift?.price !== row.price || me.flySkyEndTime <= world.seconds()) refuse();
  Object.assign(me, { flySkyRewardId: 0, flySkyEndTime: 0 });
  return give(me, gift!.reward);
};

const supply: Bring = (me, row, world) => {
  const gift = modelData.getVipSupplyGiftById(me.vipSupplyRewardId);
  if (gift?.price !== row.price || me.vipSupplyEndTime <= world.seconds()) refuse();
  Object.assign(me, { vipSupplyRewardId: 0, vipSupplyStartTime: 0, vipSupplyEndTime: 0 });
  return give(me, gift!.reward);
};

/** Lets players jump ahead for some days. */
const jumping: Bring = ({ own: { recharge } }, row, world) => {
  recharge.guardianGeniusEndTime = longer(recharge.guardianGeniusEndTime, row, world);
  return [];
};

/** A step of the super recharge: the next one begins. */
const chain: Bring = (me, { type2 = 0 }, world) => {
  const { recharge } = me.own;
  const { step } = chainOf(me, world);
  if (type2 !== step) refuse(type2 < step || !step ? -2 : -1);
  const next = nextStep(step, world.present());
  Object.assign(recharge, { superRechargeId: next.step, superRechargeEndTime: next.end });
  return [];
};

/** One of the two funds, once: for who has the month card. */
const fund: Bring = ({ own: { recharge } }, { price }, world) => {
  const now = world.seconds();
  const bought = ([1, 2] as const).find(one => fundPrice(one) === price) ?? refuse();
  if (!cardEnd(recharge, 1, now)) refuse();
  if (fundState(recharge, bought, now).isBought) refuse(-2);
  Object.assign(recharge, {
    [`superFund${bought}EndTime`]: midnight(world.present(), FUND_DAYS),
    [`superFund${bought}Days`]: 0,
    [`superFund${bought}DailyFlag`]: 0,
  });
  return [];
};

/** Its days begin today. What the last one of its kind brought and wasn't taken comes at once. */
const resourceGift: Bring = (me, row, world) => {
  const { recharge } = me.own;
  const { isRunning, first } = giftState(row.id, recharge, world.seconds());
  if (isRunning) refuse(-2);
  const left = first === Claim.Ready ? give(me, row.firstRewards ?? '') : [];
  const without = (log: string, separator: string) =>
    log.split(separator).filter(entry => entry && Number.parseInt(entry, 10) !== row.id);
  const end = midnight(world.present(), row.resDays);
  recharge.resGiftEndTime = [...without(recharge.resGiftEndTime, '|'), `${row.id}_${end}`].join('|');
  recharge.resGiftFirstLog = without(recharge.resGiftFirstLog ?? '', ',').join(',');
  return left;
};

/** The pass opens the season that runs when it is paid: one that is over would bring nothing any more. */
const PASS = 21;

/** What a charge brings by its kind, besides the things in its own row. */
const brings: { [buyType: number]: Bring } = {
  1: diamonds,
  2: cards,
  3: resourceGift,
  4: chain,
  7: cards,
  8: flySky,
  9: supply,
  10: (me, _, world) => payForWings(me, world),
  12: (me, row, world) => payLoopGift(me, row, world.seconds()),
  13: (me, row, world) => payLoopGift(me, row, world.seconds()),
  15: jumping,
  16: (me, row, world) => payVipPack(me, row, world.seconds()),
  20: fund,
  [PASS]: (me, _, world) => payPass(me, world),
  82: joinGroup,
  18: dayGift,
  19: dayGift,
};

/** What these have in their row comes day by day. */
const paidDaily = new Set([2, 3, 7]);

/** Counts what was paid towards everything that goes by it. */
export function book(me: Player, price: number, kind: number, world: World): void {
  const { vipLv } = me;
  me.own.recharge.totalRecharge += price;
  me.own.recharge.dailyRechargeRMB += price;
  raiseVip(me, price);
  followVip(me, vipLv, world.seconds());
  notePayment(me, { price, kind });
  payTickets(me, price, world);
}

/** What a charge brings. */
const bring: Bring = (me, row, world) => [
  ...(brings[row.buyType] ?? packFor)(me, row, world),
  ...give(me, paidDaily.has(row.buyType) ? '' : (row.monthCardRewards ?? '')),
];

/** Books a charge: what it brings, what it counts towards, and the report of it. */
export function charge(
  me: Player,
  row: ChargeRow,
  world: World,
  itemVoList = bring(me, row, world),
): Fields<'rechargeBack'> {
  book(me, row.price, row.buyType, world);
  return { chargeId: row.id, money: 100 * moneyOf(row.price), cpOrder: `test${world.now()}`, itemVoList };
}

/** The world at the moment in which an order was taken. */
const asOf = (world: World, seconds: number): World =>
  Object.assign(world.at(seconds), { isHonouring: true });

/**
 * What an order brings that is paid: what it would have brought when it was taken. Where another order has used that up
 * since, its things come again; what has none of its own and can't be had twice is made up for in diamonds.
 */
function honour(me: Player, { charge: id, at, things }: Order, world: World): AbstractItemVo[] {
  const row = rowNamed('Charges', id);
  const noted: Record<string, { round: number }>[] = [me.own.events, world.state.rounds];
  const before = noted.map(notes => Object.entries(notes));
  try {
    return bring(me, row, row.buyType === PASS ? world : asOf(world, at));
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return things ? give(me, things) : [giveOne(me, DIAMONDS, WORTH * moneyOf(row.price))];
  } finally {
    // What has begun anew since goes on
    for (const [i, notes] of noted.entries())
      for (const [name, kept] of before[i]!) if (kept.round > notes[name]!.round) notes[name] = kept;
  }
}

/** A channel reports that an order is paid. Told twice, it counts once. */
export function payOrder(me: Player, id: string, world: World): Fields<'rechargeBack'> | undefined {
  const at = me.own.orders.findIndex(order => order.id === id);
  const [order] = at < 0 ? [] : me.own.orders.splice(at, 1);
  if (!order) return undefined;
  return { ...charge(me, rowNamed('Charges', order.charge), world, honour(me, order, world)), cpOrder: id };
}

/** One channel takes the money without an order: it brings what one of this moment would. */
export function payUnordered(me: Player, id: number, world: World): Fields<'rechargeBack'> {
  const order = { id: '', charge: id, at: world.seconds(), things: '' };
  return charge(me, rowNamed('Charges', id), world, honour(me, order, world));
}

/** What a charge would bring, as a list. What can't be bought is refused before anything is paid. */
const tryOut = (me: Player, row: ChargeRow, world: World): string =>
  world
    .tryOut(me, (trial, draft) => bring(trial, row, draft))
    .map(({ type, itemId, num, reincarnateLevel = 0, intensifyLevel = 0 }) =>
      [type, itemId, num, 10 * reincarnateLevel + intensifyLevel].join('_'),
    )
    .join(',');

/** Money, by test purchases, and offers around it. */
export const paying: Handlers = {
  /** Books a charge as if it had been paid. Only while developing. */
  recharge(me, { id }, world) {
    if (!world.isDevelopment) refuse();
    return charge(me, rowNamed('Charges', id), world);
  },

  rechargeOrder(me, { id }, world) {
    if (!world.isDevelopment) refuse();
    const row = rowNamed('Charges', id);
    const things = tryOut(me, row, world);
    const at = world.seconds();
    const order = {
      id: `${me.userId}-${id}-${++me.own.lastId}`,
      charge: id,
      at,
      things: paidDaily.has(row.buyType) ? '' : things,
    };
    me.own.orders = [...me.own.orders.filter(one => one.at > at - KEPT), order];
    // What portals hand to their till
    const sign = createHash('md5').update(`${order.id}${row.price}`).digest('base64');
    return { orderId: order.id, orderInfo: `amt=${row.price}&sign=${sign}` };
  },

  /** Its diamonds come back with the next day. */
  buyZeroGift(me, { id }, world) {
    const gift = modelData.getAllZeroGift()?.[id] ?? refuse();
    const { welfare, owed } = me.own;
    const day = world.day(me);
    if (welfare.zeroGiftLogs.includes(id)) refuse(-2);
    if (day < gift.openDays || day >= gift.openDays + gift.lastDays) refuse(-3);
    for (const price of readItems(gift.costItems)) payOne(me, price.id, price.num);
    welfare.zeroGiftLogs.push(id);
    owed.push(id);
    return { itemVoList: give(me, gift.rewardItem) };
  },

  putSubscribeMessage(me, { templateId }) {
    const known = Object.values(modelData.data?.Subscribes ?? {});
    if (!known.some(row => row.templateId && templateId.includes(row.templateId))) refuse();
    if (runsToday(me, SUBSCRIBING)) refuse(-2);
    countRun(me, SUBSCRIBING);
    return { itemVoList: [giveOne(me, DIAMONDS, 20)] };
  },
};

/** Sends the diamonds of zero gifts back, also to who has been away for long. */
export function payBack({ userId, own }: Player, world: World): void {
  for (const id of own.owed.splice(0)) {
    const gift = modelData.getAllZeroGift()?.[id];
    if (gift) sendLetter(world, userId, { mail: ZERO_GIFT, values: [gift.name], rewards: gift.returnItems });
  }
}
