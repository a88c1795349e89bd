/*
 * Checks how ModuleTable runs its modules and how packages are fetched, on a clock that is moved
 * by hand, so pauses take no real time. The clock, the fetchers and config are shared by all tests
 * here, so a test that changes config has to put it back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HandClock, useClock } from '~/engine/clock';
import config from './config';
import { type ModuleBody, ModuleTable } from './moduleTable';
import { addPackage, getModule, loadPackage, trouble } from './packages';

const clock = new HandClock();
useClock(clock);
afterEach(() => vi.restoreAllMocks());

test('a module runs once, when it is first asked for, and targets run depth first', () => {
  const ran: string[] = [];
  const body =
    (name: string, ...needs: string[]): ModuleBody =>
    (request, made) => {
      for (const need of needs) request(need);
      ran.push(name);
      made.exports = name.toUpperCase();
    };
  const table = new ModuleTable({ a: body('a', 'c'), b: body('b', 'a'), c: body('c') });
  // b asks for a, and a asks for c, so c ends first, then a, then b. The a and c that follow in
  // the list have run already and are passed over.
  table.require(['b', 'a', 'c']);
  expect(ran).toEqual(['c', 'a', 'b']);
  expect(table.request('a')).toBe('A');
});

test('unknown names answer nothing and are told together, once; a failing body stops no other', () => {
  const info = vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const table = new ModuleTable({
    bad: () => {
      throw new Error('x');
    },
    good: (_, m) => {
      m.exports = 1;
    },
  });
  // Every plain object inherits toString, so this name shows that only the table's own keys count
  // as modules.
  expect([table.request('nothing'), table.request('nothing'), table.request('toString')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // As long as the pause in which unknown names are gathered; "nothing" was asked for twice and is
  // named once.
  clock.advance(3000);
  expect(info.mock.calls).toEqual([['not built yet: nothing, toString']]);
  // The error of the first body is caught and logged inside request, so the loop gets to the
  // second.
  table.require(['bad', 'good']);
  expect(table.request('good')).toBe(1);
});

test('the load order runs eight names every 3 ms and one empty turn ends it', () => {
  const names = Array.from({ length: 20 }, (_, i) => `m${i}`);
  // runAll takes names out of the array it is given, hence the copy.
  const table = new ModuleTable(Object.fromEntries(names.map(n => [n, () => {}])), [...names]);
  const done = vi.fn();
  table.runAll(done);
  // Twenty names go as 8, 8 and 4. The list is empty after 9 ms, but done is called only by a turn
  // that finds it empty, at 12 ms.
  const ran = [3, 6, 9].map(() => {
    clock.advance(3);
    return table.required.size;
  });
  expect(ran).toEqual([8, 16, 20]);
  expect(done).not.toHaveBeenCalled();
  clock.advance(3);
  expect(done).toHaveBeenCalledOnce();
});

test('a package that fails is fetched again after growing pauses, or once another needs it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let tries = 0;
  addPackage('late', async () => {
    if (++tries < 4) throw new Error('offline');
    return { modules: new ModuleTable({}) };
  });
  const told: number[] = [];
  trouble.tell = (_, seconds) => told.push(seconds);
  const done = vi.fn();
  // Round one fails and announces 1 second. Round two doesn't wait for it: the new call hurries
  // the second try, which announces 2, and the clock then starts the third. That one announces 4,
  // and after those 4000 ms the fourth try succeeds. Only rounds with pause 0 pass done, so it is
  // called twice.
  for (const pause of [0, 2000, 4000, 0]) {
    loadPackage('late', pause ? undefined : done);
    // A real timer lets the promise handlers run before the clock is moved.
    await new Promise(r => setTimeout(r));
    clock.advance(pause);
  }
  expect(told).toEqual([1, 2, 4]);
  expect([tries, done.mock.calls.length]).toEqual([4, 2]);
});

test('a build in one package runs all modules in turns before the sign-in', async () => {
  const a: ModuleBody = (_, made) => {
    made.exports = 1;
  };
  const modules = new ModuleTable({ a }, ['a']);
  addPackage('module', async () => ({ modules }));
  config.isOnepack = true;
  const done = vi.fn();
  loadPackage('game', done);
  await new Promise(r => setTimeout(r));
  // The package is here, but its modules wait for the clock, and getModule finds nothing until all
  // have run.
  expect([modules.required.size, getModule('a')]).toEqual([0, undefined]);
  // The turn at 3 ms runs a, the one at 6 ms finds the list empty and calls done.
  clock.advance(6);
  config.isOnepack = false;
  expect([done.mock.calls.length, modules.required.size, getModule('a')]).toEqual([1, 1, 1]);
});
