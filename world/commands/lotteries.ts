import { boughtWith, isShare, isThere } from '~/data/draws';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { RandomSource } from '~/engine/random';
import type { AbstractItemVo, ActivityRecruitLogVo } from '~/net/messages.generated';
import { adverts } from '../events/adverts';
import { sharedLog, tellAll } from '../events/log';
import { notesOf, sharedOf } from '../events/notes';
import { dayOf, type Period, runningPeriod } from '../events/schedule';
import { claim, draw as drawFrom, type Waiting, waitingIn } from '../events/verbs';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf, type Odds, oneOf } from '../shared/odds';
import { countRun, runsToday } from '../shared/runs';
import { DIAMONDS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, giveOne, payOne } from '../things';
import type { World } from '../world';
import { draw as drawAtDesk } from './drawing';

/** Events with draws of their own. One log, one shop and one score each; another round begins anew. */

const CLOSED = -3;
const SOLD_OUT = -2;
/** Others draw something worth telling about once in so many seconds. */
const OFTEN = 2400;
const NO_ADVERTS = -10;
/** From the number of an event's advert to the event. */
const ADVERTS = 6;
const CARNIVAL = 51;
const CARNIVAL_ADVERT = 12;

type Pool = 'Equipments' | 'Generals' | 'Gems' | 'Runes';
interface Prizes {
  from: Pool;
  /** Shares of its grades, in percent; 7.5 stands for the finest of star 7. What is left is the event's token. */
  odds: Odds;
  token: number;
}

const prizes: Record<number, Prizes | undefined> = {
  10: {
    from: 'Equipments',
    odds: [
      [5, 25],
      [6, 40],
      [7, 13],
      [7.5, 2],
    ],
    token: 20_311,
  },
  11: {
    from: 'Generals',
    odds: [
      [5, 22],
      [6, 40],
      [7, 13],
      [7.5, 5],
    ],
    token: 20_312,
  },
  12: {
    from: 'Gems',
    odds: [
      [4, 15],
      [5, 50],
      [6, 8],
      [7, 4],
      [8, 2],
      [9, 1],
    ],
    token: 20_313,
  },
  13: {
    from: 'Runes',
    odds: [
      [5, 24],
      [6, 5],
      [7, 1],
    ],
    token: 20_314,
  },
};

interface Row {
  id: number;
  star: number;
  rarity: number;
  level?: number;
}

/** Gems go by their level, all else by star. */
const gradeOf = ({ id, star, rarity, level }: Row) =>
  infoOf(id) && level ? level : star === 7 && rarity ? 7.5 : star;

/** One prize, by the odds that the event's rules tell, on a day of the server. */
function prize({ from, odds, token }: Prizes, day: number, chance = Math.random): number {
  const left = 100 - odds.reduce((sum, [, share]) => sum + share, 0);
  const grade = oneOf([...odds, [0, left]], chance);
  if (!grade) return token;
  const isPlain = ({ id }: Row) => from !== 'Generals' || (id < 400 && isThere(id, day));
  const rows = Object.values((modelData.data?.[from] ?? {}) as Record<number, Row>);
  const fits = rows.filter(row => isPlain(row) && gradeOf(row) === grade);
  return anyOf(fits, chance)!.id;
}

interface Drawn {
  itemVoList: AbstractItemVo[];
  indexList: number[];
}
interface Won {
  id: number;
  num: number;
  /** On the ring, where the event has one. */
  place?: number;
  /** Its number is a share of the event's pool. */
  isShare?: boolean;
}

/** The prizes of a ring with their weights. */
const ringOf = (type: number) => {
  const { showRewards2, weights } = modelData.getRecruitActivityDropsById(type) ?? {};
  return (
    weights &&
    (showRewards2 ?? '').split(',').map((text, place) => ({
      ...readItems(text)[0]!,
      place,
      weight: weights[place]!,
      isShare: isShare(text),
    }))
  );
};

/** One draw of an event; nothing where it has none. */
function winsOf(type: number, day: number): ((chance?: RandomSource) => Won) | undefined {
  const pool = prizes[type];
  if (pool) return chance => ({ id: prize(pool, day, chance), num: 1 });
  const ring = ringOf(type);
  return ring && (chance => drawFrom(ring, chance));
}

/** The event's shop takes it. From a ring each draw brings one besides the prize. */
const tokenOf = (type: number): number =>
  readItems(modelData.getSummonShopItemByType(type, 1)[0]?.costItem)[0]?.id ?? 0;

/** The day of the last free draw, and points that were spent. */
const blank = () => ({ freeDay: 0, spent: 0 });

// A pool of diamonds, new each day, that draws feed and of which some prizes are a share

const POOL = 30_000;
/** What the others add in a minute. */
const GROWTH = 15;

const hasPool = (type: number): boolean => !!ringOf(type)?.some(prize => prize.isShare);

function poolIn(world: World, type: number) {
  const today = dayOf(world, runningPeriod(world, type));
  const own = sharedOf(world, today, 'pool', () => ({ sum: 0 }));
  const others = Math.floor(((world.seconds() - today.beginTime) / 60) * GROWTH);
  return { own, left: Math.max(0, POOL + others + own.sum) };
}

/** What a prize comes to: a share is taken from the pool. */
function payShare({ num, isShare: isPart, ...won }: Won, type: number, world: World): Won {
  if (!isPart) return { ...won, num };
  const { own, left } = poolIn(world, type);
  const diamonds = Math.floor((left * num) / 100);
  own.sum -= diamonds;
  return { ...won, num: diamonds };
}

const stateOf = (me: Player, type: number, world: World) => notesOf(me, runningPeriod(world, type), blank);

const freeTimes = (me: Player, state: { freeDay: number }) => Number(state.freeDay !== me.own.day);

/** Boxes that draws have opened. */
export const unclaimedBoxes = (me: Player, period: Period): Waiting[] =>
  waitingIn(
    me,
    period,
    modelData
      .getSummonBoxRewardsByType(period.type)
      .filter(({ need }) => notesOf(me, period).draws >= need)
      .map(({ id, reward }) => ({ id, rewards: reward })),
  );

/** What all players drew of late besides tokens, the oldest first. */
const logOf = (type: number, world: World): ActivityRecruitLogVo[] =>
  sharedLog(world, runningPeriod(world, type), {
    every: OFTEN,
    wins: winsOf(type, world.day())!,
  })
    .filter(({ id }) => id !== tokenOf(type))
    .map(({ name: userName, time, id: itemId, num }) => ({ userName, time, item: { itemId, num } }))
    .reverse();

function draw(me: Player, type: number, times: number, world: World): Drawn {
  const one = winsOf(type, world.day(me)) ?? refuse(CLOSED);
  const won = Array.from({ length: times }, () => payShare(one(), type, world));
  const indexList = won.flatMap(({ place = [] }) => place);
  const token = tokenOf(type);
  const itemVoList = won.map(({ id, num }) => giveOne(me, id, num));
  if (indexList.length && token) itemVoList.push(giveOne(me, token, times));
  const { id, num } = boughtWith(times);
  giveOne(me, id, num);
  stateOf(me, type, world).draws += times;
  if (prizes[type]?.from === 'Generals') count(me, Counts.RECRUIT, times);
  tellAll(
    world,
    runningPeriod(world, type),
    me,
    won.filter(one => one.id !== token),
  );
  return { itemVoList, indexList };
}

export const lotteries: Handlers = {
  getActivityRecruitInfo(me, { type }, world) {
    if (!winsOf(type, world.day(me))) return undefined;
    const state = stateOf(me, type, world);
    return {
      curIndex: type,
      boxLog: state.taken.join('|'),
      exchangeLog: Object.entries(state.bought)
        .map(([id, times]) => `${id}_${times}`)
        .join('|'),
      score: state.draws - state.spent,
      diamongPrize: hasPool(type) ? poolIn(world, type).left : 0,
      freeTimes: freeTimes(me, state),
      logList: logOf(type, world),
    };
  },

  activityRecruitLuckDraw(me, { type, ten }, world) {
    const row = modelData.getSummonDataByType(type) ?? refuse(CLOSED);
    const state = stateOf(me, type, world);
    const isFree = !ten && freeTimes(me, state) > 0;
    const price = isFree ? 0 : ten ? row.costTen : row.costTen / 10;
    if (isFree) state.freeDay = me.own.day;
    payOne(me, DIAMONDS, price);
    if (hasPool(type)) poolIn(world, type).own.sum += price / 2;
    return draw(me, type, ten ? 10 : 1, world);
  },

  activityRecruitShopExchange(me, { id }, world) {
    const row = modelData.data?.RecruitActivityShops?.[id] ?? refuse();
    const state = stateOf(me, row.type, world);
    if ((state.bought[id] ?? 0) >= row.times) refuse(SOLD_OUT);
    // Tokens leave the points alone
    const costScore = row.costItem ? 0 : (row.costScore ?? 0);
    if (state.draws - state.spent < costScore) refuse(SOLD_OUT);
    for (const cost of readItems(row.costItem)) payOne(me, cost.id, cost.num, SOLD_OUT);
    state.spent += costScore;
    state.bought[id] = (state.bought[id] ?? 0) + 1;
    return { itemVoList: give(me, row.itemInfo) };
  },

  getActivityRecruitBoxReward(me, { id }, world) {
    const row = modelData.data?.RecruitActivityBoxs?.[id] ?? refuse();
    const isReached = stateOf(me, row.type, world).draws >= row.need;
    const box = { id, rewards: row.reward };
    return claim(me, runningPeriod(world, row.type), box, isReached, { below: -1 });
  },

  /** For an advert that was watched: one draw at the desk for heroes or equipment, or of an event. */
  advertisingSend(me, { type }, world) {
    const mode = `advert${type}`;
    if (runsToday(me, mode) >= (modelData.getAdvertisingById(type)?.num ?? 0)) refuse(NO_ADVERTS);
    countRun(me, mode);
    if (type <= 2) return drawAtDesk(me, 2 * type, 1, world);
    const given = adverts[type];
    if (given) return given(me, world);
    const event = type === CARNIVAL_ADVERT ? CARNIVAL : type + ADVERTS;
    if (!winsOf(event, world.day(me))) refuse();
    return draw(me, event, 1, world);
  },
};
