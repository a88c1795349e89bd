/*
 * Runs `loadData` and `loadConfigZip` on small ZIP archives built in memory, with
 * `files.fetchText` replaced. `Owner` takes the scene's part and runs the unpacking steps on
 * demand, while `HandClock` moves the retry pauses and the config ticks. A test therefore starts a
 * load, awaits `settle` so that the promises get through, and then calls `run` or `advance`.
 * Tables and settings live in shared modules, so both are emptied before each test.
 */
import { strToU8, zipSync } from 'fflate';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { trouble } from '~/boot/packages';
import { HandClock, useClock } from '~/engine/clock';
import modelData from '../modelData';
import { engineSettings, files, loadConfigZip, loadData } from './archive';

const pack = (entries: Record<string, string>): string => {
  const zip = zipSync(
    Object.fromEntries(Object.entries(entries).map(([name, text]) => [name, strToU8(text)])),
  );
  // `Archive` takes base64 text, not bytes.
  return Buffer.from(zip).toString('base64');
};
const tables = (count: number) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`T${i}`, `{"1":{"id":${i}}}`]));

/** A scene that counts its steps. */
class Owner {
  /**
   * `loadData` gives up its retries once this is false.
   */
  isValid = true;
  steps = 0;
  private waiting: { fn: () => void; left: number }[] = [];
  schedule(fn: () => void, _interval: number, repeat: number) {
    // `repeat` counts the runs after the first, so `loadData` passes steps - 1 and gets exactly
    // that many steps.
    this.waiting.push({ fn, left: repeat + 1 });
  }
  unschedule(fn: () => void) {
    this.waiting = this.waiting.filter(one => one.fn !== fn);
  }
  run() {
    // The first entry is read anew each round because a step may unschedule itself, which replaces
    // the array. It is counted down and dropped before its call, so one that never unschedules
    // still ends.
    for (let one = this.waiting[0]; one; one = this.waiting[0]) {
      this.steps++;
      if (--one.left === 0) this.waiting.shift();
      one.fn();
    }
  }
}

/**
 * A real timer fires only after the waiting promise callbacks, so fetching and opening are over by
 * then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
/**
 * Kept for `afterEach`: the tests assign to `files.fetchText` directly, which restoring mocks
 * doesn't undo.
 */
const { fetchText } = files;
let clock: HandClock;

beforeEach(() => {
  clock = new HandClock();
  useClock(clock);
  modelData.data = undefined;
  engineSettings.record = undefined;
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  useClock();
  files.fetchText = fetchText;
  trouble.tell = undefined;
  modelData.data = undefined;
  vi.restoreAllMocks();
});

describe('loadData', () => {
  // Four tables go into a step: 227 / 4 is 56.75, hence 57 steps. An empty archive still needs
  // one, since `done` is called from within a step.
  it.each([
    [0, 1],
    [4, 1],
    [5, 2],
    [227, 57],
  ])('unpacks %i tables in %i steps', async (count, steps) => {
    files.fetchText = async () => pack(tables(count));
    const owner = new Owner();
    const done = vi.fn();
    loadData('data.pack', owner, done);
    await settle();
    owner.run();
    expect(owner.steps).toBe(steps);
    expect(done).toHaveBeenCalledTimes(1);
    expect(done.mock.calls[0][0]).toBe(0);
    expect(Object.keys(done.mock.calls[0][1])).toHaveLength(count);
  });

  it('gives rows the number of their key where they have none, and leaves alone what is no row', async () => {
    // Key 7 has no id and gets 7, key 8 keeps its 3; `keys` is no number and "text" no object, so
    // neither is touched.
    const table = '{"7":{"value":"x"},"8":{"id":3},"keys":["7","8"],"9":"text"}';
    files.fetchText = async () => pack({ Configs: table, Other: 'null' });
    const owner = new Owner();
    const done = vi.fn();
    loadData('data.pack', owner, done);
    await settle();
    owner.run();
    const Configs = { 7: { id: 7, value: 'x' }, 8: { id: 3 }, keys: ['7', '8'], 9: 'text' };
    expect(done).toHaveBeenCalledWith(0, { Configs, Other: null });
  });

  it('answers at once when the tables are there', () => {
    files.fetchText = vi.fn();
    modelData.addData('{"Items":{}}');
    const done = vi.fn();
    // No `settle` or `run` here: `done` is called before `loadData` returns.
    loadData('data.pack', new Owner(), done);
    expect(done).toHaveBeenCalledWith(0, modelData.data);
    expect(files.fetchText).not.toHaveBeenCalled();
  });

  it('tries again, later each time, after failed loads and damaged archives', async () => {
    const whole = pack(tables(3));
    // Each load fails at a later stage: fetching, decoding base64, reading the cut archive, and
    // parsing JSON. The last of these fails inside a step, not while opening.
    const loads = [
      async () => Promise.reject(new Error('gone')),
      async () => '<html>',
      async () => whole.slice(0, 40),
      async () => pack({ T: '{"1":' }),
      async () => whole,
    ];
    files.fetchText = vi.fn(() => loads.shift()!());
    trouble.tell = vi.fn();
    const owner = new Owner();
    const done = vi.fn();
    loadData('data.pack', owner, done);
    // The pause is 1000 * 2 ** tries milliseconds, so four failures wait 1, 2, 4 and 8 seconds
    // before the fifth load succeeds.
    for (const seconds of [1, 2, 4, 8]) {
      await settle();
      // Only the fourth archive opens and has a step to run; for the first three this does
      // nothing.
      owner.run();
      expect(trouble.tell).toHaveBeenLastCalledWith('data.pack', seconds);
      clock.advance(seconds * 1000);
    }
    await settle();
    owner.run();
    expect(done).toHaveBeenCalledTimes(1);
    expect(done.mock.calls[0][1]).toHaveProperty('T2');
  });

  it('ignores entries whose names every object has', async () => {
    // The packer itself drops the name, so it is written over another of the same length
    const zip = atob(pack({ __pr0t0__: '{"bad":1}', Items: '{}' })).replaceAll('__pr0t0__', '__proto__');
    files.fetchText = async () => btoa(zip);
    const owner = new Owner();
    const done = vi.fn();
    loadData('data.pack', owner, done);
    await settle();
    owner.run();
    expect(done).toHaveBeenCalledTimes(1);
    // Had the entry been assigned under its name, it would have become the prototype of the
    // tables, and `bad` would be readable through it.
    expect(done.mock.calls[0][1].bad).toBeUndefined();
  });
});

describe('loadConfigZip', () => {
  it('goes on at once and merges an entry a tick', async () => {
    files.fetchText = async () => pack({ a: '{"x":1,"y":1}', b: '{"y":2,"__proto__":{"bad":1}}' });
    const done = vi.fn();
    loadConfigZip(done);
    await settle();
    expect(done).toHaveBeenCalledTimes(1);
    // `done` doesn't wait for the merge, whose first entry comes with the first tick of 20 ms.
    expect(engineSettings.record).toBeUndefined();
    clock.advance(20);
    expect(engineSettings.record).toEqual({ x: 1, y: 1 });
    clock.advance(20);
    // `b` overwrites `y` and leaves `x` as `a` set it; its `__proto__` key is skipped.
    expect(engineSettings.record).toEqual({ x: 1, y: 2 });
  });

  it('goes on without the archive, too', async () => {
    files.fetchText = async () => Promise.reject(new Error('gone'));
    const done = vi.fn();
    loadConfigZip(done);
    await settle();
    expect(done).toHaveBeenCalledTimes(1);
    expect(engineSettings.record).toBeUndefined();
  });
});
