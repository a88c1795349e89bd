import { DrawType, drawTerms, drawWays, MOST_DRAWS, SURE_DRAW } from '~/data/draws';
import { infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { countRun, runsToday } from '../shared/runs';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { giveOne, payOne } from '../things';

/** Shares of the stars, as the rules of the desk tell them. */
type Odds = readonly (readonly [star: number, share: number])[];
const forTokens: Odds = [
  [2, 46],
  [3, 36],
  [4, 12],
  [5, 6],
];
const forDiamonds: Odds = [
  [4, 40],
  [5, 50],
  [6, 8],
  [7, 2],
];
const SR = 6;

/** One of a list, each with its share. */
export function oneOf<T>(odds: readonly (readonly [what: T, share: number])[]): T {
  let left = Math.random() * odds.reduce((sum, [, share]) => sum + share, 0);
  for (const [what, share] of odds) {
    left -= share;
    if (left < 0) return what;
  }
  return odds.at(-1)![0];
}

const isHero = (type: number) => type <= DrawType.HeroDiamonds;

/**
 * Draws one from a pool. For diamonds all that is SR or better comes with the sure draw, which keeps the shares as they
 * are told.
 */
function drawOne(me: Player, type: number): AbstractItemVo {
  const { drawn } = drawWays[type]!;
  const log = me.playerLog!;
  let odds = forTokens;
  if (drawn) {
    log[drawn] = (log[drawn] + 1) % SURE_DRAW;
    odds = forDiamonds.filter(([star]) => star >= SR === !log[drawn]);
  }
  const star = oneOf(odds);
  let pool = modelData.getRecruits(type).filter(({ xmlId }) => infoOf(xmlId)?.star === star);
  // A newcomer's first hero is one more to travel with
  if (isHero(type) && !me.own.done[Counts.RECRUIT])
    pool = pool.filter(({ xmlId }) => me.generalList.every(({ generalXmlId }) => generalXmlId !== xmlId));
  count(me, isHero(type) ? Counts.RECRUIT : Counts.SEEK_EQUIPMENT);
  return giveOne(me, oneOf(pool.map(({ xmlId }) => [xmlId, 1])), 1);
}

function draw(me: Player, type: number, num: number) {
  const rewardList = Array.from({ length: num }, () => drawOne(me, type));
  const { buys } = drawTerms(type, num, {});
  return { rewardList, extraRewardItemVoList: [giveOne(me, buys.id, buys.num)] };
}

/** Counts a rewarded advert of the day, or refuses when there were enough. */
function watch(me: Player, type: number): void {
  const mode = `advert${type}`;
  if (runsToday(me, mode) >= (modelData.getAdvertisingById(type)?.num ?? 0)) refuse(-10);
  countRun(me, mode);
}

/** Heroes and equipment by chance. */
export const drawing: Handlers = {
  recruitSend(me, { type, num }) {
    const way = drawWays[type] ?? refuse();
    if (!(num >= 1 && num <= MOST_DRAWS)) refuse();
    const { cost } = drawTerms(type, num, me.playerLog!);
    payOne(me, cost.id, cost.num);
    if (way.free && me.playerLog![way.free] > 0) me.playerLog![way.free]--;
    return draw(me, type, num);
  },

  advertisingSend(me, { type }) {
    if (type !== 1 && type !== 2) refuse();
    watch(me, type);
    return draw(me, 2 * type, 1);
  },
};
