import type { ActivityConfigVo } from '~/net/messages.generated';
import type { World } from './world';

const DAY = 86_400;

/** Events that are always on: recharges, spending, offers, summons, online gifts, the day's tasks, talents. */
const always = [1, 5, 6, 9, 15, 23, 45, 46, 52, 54, 56, 57];

/** The events that are open now: the usual ones, each ending in some days, and those opened or closed by hand. */
export function openEvents(world: World): ActivityConfigVo[] {
  const now = world.seconds();
  const { events } = world.state;
  const midnight = Math.floor(new Date(world.now()).setHours(24, 0, 0, 0) / 1000);
  return [
    ...always
      .filter(type => !events.some(event => event.type === type))
      .map((type, i) => ({
        type,
        beginTime: midnight - 3 * DAY,
        endTime: midnight + (1 + (i % 5)) * DAY,
        param: 0,
      })),
    ...events.filter(event => event.endTime > now),
  ];
}
