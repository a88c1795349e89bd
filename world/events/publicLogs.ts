import type { GameLogVo } from '~/net/messages.generated';
import type { World } from '../world';
import { festivalSales } from './festival';
import { jackpotLog } from './jackpots';
import type { Line } from './log';
import { type Period, periodOf } from './schedule';
import { treeLog } from './skyDragon';
import { talentLog } from './talents';
import { treasureLog } from './treasures';

interface Shown {
  event: number;
  /** Its line of `GameLogs`: somebody, and what he won. */
  cid: number;
  lines: (world: World, period: Period) => readonly Line[];
}

/** Logs that `getGameLog` shows to everybody, by their kind. One a line, whoever comes next. */
const shown: Record<number, Shown | undefined> = {
  6: { event: 58, cid: 8001, lines: treasureLog },
  7: { event: 59, cid: 8001, lines: treeLog },
  8: { event: 64, cid: 8001, lines: jackpotLog },
  12: { event: 57, cid: 8001, lines: talentLog },
  13: { event: 84, cid: 8001, lines: jackpotLog },
};

/** Others make their lines themselves. */
const made: Record<number, ((world: World) => GameLogVo[]) | undefined> = { 14: festivalSales };

export function publicLog(world: World, kind: number): GameLogVo[] | undefined {
  const make = made[kind];
  if (make) return make(world);
  const log = shown[kind];
  const period = log && periodOf(world, log.event);
  if (!log) return undefined;
  return period
    ? log.lines(world, period).map(({ name, time, id, num }) => ({
        cid: log.cid,
        time,
        param: `6|${name}&15|${id}_${num}`,
      }))
    : [];
}
