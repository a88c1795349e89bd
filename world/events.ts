import type { ActivityConfigVo } from '~/net/messages.generated';
import type { World } from './world';

const DAY = 86_400;

/** Events that are always on: recharges, spending, offers, summons, online gifts, the day's tasks, talents. */
const always = [1, 5, 6, 9, 15, 23, 45, 46, 52, 54, 56, 57];

/** All events that the game knows. */
export const known = [
  ...[1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 15, 16, 17, 18, 19, 20, 21, 23, 30, 35, 36, 37, 38, 40, 45, 46],
  ...[51, 52, 53, 54, 55, 56, 57, 58, 59, 60, 61, 62, 63, 64, 65, 66, 68, 70, 71, 72, 73, 74, 75, 76, 78, 79],
  ...[80, 81, 82, 83, 84, 101, 102],
];

/** Draws of equipment, heroes, gems and runes take turns, some days each. */
const draws = [10, 11, 12, 13];
const TURN = 3;

/** The events that are open now: the usual ones, each ending in some days, and those opened or closed by hand. */
export function openEvents(world: World): ActivityConfigVo[] {
  const now = world.seconds();
  const { events } = world.state;
  const midnight = Math.floor(new Date(world.now()).setHours(24, 0, 0, 0) / 1000);
  const turn = Math.floor(midnight / DAY / TURN);
  const end = midnight + (TURN - 1 - (Math.floor(midnight / DAY) % TURN)) * DAY;
  const drawing = { type: draws[turn % draws.length], beginTime: end - TURN * DAY, endTime: end, param: 0 };
  return [
    ...(events.some(event => draws.includes(event.type)) ? [] : [drawing]),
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
