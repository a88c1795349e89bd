/*
 * Lets players spend wishes that come back over time. The stock is first restored up to now, then
 * one wish or all of them are taken off, counted for tasks and for the day, and turned into sure
 * rewards plus random finds. The day's count also decides whether an offer for more appears.
 */
import { configured } from '~/data/configured';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import type { PlayerLogVo } from '~/net/messages.generated';
import { offerLoopGift } from '../events/loopGifts';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { LEVIES, raisedByRoad } from '../progress';
import { refuse } from '../refusal';
import { raised } from '../shared/captives';
import { countRun, runsToday } from '../shared/runs';
import { COINS, DIAMONDS, EXP, HERO_EXP, items, neat } from '../tables/kit';
import { idleCoins, idleExp } from '../tables/road';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give } from '../things';
import { functionOpen } from '../wear';

const WISHES = 2;
const EVERY = 10_044;
/** From so many wishes of a day on there is an offer for more. */
const OFFER_AFTER = 5;
const WISHING = 'wishing';
/** VIP level that may wish with all turns at once. */
const ALL_AT_ONCE = 4;

/** Brings the player's wishes up to date. */
export function wishesOf(me: Player, now: number): PlayerLogVo {
  const log = me.playerLog!;
  const most = modelData.getLvUpXmlInfo(me.level)?.levyTimesLimit ?? 0;
  const every = configured(EVERY);
  const { count, since } = restore(log.levyNum, log.lastLevyNumRecoverTime, most, every, now);
  // Written into the player's own log and returned as that same object, so what levySend takes off
  // stays taken.
  return Object.assign(log, { levyNum: count, lastLevyNumRecoverTime: since });
}

/** Luck of a wish: something small for most, now and then more. */
const luck: (readonly [id: number, num: number])[] = [
  [20_112, 1],
  [20_094, 1],
  [20_003, 1],
  [DIAMONDS, 2],
  [20_016, 1],
];

/** The wishing well. */
export const wishing: Handlers = {
  levySend(me, { action }, world) {
    const log = wishesOf(me, world.seconds());
    const isAll = action === 1;
    if (!functionOpen(me, WISHES) || (isAll && me.vipLv < ALL_AT_ONCE)) refuse(-10_000);
    if (log.levyNum <= 0) refuse();
    const spent = isAll ? log.levyNum : 1;
    log.levyNum -= spent;
    count(me, Counts.LEVY, spent);
    countRun(me, WISHING, spent);
    // The wishes just made are counted already: after four earlier ones today, a single wish
    // reaches the 5.
    if (runsToday(me, WISHING) >= OFFER_AFTER) offerLoopGift(me, 1, world.seconds());
    const more = 1 + raisedByRoad(me, LEVIES);
    // Worked out for one wish; the number of wishes is multiplied in below.
    const coins = neat((more * raised(me, 'slaveLevyBuff') * idleCoins(me.level)) / 10);
    const found = new Map<number, number>();
    for (let i = 0; i < spent; i++) {
      // Squaring favours the front of the list, so its order sets the odds. A roll of 0.7 gives
      // 0.49 × 5 = 2.45, the entry at index 2. The first entry comes in about 45 of 100 wishes,
      // the last in about 11.
      const [id, num] = luck[Math.floor(Math.random() ** 2 * luck.length)];
      // Finds of the same thing are added up into one entry.
      found.set(id, (found.get(id) ?? 0) + num);
    }
    const sure = items(
      [EXP, (spent * more * idleExp(me.level)) / 6],
      [COINS, spent * coins],
      [HERO_EXP, spent * coins],
    );
    return { itemVoList: give(me, [sure, items(...found)].join(',')) };
  },
};
