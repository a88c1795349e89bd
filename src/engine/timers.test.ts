/*
 * Drives Timers by hand in steps of 1/60 s and compares the numbers of the steps in which
 * callbacks ran, so 0.1 s reads as six steps. The second half does the same for the wall clock,
 * with a clock that moves only when told, and checks the seeded random numbers. Clock and random
 * source are shared by the whole module, so each test that replaces one puts it back.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { HandClock, useClock, wallClock } from './clock';
import { random, seeded, useRandom } from './random';
import { Timers } from './timers';

let timers: Timers;
let calls: number[];
let now: number;
const owner = {};
const note = () => calls.push(now);

/** Steps of 1/60 s; `note` writes down in which of them it was called. */
function run(steps: number, seconds = 1 / 60) {
  for (let i = 0; i < steps; i++) {
    now++;
    timers.step(seconds);
  }
}

beforeEach(() => {
  timers = new Timers();
  calls = [];
  now = 0;
});

describe('timers of components', () => {
  // An interval of 1/180 s fits three times into a step, so five calls fall as three and two. The
  // own first delay of 0.05 s is three steps, and the interval of six counts from there.
  it.each<[string, () => void, number[]]>([
    ['every step', () => timers.schedule(owner, note, 0, 2), [1, 2, 3]],
    ['once after a delay', () => timers.scheduleOnce(owner, note, 0.1), [6]],
    ['in the next step', () => timers.nextStep(owner, note), [1]],
    ['every interval, for ever', () => timers.schedule(owner, note, 0.1), [6, 12, 18, 24, 30]],
    ['with an own first delay', () => timers.schedule(owner, note, 0.1, 2, 0.05), [3, 9, 15]],
    ['several times in one step', () => timers.schedule(owner, note, 1 / 180, 4), [1, 1, 1, 2, 2]],
  ])('calls %s', (_, start, expected) => {
    start();
    run(30);
    expect(calls).toEqual(expected);
  });

  // Holds because each call adds the interval to what is left of the wait instead of starting from
  // zero, so rounding never costs a step.
  it('keeps the beat over an hour', () => {
    timers.schedule(owner, note, 1);
    run(3600 * 60);
    expect(calls.length).toBe(3600);
    expect(calls.at(-1)).toBe(3600 * 60);
  });

  it('takes a new interval for a function already waiting, without putting it off', () => {
    timers.schedule(owner, note, 0.1);
    run(3);
    // Three steps are left of the old wait and stay, as the smaller value wins: the call comes in
    // step 6, and the new twelve steps count from there.
    timers.schedule(owner, note, 0.2);
    run(27);
    expect(calls).toEqual([6, 18, 30]);
  });

  // A last call marks its timer as ended before the function runs, so scheduling the same function
  // inside it makes a new timer rather than reviving the old one.
  it('can be cancelled, switched off and started anew inside a callback', () => {
    const once = () => {
      note();
      if (calls.length < 3) timers.scheduleOnce(owner, once, 0);
    };
    timers.scheduleOnce(owner, once, 0);
    run(5);
    expect(calls).toEqual([1, 2, 3]);

    calls = [];
    const cancel = () => {
      note();
      timers.unschedule(owner, cancel);
    };
    // One step would catch up on many calls of this interval; cancelling inside the first must end
    // that loop at once.
    timers.schedule(owner, cancel, 0.001);
    run(5);
    expect(calls).toEqual([6]);

    calls = [];
    const rest = () => {
      note();
      timers.suspend(owner);
    };
    timers.schedule(owner, rest, 0.01);
    run(5);
    expect(calls).toEqual([11]);
  });

  // Only steps with the owner awake count: three before the second pause and three after it make
  // the 0.1 s, in step 26.
  it('stands still while its owner is off, and ends with it', () => {
    timers.suspend(owner);
    timers.schedule(owner, note, 0.1);
    run(10);
    timers.wake(owner);
    run(3);
    timers.suspend(owner);
    run(10);
    timers.wake(owner);
    run(3);
    expect(calls).toEqual([26]);
    timers.unscheduleAll(owner);
    run(60);
    expect(calls).toEqual([26]);
  });
});

describe('wall clock and chance', () => {
  it('runs what is due in the order of time, also what is added meanwhile', () => {
    const clock = new HandClock(1000);
    useClock(clock);
    const log: string[] = [];
    const say = (word: string) => () => log.push(`${word} ${wallClock.now()}`);
    wallClock.after(30, say('late'));
    wallClock.after(10, () => wallClock.after(5, say('added')));
    // `after` returns its own cancel function, called here at once, so this word must never appear
    // in the log.
    wallClock.after(20, say('cancelled'))();
    const stop = wallClock.every(20, say('beat'));
    clock.advance(40);
    stop();
    clock.advance(100);
    useClock();
    expect(log).toEqual(['added 1015', 'beat 1020', 'late 1030', 'beat 1040']);
    expect(Math.abs(wallClock.now() - Date.now())).toBeLessThan(1000);
  });

  it('repeats its numbers for a seed, spread over the whole range', () => {
    const [a, b] = [seeded(7), seeded(7)];
    const row = Array.from({ length: 1000 }, a);
    expect(row).toEqual(Array.from({ length: 1000 }, b));
    expect(row.every(value => value >= 0 && value < 1)).toBe(true);
    // With one decimal asked for, the mean may be off by less than 0.05.
    expect(row.reduce((sum, value) => sum + value) / 1000).toBeCloseTo(0.5, 1);
    useRandom(() => 0.25);
    expect(random()).toBe(0.25);
    useRandom();
  });
});
