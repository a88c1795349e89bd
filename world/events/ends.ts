import type { World } from '../world';
import { type Period, periodOf } from './schedule';
import { spendingPrizes } from './spendingRanks';

type End = (world: World, period: Period) => void;

/**
 * What happens when an event's period is over, once, whether anybody is there or not: ranks are paid, groups are filled.
 * Its type and what follows. One a line, whoever comes next.
 */
export const ends: Record<number, End> = {
  ...spendingPrizes,
};

/** Makes up for the periods that have ended since somebody was last there. */
export function endEvents(world: World): void {
  const { running } = world.state;
  for (const [key, end] of Object.entries(ends)) {
    const type = Number(key);
    const last = running[type];
    const now = periodOf(world, type);
    if (now) running[type] = now;
    else delete running[type];
    if (last?.round === now?.round) continue;
    // Who sets the clock back sees the same period again
    if (last && last.beginTime <= world.seconds()) end(world, last);
  }
}
