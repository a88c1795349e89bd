/*
 * Checks when events are open, how long their notes last and what the ledger counts. Time is moved
 * by adding to the world's clock, and each step asks for the period again, since the one held from
 * before does not follow the clock. Events opened by hand are compared with planned ones, and
 * notes of a whole period with notes of a single day.
 */
import { describe, expect, it } from 'vitest';
import { DAY, midnight } from '~/data/kit/days';
import { desk, visit } from '../testing';
import { payOne } from '../things';
import { daysThere, doneIn, paidIn, singlesIn, spentIn, todayOf } from './ledger';
import { notesOf } from './notes';
import { dayOf, openEvents, periodOf, setEvent, setOf } from './schedule';

const here = desk();
/** Lets so many seconds pass. */
const wait = (seconds: number) => {
  here.world.state.ahead += 1000 * seconds;
};

/** No event has this number, so none is planned. */
const UNPLANNED = 999;

describe('the schedule', () => {
  // Fourteen days are enough to see both sets, though a period lasts more than six days.
  it('runs periods from midnight to midnight, one after the other, each with the next set', () => {
    const { world } = here;
    const turns = new Set<number>();
    for (let day = 0; day < 14; day++, wait(DAY)) {
      const event = periodOf(world, 1)!;
      expect([event.beginTime, event.endTime]).toEqual(
        [event.beginTime, event.endTime].map(at => midnight(at)),
      );
      expect(event.endTime - event.beginTime).toBeGreaterThan(6 * DAY);
      expect(event.round).toBe(event.beginTime);
      turns.add(setOf(event, [1, 2, 2, 1]));
      // One of four draws has its turn
      expect(openEvents(world).filter(({ type }) => type >= 10 && type <= 13)).toHaveLength(1);
    }
    expect([...turns].sort()).toEqual([1, 2]);
  });

  // Each row gives the wish, whether the event is open now, after one day and after two, and its
  // number.
  it.each([
    ['opened for two days', { days: 2 }, [true, true, false], UNPLANNED],
    ['ends in a minute', { left: 60 }, [true, false, false], UNPLANNED],
    ['closed', { days: 0 }, [false, false, false], UNPLANNED],
    // The schedule has it each day
    ['opened for two days, then as planned', { days: 2 }, [true, true, true], 1],
  ])('an event by hand: %s', (_, wish, open, type) => {
    const { world } = here;
    setEvent(world, type, wish);
    const seen = open.map(() => {
      const isOpen = !!periodOf(world, type);
      wait(DAY);
      return isOpen;
    });
    expect(seen).toEqual(open);
  });

  it('what was cut short comes back with the next period', () => {
    const { world } = here;
    const { endTime } = periodOf(world, 1)!;
    setEvent(world, 1, { left: 5 });
    expect(periodOf(world, 1)!.endTime).toBe(world.seconds() + 5);
    wait(6);
    // If the planned end was less than six seconds away, the next period may have begun already,
    // so nothing can be said then.
    if (world.seconds() < endTime) expect(periodOf(world, 1)).toBeUndefined();
    // Lands on the planned end, where the next period has to begin.
    wait(endTime - world.seconds());
    expect(periodOf(world, 1)!.beginTime).toBe(endTime);
  });

  it('who has its turn among several is closed by hand also after it was opened so', () => {
    const { world } = here;
    const draw = () => openEvents(world).find(({ type }) => type >= 10 && type <= 13)?.type;
    const turn = draw()!;
    setEvent(world, turn, { days: 3 });
    expect(draw()).toBe(turn);
    setEvent(world, turn, { days: 0 });
    expect(draw()).toBeUndefined();
  });
});

it('notes belong to one period, and those of a day to that day', () => {
  const { world, me } = here;
  setEvent(world, 51, { days: 3 });
  const noted = () => {
    const event = periodOf(world, 51)!;
    return [notesOf(me, event), notesOf(me, dayOf(world, event), () => ({ free: 1 }))] as const;
  };
  for (const notes of noted()) notes.taken.push(7);
  wait(DAY);
  expect(noted().map(({ taken }) => taken)).toEqual([[7], []]);
  expect(noted()[1].free).toBe(1);
  // Opening the event again starts another round, so even the notes of the whole period are empty.
  setEvent(world, 51, { days: 3 });
  expect(noted().map(({ taken }) => taken)).toEqual([[], []]);
});

it('one payment and one purchase stand in the ledger once, with their kind, command and day', () => {
  const { world } = here;
  const me = visit(world, 'late');
  const event = { beginTime: world.seconds() };
  me.ask('recharge', { id: 1002 });
  me.ask('recharge', { id: 1002 });
  me.ask('recharge', { id: 1008 });
  me.ask('shop_Buy', { id: 20_016, num: 1 });
  const price = spentIn(me.me(), event);
  expect(price).toBeGreaterThan(0);
  // The commands in the list are left out of the sum, so nothing remains of a purchase made by
  // shop_Buy.
  expect(spentIn(me.me(), event, ['shop_Buy'])).toBe(0);
  // Three payments of 30 make 90, but the singles hold just the two of id 1002, as a price with
  // its count.
  expect([paidIn(me.me(), event), [...singlesIn(me.me(), event)]]).toEqual([90, [[30, 2]]]);
  wait(2 * DAY);
  me.ask('recruitSend', { type: 1, num: 1 });
  visit(world, 'late');
  expect([paidIn(me.me(), todayOf(me.me())), paidIn(me.me(), event)]).toEqual([0, 90]);
  // Two days went by, but only those with a visit count, the first and the last.
  expect([spentIn(me.me(), event), daysThere(me.me(), event)]).toEqual([price, 2]);
  expect(doneIn(me.me(), event, 1)).toBe(1);
  // A price that cannot be paid throws and must leave no trace in the ledger.
  expect(() => world.edit(me.me().userId, one => payOne(one, 10_002, 1e12))).toThrow();
  expect(spentIn(me.me(), event)).toBe(price);
});
