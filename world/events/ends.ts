import { payNights } from '../shared/wings';
import type { World } from '../world';
import { endFestival } from './festival';
import { endGroups } from './groupGifts';
import { holidayPrizes } from './holiday';
import { mergePrizes } from './merge';
import { payCats } from './moneyCat';
import { CONTESTS, contestPrizes } from './openContests';
import { dayOf, type Period, periodOf } from './schedule';
import { spendingPrizes } from './spendingRanks';
import { wingsPrizes } from './wings';

type End = (world: World, period: Period) => void;

/**
 * What happens when an event's period is over, once, whether anybody is there or not: ranks are paid, groups are filled.
 * Its type and what follows. One a line, whoever comes next.
 */
const ends: Record<number, End> = {
  ...spendingPrizes,
  30: endFestival,
  65: wingsPrizes,
  74: payCats,
  76: mergePrizes,
  78: holidayPrizes,
  82: endGroups,
};

/** The same for what ends with each day of an event. */
const nights: Record<number, End> = {
  [CONTESTS]: contestPrizes,
};

/** Makes up for the periods that have ended since somebody was last there. */
export function endEvents(world: World): void {
  payNights(world);
  for (const [type, end] of Object.entries(ends)) follow(world, type, end, periodOf(world, Number(type)));
  for (const [type, end] of Object.entries(nights)) {
    const period = periodOf(world, Number(type));
    follow(world, `${type} day`, end, period && dayOf(world, period));
  }
}

function follow(world: World, key: string, end: End, now: Period | undefined): void {
  const { running } = world.state;
  const last = running[key];
  if (now) running[key] = now;
  else delete running[key];
  if (last?.round === now?.round) return;
  // Who sets the clock back sees the same period again
  if (last && last.beginTime <= world.seconds()) end(world, last);
}
