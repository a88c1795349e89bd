/*
 * Opens panels and closes them again to see what they leave behind. One test counts through weak
 * references how many closed nodes outlive a garbage collection; the other closes panels while
 * answers are under way and watches `console.error`.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test, vi } from 'vitest';
import { director, type Node } from '~/engine';
import { enter, named, plainPanels } from '~/testing';
import { populate } from '../../world/accounts/others';
import gameContext from './gameContext';
import { type Opener, openers } from './openers';
import uicreator from './uicreator';

// V8 runs already, so the present context gets no `gc` from this flag; a context made afterwards
// has it.
setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');
/** The longest that a closed panel still waits for something by itself. */
const REST_MS = 600;

test('closed panels are let go, also by the stores that told them of changes', async () => {
  await enter('max');
  // Many lack what they are opened for, and say so
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const shows = uicreator as unknown as Record<string, () => void>;
  const panels = Object.entries<Opener>(openers).filter(([, { place }]) => place.startsWith('stack'));
  // Weak references by prefab path: strong ones would themselves keep the panels alive.
  const made = new Map<string, Set<WeakRef<Node>>>();
  const openAll = () => {
    for (const [show, { path }] of panels) {
      try {
        shows[show]!();
      } catch {}
      director.run(0.1);
      const panel = named(path, director.canvas);
      if (panel) made.set(path, (made.get(path) ?? new Set()).add(new WeakRef(panel)));
      gameContext.mainCity!.removeAllModule!();
      director.run(0.1);
    }
  };
  // Three rounds make up to three nodes for a path, so a leak stands out from the single node that
  // may stay.
  for (let round = 0; round < 3; round++) {
    openAll();
    await wait(REST_MS);
  }
  // The spy keeps the arguments of its calls, and a panel among them would count as not let go.
  complaints.mockClear();
  collectGarbage();

  expect(made.size).toBeGreaterThan(300);
  // The last one may be kept for the next opening
  const heaped = [...made].filter(([, refs]) => {
    const left = new Set([...refs].map(ref => ref.deref()).filter(Boolean));
    return left.size > 1;
  });
  expect(heaped.map(([path]) => path)).toEqual([]);
});

test('panels that are closed while an answer is on its way are left alone by it', async () => {
  const game = await enter('max', populate);
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const wrong: unknown[] = [];
  for (const { name, show } of plainPanels) {
    // Some ask again once they have the first answers
    for (const answers of [0, 1, 2]) {
      game.late(0.8);
      show();
      // With 1 this is 0.9 s: the first answer came at 0.8 s, and what was asked for then is still
      // on its way when the panel closes.
      director.run(0.1 + 0.8 * answers);
      complaints.mockClear();
      gameContext.mainCity!.removeAllModule!();
      director.run(1);
      if (complaints.mock.calls.length) wrong.push([name, complaints.mock.calls[0]]);
      game.late(0);
      director.run(1);
    }
  }
  expect(wrong).toEqual([]);
});
