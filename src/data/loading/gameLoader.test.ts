/*
 * Checks how the loader counts references and when it lets asset keys go. Fake assets queue each
 * load in `waiting` until `arrive` answers it, and note let-go keys in `released`, so a test
 * decides the order of events. The loader is one shared object, so its tables are emptied after
 * each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Asset, addPrefabs, type Loaded, Node, type Prefab, useAssets } from '~/engine';
import loader from './gameLoader';

/** Loads that answer when the test says so. */
let waiting: { path: string; done: Loaded }[] = [];
let released: string[] = [];
const needs: Record<string, string[]> = { a: ['a', 'shared'], b: ['b', 'shared'], c: ['c'] };

beforeEach(() => {
  waiting = [];
  released = [];
  useAssets({
    load: (path, _kind, done) => void waiting.push({ path, done }),
    keys: ({ path }) => needs[path]!,
    release: key => void released.push(key),
  });
});
// `loadingNum` is not reset here, so a test must answer all its loads; one left open would hold
// back releases in later tests.
afterEach(() => {
  useAssets();
  loader.resPool.clear();
  loader.uuidTable.clear();
});

/**
 * Answers the oldest load waiting under the path, which must exist.
 */
const arrive = (path: string, error?: Error) => {
  const at = waiting.findIndex(w => w.path === path);
  const [{ done }] = waiting.splice(at, 1) as [(typeof waiting)[0]];
  const content = { instantiate: () => new Node(path) };
  done(error, error ? undefined : ({ kind: 'prefab', path, content } as Asset));
};
/**
 * `node` stays undefined until the load is answered and becomes null when it fails.
 */
const load = (path: string) => {
  const got: { node?: Node | null } = {};
  loader.loadRes(path, 'prefab', (_, node) => (got.node = node));
  return got;
};

test('each user holds one reference; what is shared goes with the last resource that needs it', () => {
  const first = load('a');
  // Nothing is pooled yet, so this starts a second load; its arrival finds the record and only
  // adds a reference.
  const second = load('a');
  arrive('a');
  arrive('a');
  load('b');
  arrive('b');
  const third = load('a');
  expect(loader.resPool.get('a')!.ref).toBe(3);
  for (const { node } of [first, second, third]) loader.setAutoRelease(node!, 'a');
  first.node!.destroy();
  second.node!.destroy();
  expect(released).toEqual([]);
  third.node!.destroy();
  // `shared` had two holders, and the record of `b` still counts as one.
  expect(released).toEqual(['a']);
  loader.releaseInstance('b');
  expect(released).toEqual(['a', 'b', 'shared']);
});

test('nothing is let go while something loads, even twice under one path', () => {
  load('a');
  arrive('a');
  load('c');
  loader.releaseInstance('a');
  // The first record has left the pool, so this loads anew and a second record holds the same
  // keys. Both wait for `c`; the counts then fall from 2 to 0 and each key goes once.
  load('a');
  arrive('a');
  loader.releaseInstance('a');
  expect(released).toEqual([]);
  arrive('c');
  expect(released).toEqual(['a', 'shared']);
  expect(loader.uuidTable.has('a')).toBe(false);
});

test('failures reach the caller; a caller that fails breaks nothing', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const got = load('a');
  arrive('a', new Error('gone'));
  expect([got.node, loader.resPool.size, loader.loadingNum]).toEqual([null, 0, 0]);
  // The failure comes first because it records nothing; after a success `c` would be pooled and
  // its callback would throw straight out of `loadRes`.
  for (const failure of [new Error('gone'), undefined]) {
    loader.loadRes('c', 'prefab', () => {
      throw new Error('x');
    });
    arrive('c', failure);
  }
  expect([error.mock.calls.length, loader.loadingNum]).toEqual([2, 0]);
  error.mockRestore();
});

test('a recorded path answers at once and starts without users', () => {
  loader.recordRes(
    'c',
    { kind: 'prefab', path: 'c', content: { instantiate: () => new Node('c') } },
    'prefab',
  );
  expect(loader.resPool.get('c')!.ref).toBe(0);
  expect(load('c').node!.name).toBe('c');
  expect(loader.getInstanceArrary('c', 2)).toHaveLength(2);
  // One load and two instances make 3.
  expect([loader.resPool.get('c')!.ref, loader.getInstance('none')]).toEqual([3, null]);
});

test('built-in prefabs arrive with the next step', async () => {
  // Without the fakes, `director.step` delivers the load instead of `arrive`.
  useAssets();
  const { director } = await import('~/engine');
  addPrefabs({ 'test/x': { instantiate: () => new Node('x') } as unknown as Prefab });
  const got = load('test/x');
  expect(got.node).toBeUndefined();
  director.step();
  expect(got.node!.name).toBe('x');
});
