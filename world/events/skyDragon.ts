import { configured } from '~/data/configured';
import modelData from '~/data/modelData';
import type { SkyDragonTaskRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import type { SkyDragonVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { moments } from '../shared/moments';
import { runsToday } from '../shared/runs';
import { DIAMONDS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { giveOne, payOne } from '../things';
import type { World } from '../world';
import { doneIn, paidIn, spentIn, todayOf } from './ledger';
import { type Line, sharedLog, tellAll } from './log';
import { notesOf, sharedOf } from './notes';
import { dayOf, type Period, runningPeriod } from './schedule';
import { Status } from './tasks';
import { claim, draw } from './verbs';

/** A tree full of diamonds: each draw feeds it, and who is lucky takes a share of all that hangs there. */

const EVENT = 59;
const COUPON = 20_173;
const NEEDED = 10_225;
const NO_COUPON = -1;

/** What hangs there at first, what a draw adds, and what the others add in a minute. */
const FIRST = 60_000;
const ADDED = 50;
const GROWTH = 12;
/** The great prize: a share of the tree, up to so many diamonds. The others win it once in so many seconds. */
const SHARE = 0.15;
const MOST = 98_888;
const OFTEN = 6 * 3600;

/** What else a draw brings. */
const prizes = [
  { id: 0, num: 0, weight: 1 },
  { id: DIAMONDS, num: 888, weight: 4 },
  { id: DIAMONDS, num: 188, weight: 15 },
  { id: DIAMONDS, num: 88, weight: 25 },
  { id: 20_016, num: 2, weight: 15 },
  { id: 20_102, num: 5, weight: 20 },
  { id: 20_112, num: 10, weight: 20 },
];

const ownOf = (world: World, period: Period) =>
  sharedOf(world, period, 'tree', () => ({ added: 0, taken: 0 }));

/** What the others have left there: it grows by the clock, and each of their great prizes takes its share. */
function othersLeft({ name, round, beginTime }: Period, now: number): number {
  let left = FIRST;
  let since = beginTime;
  const grow = (until: number) => {
    left += ((until - since) / 60) * GROWTH;
    since = until;
  };
  for (const { at } of moments(`${name} ${round} tree`, OFTEN, beginTime, now)) {
    grow(at);
    left -= Math.min(MOST, SHARE * left);
  }
  grow(now);
  return Math.floor(left);
}

function treeOf(world: World, period: Period): number {
  const { added, taken } = ownOf(world, period);
  return Math.max(0, othersLeft(period, world.seconds()) + added - taken);
}

/** The great prizes of all players. */
export const treeLog = (world: World, period: Period): Line[] =>
  sharedLog(world, period, {
    every: OFTEN,
    wins: chance => ({ id: DIAMONDS, num: Math.floor(SHARE * FIRST * (0.7 + chance())) }),
  });

const cashed = 'cash1';
/** How far a player is with a task: all but recharging begins anew each day. */
const reached: Record<number, (me: Player, period: Period) => number> = {
  1: me => me.troops,
  2: me => doneIn(me, todayOf(me), Counts.ARENA),
  3: me => doneIn(me, todayOf(me), Counts.IDLE),
  4: me => runsToday(me, cashed),
  5: me => spentIn(me, todayOf(me)),
  6: paidIn,
};
const RECHARGING = 6;

const spanOf = ({ type }: SkyDragonTaskRow, period: Period, world: World) =>
  type === RECHARGING ? period : dayOf(world, period);

function taskOf(me: Player, row: SkyDragonTaskRow, period: Period, world: World): SkyDragonVo {
  const param = reached[row.type]?.(me, period) ?? 0;
  const isTaken = notesOf(me, spanOf(row, period, world)).taken.includes(row.id);
  const status = isTaken ? Status.CLAIMED : param >= row.parm ? Status.DONE : Status.OPEN;
  return { id: row.id, status, param: Math.min(param, row.parm) };
}

const rows = (): SkyDragonTaskRow[] => Object.values(modelData.data?.SkyDragonTasks ?? {});

/** One draw from the tree: so much of it, or something else. */
function shakeTree(left: number, chance?: RandomSource): { id: number; num: number; isGreat: boolean } {
  const { id, num } = draw(prizes, chance);
  return id
    ? { id, num, isGreat: false }
    : { id: DIAMONDS, num: Math.min(MOST, Math.floor(SHARE * left)), isGreat: true };
}

export const skyDragon: Handlers = {
  skyDragonInfoActivity(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    return {
      allDiadomns: treeOf(world, period),
      tasks: rows().map(row => taskOf(me, row, period, world)),
    };
  },

  skyDragonTaskActivity(me, { id }, world) {
    const period = runningPeriod(world, EVENT, me);
    const row = rows().find(one => one.id === id) ?? refuse();
    const { param } = taskOf(me, row, period, world);
    const rewards = `${COUPON}_${row.rewards}`;
    return claim(me, spanOf(row, period, world), { id, rewards }, param >= row.parm);
  },

  skyDragonActivity(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    payOne(me, COUPON, configured(NEEDED), NO_COUPON);
    const tree = ownOf(world, period);
    tree.added += ADDED;
    const won = shakeTree(treeOf(world, period));
    if (won.isGreat) {
      tree.taken += won.num;
      tellAll(world, period, me, [won]);
    }
    world.save();
    return { itemVoList: [giveOne(me, won.id, won.num)], allDiadomns: treeOf(world, period) };
  },
};
