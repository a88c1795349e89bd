import { openEvents } from './events';
import type { Player } from './player';
import type { World } from './world';

const DAY = 86_400;
/** Events of recharging by their types: in all, at once, on several days, today. */
const Event = { TOTAL: 1, SINGLE: 5, DAYS: 6, TODAY: 21 };

/** What was paid since an event began. */
export function paidIn(me: Player, world: World, type: number): { time: number; price: number }[] {
  const event = openEvents(world).find(one => one.type === type);
  return event ? me.own.paidFor.filter(({ time }) => time >= event.beginTime) : [];
}

export const sumOf = (payments: readonly { price: number }[]): number =>
  payments.reduce((sum, { price }) => sum + price, 0);

/** How far the events of recharging are: they light their dots by it. */
export function rechargedFor(me: Player, world: World) {
  const midnight = new Date(world.now()).setHours(0, 0, 0, 0) / 1000;
  const single = new Map<number, number>();
  for (const { price } of paidIn(me, world, Event.SINGLE)) single.set(price, (single.get(price) ?? 0) + 1);
  const days = paidIn(me, world, Event.DAYS).map(({ time }) => Math.floor((time - midnight) / DAY));
  return {
    total: sumOf(paidIn(me, world, Event.TOTAL)),
    totalModelIndex: 1,
    singleLog: [...single].map(entry => entry.join('_')).join('|'),
    singleModelIndex: 1,
    continuityDays: new Set(days).size,
    dailyTotal2: sumOf(paidIn(me, world, Event.TODAY).filter(({ time }) => time >= midnight)),
    dailyTotal2Index: 1,
  };
}
