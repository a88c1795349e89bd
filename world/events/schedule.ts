import { daysBetween, midnight } from '~/data/kit/days';
import type { ActivityConfigVo } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';

/** When events run. Their periods last from midnight to midnight, one after the other, and follow from the clock. */

interface Times {
  /** The event's number. Several take turns, a period each. */
  type: number | readonly number[];
  /** How long a period lasts, and how long the event rests after it. */
  days: number;
  pause?: number;
  /** What the days are counted by: Mondays, the opening of the role's server, or the role's first day. */
  by?: 'week' | 'server' | 'role';
  /** The day on which the first period begins, from 1 on. */
  from?: number;
  /** How many periods there are. Without it they never end. */
  times?: number;
  /** What the game is told besides, such as the group of its gifts. */
  param?: (turn: number) => number;
}

/** An event that runs whenever another one does. */
interface Along {
  type: number;
  along: number;
}

/** One row an event. Whoever builds one enters it here. */
const schedule: readonly (Times | Along)[] = [
  // Recharges, single ones, days with one; and spending
  { type: 1, days: 7 },
  { type: 5, days: 7, from: 3 },
  { type: 6, days: 7, from: 5 },
  { type: 9, days: 7, from: 2 },
  // Recharges of a day: its special, two tiers, which take turns with the two rankings below, and the voucher, which stays
  // until it is taken
  { type: 2, days: 7, from: 4 },
  { type: 3, days: 1 },
  { type: 21, days: 7, pause: 14 },
  { type: 61, days: 3650 },
  // Diamonds are doubled once more; the card for life has a button
  { type: 4, days: 3, from: 12, pause: 18 },
  { type: 101, days: 3, pause: 11 },
  // Large sums; who spends most, who pays most
  { type: 73, days: 7 },
  { type: 35, days: 7, pause: 14, from: 8 },
  { type: 62, days: 7, pause: 14, from: 15 },
  // The king's treasures, and packs of the week and the month
  { type: 8, days: 7, pause: 7 },
  // The week's bargains; exchanges of mages, while the king has no treasures
  { type: 60, days: 7 },
  { type: 81, days: 7, pause: 7, from: 8 },
  { type: 79, days: 7 },
  { type: 80, days: 28 },
  // The pass
  { type: 83, days: 28, from: 1 },
  // The race of the gods, a phase each weekend, with its daily recharge; the money cat
  { type: 66, days: 3, pause: 4, from: 5 },
  { type: 75, along: 66 },
  { type: 74, days: 7, from: 4 },
  // The holiday and the week after a merge take turns
  { type: 76, days: 7, pause: 7 },
  { type: 78, days: 7, pause: 7, from: 8 },
  // Draws of equipment, heroes, gems and runes
  { type: [10, 11, 12, 13], days: 3 },
  // The desk for draws is dressed up for heroes, then for equipment; the wheel of fortune gives double points
  { type: [37, 38], days: 3, pause: 4 },
  { type: 36, days: 2, from: 6, pause: 5 },
  // The hero who is in the land
  { type: 17, days: 7, pause: 7, from: 8 },
  // Rolls for diamonds, jackpots
  { type: 7, days: 7, from: 6 },
  { type: 64, days: 7, pause: 7 },
  { type: 84, days: 7, pause: 7, from: 8 },
  // A wheel for recharging, every two days from the fifteenth on
  { type: 68, days: 2, by: 'server', from: 15 },
  // The diamonds' carnival, the treasure hunt
  { type: 51, days: 5, pause: 2, from: 3 },
  { type: 55, days: 5, pause: 2 },
  // Draws for who spends diamonds; the treasure tree
  { type: 58, days: 7, from: 2 },
  { type: 59, days: 7, from: 3 },
  // Offers, contests of a new server, summons, online gifts, the day's tasks, talents
  { type: 15, days: 3 },
  { type: 16, days: 14, by: 'server', times: 1 },
  { type: 23, days: 5 },
  { type: 45, days: 7, pause: 14, from: 6 },
  { type: 46, days: 7, pause: 14, from: 13 },
  { type: 52, days: 7 },
  { type: 54, days: 7 },
  { type: 56, days: 7, from: 4 },
  { type: 57, days: 5 },
  { type: 102, days: 7, by: 'role', times: 1 },
  // The festival: a fair and a beast take turns. Draws, which always run, stand for its event 40
  { type: 30, days: 7, param: turn => 1 + (turn % 2) },
  { type: 40, along: 30 },
  // Gifts that groups buy
  { type: 82, days: 5, from: 3, pause: 2 },
  // Recharges on a new server
  { type: 63, days: 30, by: 'server', times: 1 },
  // Pools that empty: targets, cards, the star, boxes, the mine
  { type: 19, days: 7, from: 2 },
  { type: 20, days: 7, from: 3 },
  { type: 70, days: 7, from: 4 },
  { type: 71, days: 7, from: 5 },
  { type: 72, days: 7, from: 6 },
  // Golden eggs, and a tower to be climbed
  { type: 53, days: 7, from: 2 },
  { type: 18, days: 7, from: 4 },
  // Who wins the wings; they shine while it rests
  { type: 65, days: 4, pause: 3 },
];

/** One run of an event, as the game is told of it. What players do in it is noted under its name and round. */
export interface Period extends ActivityConfigVo {
  name: string;
  /** Tells it apart from all others of the event. */
  round: number;
  /** Counts the event's periods: each has the next group of rewards. */
  turn: number;
}

/** An event that was opened or closed by hand, and up to when the schedule doesn't hold for it. */
export type Opened = ActivityConfigVo &
  Partial<Pick<Period, 'round' | 'turn'>> & {
    until?: number;
    /** It ends each role's own period. */
    isEnd?: boolean;
  };

const FIRST_MONDAY = new Date(1970, 0, 5).getTime() / 1000;
const CLOSED = -3;

const typesOf = ({ type }: Times | Along): readonly number[] => [type].flat();

/** All events that the game knows. */
export const known = schedule.flatMap(typesOf);

const nameOf = (type: number): string => `event ${type}`;

const rowOf = (type: number) => schedule.find(one => typesOf(one).includes(type));

/** The period of an event that the schedule has for now, whatever was opened by hand. */
function scheduled(world: World, type: number, me?: Player, now = world.seconds()): Period | undefined {
  const row = rowOf(type);
  if (!row) return undefined;
  if ('along' in row) {
    const other = periodOf(world, row.along, me, now);
    return other && { ...other, type, name: nameOf(type) };
  }
  const { days, pause = 0, by = 'week', from = 1, times = Number.POSITIVE_INFINITY, param } = row;
  const start = { week: FIRST_MONDAY, server: world.opened(me), role: me?.playerCreateTime }[by];
  if (!start) return undefined;
  const day = daysBetween(start, now) + 1 - from;
  const count = Math.floor(day / (days + pause));
  const past = day - count * (days + pause);
  const types = typesOf(row);
  const turn = Math.floor(count / types.length);
  if (count < 0 || past >= days || turn >= times || types[count % types.length] !== type) return undefined;
  const beginTime = midnight(now, -past);
  return {
    type,
    beginTime,
    endTime: midnight(now, days - past),
    param: param?.(turn) ?? 0,
    name: nameOf(type),
    round: beginTime,
    turn,
  };
}

/** An entry made by hand stands above the schedule, but not when the clock was set back behind it. */
const holds = ({ beginTime, endTime, until = endTime }: Opened, now: number): boolean =>
  beginTime <= now && until > now;

/** The period of an event that runs now, or did at another time. Some events are each role's own: they need to know whose. */
export function periodOf(world: World, type: number, me?: Player, now = world.seconds()): Period | undefined {
  const held = world.state.events.filter(one => holds(one, now));
  const byHand = held.find(one => one.type === type);
  if (!byHand) {
    // While one of several was opened by hand, it takes the turn of them all
    const row = rowOf(type);
    const isReplaced = !!row && held.some(one => typesOf(row).includes(one.type));
    return isReplaced ? undefined : scheduled(world, type, me, now);
  }
  const { beginTime, endTime, param, round = beginTime, turn = 0, isEnd } = byHand;
  if (isEnd) {
    const own = endTime > now && scheduled(world, type, me, now);
    return own ? { ...own, endTime } : undefined;
  }
  return endTime > now ? { type, beginTime, endTime, param, name: nameOf(type), round, turn } : undefined;
}

/** The same for commands that can only be given while it runs. */
export const runningPeriod = (world: World, type: number, me?: Player, result = CLOSED): Period =>
  periodOf(world, type, me) ?? refuse(result);

/** What is always there and begins anew after so many days, as a period of its own: 7 days begin on Mondays. */
export function standing(world: World, name: string, days: number): Period {
  const turn = Math.floor(daysBetween(FIRST_MONDAY, world.seconds()) / days);
  const beginTime = midnight(FIRST_MONDAY, turn * days);
  const endTime = midnight(beginTime, days);
  return { type: 0, beginTime, endTime, param: 0, name, round: beginTime, turn };
}

/** What the game is told of an event. */
const configOf = ({ type, beginTime, endTime, param }: Period): ActivityConfigVo => ({
  type,
  beginTime,
  endTime,
  param,
});

/** The events that are open now: by the schedule, and by hand. */
export function openEvents(world: World, me?: Player): ActivityConfigVo[] {
  const types = [...schedule.flatMap(typesOf), ...world.state.events.map(({ type }) => type)];
  return [...new Set(types)]
    .map(type => periodOf(world, type, me))
    .flatMap(event => (event ? configOf(event) : []));
}

/** A day of a period as one of its own, for what is there each day anew: the present one, or the one after so many. */
export function dayOf(
  world: World,
  period: Period,
  turn = daysBetween(period.beginTime, world.seconds()),
): Period {
  return {
    ...period,
    name: `${period.name} day`,
    beginTime: midnight(period.beginTime, turn),
    endTime: midnight(period.beginTime, turn + 1),
    round: period.round + turn,
    turn,
  };
}

/** The set that a period has among several, such as the values that a column of rows has: each takes its turn. */
export const setOf = ({ turn }: Pick<Period, 'turn'>, sets: readonly number[]): number => {
  const all = [...new Set(sets)].sort((a, b) => a - b);
  return all[turn % all.length] ?? 0;
};

/** Until when the schedule has an event now, for all or for any role. */
const plannedEnd = (world: World, type: number): number =>
  Math.max(
    ...[undefined, ...world.players().filter(({ own }) => own.login)].map(
      me => scheduled(world, type, me)?.endTime ?? 0,
    ),
  );

/**
 * Opens an event by hand for some days, or lets one end in so many seconds; 0 days close it. When it is over the schedule
 * holds again; a period that was cut short doesn't go on.
 */
export function setEvent(
  world: World,
  type: number,
  { days = 3, left = 0, param = 0 }: { days?: number; left?: number; param?: number },
): void {
  const now = world.seconds();
  const { state } = world;
  const row = rowOf(type);
  const last = state.events.find(one => one.type === type);
  const present = periodOf(world, type);
  const planned = plannedEnd(world, type);
  const endTime = left ? now + left : days > 0 ? midnight(now, Math.ceil(days)) : now;
  const isCut = left > 0 || !(days > 0);
  const isOwn = !!row && 'by' in row && planned > now && !(last && !last.isEnd && holds(last, now));
  const turn = (present?.turn ?? last?.turn ?? -1) + 1;
  const opened: Opened =
    isCut && isOwn
      ? { type, beginTime: midnight(now), endTime, param, isEnd: true }
      : isCut && present
        ? { ...present, endTime, param: param || present.param }
        : {
            type,
            beginTime: midnight(now),
            endTime,
            param: param || (row && 'param' in row && row.param?.(turn)) || 0,
            round: Math.max(now, (last?.round ?? 0) + 1),
            turn,
          };
  state.events = [
    ...state.events.filter(one => one.type !== type),
    { ...opened, until: isCut ? Math.max(endTime, planned) : endTime },
  ];
  world.save();
}
