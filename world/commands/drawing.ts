import { DrawType, drawTerms, drawWays, isThere, MOST_DRAWS, SURE_DRAW } from '~/data/draws';
import { infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { channels, circles, sayLater } from '../shared/messages';
import { type Odds, oneOf } from '../shared/odds';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, giveOne, payOne } from '../things';
import type { World } from '../world';

/** Shares of the stars. */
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

const isHero = (type: number) => type <= DrawType.HeroDiamonds;

/**
 * Draws one from a pool. For diamonds all that is SR or better comes with the sure draw, which keeps the shares as they
 * are told.
 */
function drawOne(me: Player, type: number, day: number): AbstractItemVo {
  const { drawn } = drawWays[type]!;
  const log = me.playerLog!;
  let odds = forTokens;
  if (drawn) {
    log[drawn] = (log[drawn] + 1) % SURE_DRAW;
    odds = forDiamonds.filter(([star]) => star >= SR === !log[drawn]);
  }
  const star = oneOf(odds);
  const pool = modelData
    .getRecruits(type)
    .filter(({ xmlId }) => infoOf(xmlId)?.star === star && (!isHero(type) || isThere(xmlId, day)));
  // A newcomer's first hero is one more to travel with
  const isFirst = isHero(type) && !me.own.done[Counts.RECRUIT];
  const owned = new Set(isFirst ? me.generalList.map(({ generalXmlId }) => generalXmlId) : []);
  const others = pool.filter(({ xmlId }) => !owned.has(xmlId));
  count(me, isHero(type) ? Counts.RECRUIT : Counts.SEEK_EQUIPMENT);
  return giveOne(me, oneOf((others.length ? others : pool).map(({ xmlId }) => [xmlId, 1])), 1);
}

/** So many draws and what is bought with them. */
export function draw(me: Player, type: number, num: number, world: World) {
  const rewardList = Array.from({ length: num }, () => drawOne(me, type, world.day(me)));
  const { buys } = drawTerms(type, num, {});
  return { rewardList, extraRewardItemVoList: [giveOne(me, buys.id, buys.num)] };
}

/** Rows of `MsgTemplates` for rare heroes and rare equipment. */
const NEWS = { hero: 10001, gear: 10003 };
/** Seconds after which the others hear of it: the player sees his cards first. */
const LATER = [8, 12] as const;

/** Everybody on the server hears of what is SR or better. */
function spread(world: World, me: Player, type: number, things: readonly AbstractItemVo[]): void {
  const [tpId, kind] = isHero(type) ? [NEWS.hero, 12] : [NEWS.gear, 13];
  for (const { itemId } of things) {
    if ((infoOf(itemId)?.star ?? 0) < SR) continue;
    const msg = `6|${me.userName}&${kind}|${itemId}_0`;
    sayLater(world, circles.server(me.own.zone), { channel: channels.system, tpId, msg }, LATER);
  }
}

/** Heroes and equipment by chance. */
export const drawing: Handlers = {
  recruitSend(me, { type, num }, world) {
    const way = drawWays[type] ?? refuse();
    if (!(num >= 1 && num <= MOST_DRAWS)) refuse();
    const { cost } = drawTerms(type, num, me.playerLog!);
    payOne(me, cost.id, cost.num);
    if (way.free && me.playerLog![way.free] > 0) me.playerLog![way.free]--;
    const drawn = draw(me, type, num, world);
    spread(world, me, type, drawn.rewardList);
    return drawn;
  },

  getTeamRecommendLog: me => ({ log: me.own.lineups }),

  /** For one hero of a lineup, or with -1 for all five. A hero that has left since its reward was taken counts on. */
  getTeamRecommendReward(me, { teamId, generalXmlId }) {
    const row = rowNamed('TeamRecommends', teamId);
    let log = me.own.lineups.find(one => one.teamId === teamId);
    if (!log) {
      me.own.lineups.push({ teamId, singleLog: [], rewardLog: 0 });
      log = me.own.lineups.at(-1)!;
    }
    const { singleLog, rewardLog } = log;
    const isHeld = (id: number) => me.generalList.some(hero => hero.generalXmlId === id);
    if (generalXmlId > 0) {
      if (!row.generalId.includes(generalXmlId) || singleLog.includes(generalXmlId)) refuse();
      if (!isHeld(generalXmlId)) refuse();
      singleLog.push(generalXmlId);
      return { itemVoList: give(me, row.singleReward) };
    }
    if (rewardLog || !row.generalId.every(id => isHeld(id) || singleLog.includes(id))) refuse();
    log.rewardLog = 1;
    return { itemVoList: give(me, row.collectionReward) };
  },
};
