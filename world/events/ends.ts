import { midnight } from '~/data/kit/days';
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
  for (const [type, end] of Object.entries(nights)) followDays(world, Number(type), end);
}

/** Days end one after the other, also those on which nobody was there. Roles of another age have a period of their own. */
function followDays(world: World, type: number, end: End): void {
  const { running } = world.state;
  const roles = world.players().filter(({ own }) => own.login);
  const present = new Map<string, Period>(
    roles.flatMap(me => {
      const period = periodOf(world, type, me);
      return period ? [[`${type} day ${period.round}`, period]] : [];
    }),
  );
  for (const [key, period] of present) running[key] ??= { ...period, turn: dayOf(world, period).turn };
  for (const [key, last] of Object.entries(running)) {
    if (!key.startsWith(`${type} day`)) continue;
    const until = Math.min(world.seconds(), last.endTime);
    for (; midnight(last.beginTime, last.turn + 1) <= until; last.turn++)
      end(world, dayOf(world, last, last.turn));
    if (present.has(key)) continue;
    // The last day may have been cut short by hand
    if (midnight(last.beginTime, last.turn) < until) end(world, dayOf(world, last, last.turn));
    delete running[key];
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
