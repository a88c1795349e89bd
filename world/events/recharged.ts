import type { Player } from '../player';
import type { World } from '../world';
import { pagesIn, paidIn, singlesIn, todayOf } from './ledger';
import { periodOf } from './schedule';

/** Events of recharging by their types: in all, at once, on several days, today. */
const Event = { TOTAL: 1, SINGLE: 5, DAYS: 6, TODAY: 21 };

/** What was paid since an event began. */
export function totalFor(me: Player, type: number, world: World): number {
  const event = periodOf(world, type, me);
  return event ? paidIn(me, event) : 0;
}

/** How far the events of recharging are: they light their dots by it. */
export function rechargedFor(me: Player, world: World) {
  const [single, days, today] = [Event.SINGLE, Event.DAYS, Event.TODAY].map(type => periodOf(world, type));
  return {
    total: totalFor(me, Event.TOTAL, world),
    totalModelIndex: 1,
    singleLog: single ? [...singlesIn(me, single)].map(entry => entry.join('_')).join('|') : '',
    singleModelIndex: 1,
    continuityDays: days ? pagesIn(me, days).filter(({ paid }) => paid.length).length : 0,
    dailyTotal2: today ? paidIn(me, todayOf(me)) : 0,
    dailyTotal2Index: 1,
  };
}
