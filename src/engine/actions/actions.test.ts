/*
 * Drives the action manager by hand, step by step, on plain objects instead of real nodes. The
 * tests give a target its actions with `run`, move time on with `step`, and read the target's
 * fields or the words that callbacks wrote to `log`. They cover the values on the way, exact
 * timing over chains, what stopping, pausing and switching off do in the middle of a step, and the
 * easing curves. Manager and log are replaced before each test, and the targets reach both through
 * the shared variables.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { Action } from './action';
import * as easing from './easing';
import {
  ActionManager,
  type ActionTarget,
  bezierTo,
  blink,
  call,
  delay,
  ease,
  easeIn,
  fadeOut,
  fadeTo,
  forever,
  hide,
  jumpBy,
  moveBy,
  moveTo,
  place,
  removeSelf,
  repeat,
  rotateBy,
  rotateTo,
  scaleTo,
  sequence,
  show,
  tintTo,
  together,
} from './index';

const STEP = 1 / 60;
let manager: ActionManager;
let log: string[];

/**
 * Mimics what a node owes the manager: destroying it stops its actions for good, taking it from
 * its parent only suspends them. `over` comes last and so can replace any field.
 */
const node = (over: Partial<ActionTarget> = {}): ActionTarget => ({
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  opacity: 255,
  color: 0xffffff,
  destroy() {
    manager.stopAll(this);
    log.push('destroyed');
  },
  removeFromParent() {
    manager.suspend(this);
  },
  ...over,
});
const say = (word: string) => call(() => log.push(word));

/** Steps until the node has no action left and answers how many it took. */
function steps(target: ActionTarget, limit = 10_000): number {
  let count = 0;
  // The limit ends the loop for an action that never finishes; the answer is then the limit
  // itself.
  while (manager.has(target) && count < limit) {
    manager.step(STEP);
    count++;
  }
  return count;
}

beforeEach(() => {
  manager = new ActionManager();
  log = [];
});

describe('single actions', () => {
  // The last column holds only the fields to check. Some by hand: `moveTo` from 5 to 10 stands at
  // 7.5; the curve's x is 3/8 × 8 + 1/8 × 8 = 4; a colour channel from 0 to 255 gives 127.5,
  // rounded to 0x80; the eased move has covered 0.5² of 16, which is 4. A turn to 720 really makes
  // two rounds instead of taking the short way.
  it.each<[string, Action, Partial<ActionTarget>, Partial<ActionTarget>]>([
    ['moveTo', moveTo(1, 10, -20), { x: 5, y: 5 }, { x: 7.5, y: -7.5 }],
    ['moveBy', moveBy(1, 10, -20), { x: 5, y: 5 }, { x: 10, y: -5 }],
    ['jumpBy', jumpBy(1, 10, 0, 40), {}, { x: 5, y: 40 }],
    ['bezierTo', bezierTo(1, { x: 0, y: 8 }, { x: 8, y: 8 }, { x: 8, y: 0 }), {}, { x: 4, y: 6 }],
    ['scaleTo', scaleTo(1, -1, 3), {}, { scaleX: 0, scaleY: 2 }],
    ['rotateTo over rounds', rotateTo(1, 720), { rotation: 0 }, { rotation: 360 }],
    ['rotateBy', rotateBy(1, -90), { rotation: 10 }, { rotation: -35 }],
    ['fadeTo', fadeTo(1, 55), { opacity: 255 }, { opacity: 155 }],
    ['tintTo', tintTo(1, 0x00ff80), { color: 0xff0080 }, { color: 0x808080 }],
    ['eased', ease(moveTo(1, 16, 0), easeIn(2)), {}, { x: 4 }],
  ])('%s stands half way after half its time', (_, action, before, half) => {
    const target = node(before);
    manager.run(target, action);
    manager.step(0.5);
    expect(target).toMatchObject(half);
    expect(manager.has(target)).toBe(true);
    manager.step(0.5);
    expect(manager.has(target)).toBe(false);
  });

  it('blinks, hides and shows without losing the opacity', () => {
    const target = node({ opacity: 200 });
    manager.run(target, blink(1, 2));
    // The steps end at 0.1, 0.35, 0.6, 0.85 and 1. With two blinks the node is hidden in the first
    // half of each, from 0 to 0.25 and from 0.5 to 0.75. At the end the opacity noted at the start
    // comes back.
    const seen = [0.1, 0.25, 0.25, 0.25, 0.15].map(seconds => {
      manager.step(seconds);
      return target.opacity;
    });
    expect(seen).toEqual([0, 200, 0, 200, 200]);
    manager.run(target, sequence(hide(), delay(1), show()));
    manager.step(0.5);
    expect(target.opacity).toBe(0);
    manager.step(0.5);
    expect(target.opacity).toBe(200);
  });

  it('lets moves add up, and one description run on many nodes', () => {
    const [a, b] = [node(), node({ x: 100 })];
    // `moveTo` ends at 30 from any start, so the node from 100 lands there too. The jumps come
    // back to their own start and must leave the 12 of `moveBy` untouched, though both change y at
    // once.
    const fly = together(moveTo(0.5, 30, 0), moveBy(0.5, 0, 12), jumpBy(0.25, 0, 0, 9, 3));
    for (const target of [a, b]) manager.run(target, fly);
    // One step moves all nodes of the manager, so `b` is done along with `a`.
    steps(a);
    for (const target of [a, b]) {
      expect(target.x).toBeCloseTo(30);
      expect(target.y).toBeCloseTo(12);
    }
  });
});

describe('order and time', () => {
  it('ends an action without duration at once and still calls back', () => {
    const target = node();
    manager.run(target, sequence(moveTo(0, 3, 4), fadeOut(0), place(5, 6), say('done')));
    // `run` alone does nothing yet; even an action without duration waits for the next step.
    expect(log).toEqual([]);
    manager.step(STEP);
    expect([target.x, target.y, target.opacity, log]).toEqual([5, 6, 0, ['done']]);
    expect(manager.has(target)).toBe(false);
  });

  // Time left over from one part has to pass to the next. 100 waits of 0.11 are 11 seconds, or 660
  // steps; if each wait began on a fresh step it would take 7 steps instead of 6.6, and the chain
  // 700.
  it.each([
    ['a plain second', delay(1), 60],
    ['100 short waits', sequence(...Array.from({ length: 100 }, () => delay(0.11))), 660],
    ['repeated rounds', repeat(50, sequence(moveBy(0.03, 1, 0), delay(0.07))), 300],
    ['the longest of several', sequence(together(delay(0.25), delay(0.1)), delay(0.75)), 60],
  ])('keeps exact time over %s', (_, action, expected) => {
    const target = node();
    manager.run(target, action);
    expect(steps(target)).toBe(expected);
  });

  it('begins actions started inside a step with the next one', () => {
    const [a, b] = [node(), node()];
    manager.run(
      a,
      call(() => {
        manager.run(a, say('same node'));
        manager.run(b, say('other node'));
      }),
    );
    manager.step(STEP);
    expect(log).toEqual([]);
    manager.step(STEP);
    expect(log).toEqual(['same node', 'other node']);
  });

  // Such a round hands back all its time, so an endless action that kept spending the rest would
  // never leave the step.
  it('runs an endless round without duration once a step', () => {
    manager.run(node(), forever(say('tick')));
    for (let i = 0; i < 3; i++) manager.step(STEP);
    expect(log).toEqual(['tick', 'tick', 'tick']);
  });
});

describe('stopping and resting', () => {
  it.each<[string, (target: ActionTarget) => void]>([
    ['stopped', target => manager.stopAll(target)],
    ['destroyed', target => target.destroy()],
    ['switched off', target => manager.suspend(target)],
    ['paused', target => manager.pause(target)],
  ])('does nothing more in the step in which a callback has it %s', (_, act) => {
    const target = node();
    // The callback comes first, so three things must still be held back: the next link of its
    // chain, the move beside it, and the separate `place` action.
    manager.run(target, together(sequence(call(act), say('next')), moveTo(0, 9, 9)));
    manager.run(target, place(7, 7));
    manager.step(1);
    // A second step proves that nothing was merely put off.
    manager.step(1);
    // The log may hold "destroyed", so only the missing word is checked.
    expect(log).not.toContain('next');
    expect(target.x).toBe(0);
  });

  it('goes on where it stood once it is neither off nor paused', () => {
    const target = node();
    manager.run(target, moveTo(1, 10, 0));
    manager.step(0.5);
    // Pausing and suspending are separate locks: after `wake` the node still rests at 5, and only
    // `resume` lets it cover the second half.
    manager.pause(target);
    manager.suspend(target);
    manager.step(1);
    manager.wake(target);
    manager.step(1);
    expect(target.x).toBe(5);
    manager.resume(target);
    manager.step(0.5);
    expect(target.x).toBe(10);
  });

  it('lets actions wait that a switched-off node is given', () => {
    const target = node();
    manager.suspend(target);
    manager.run(target, say('seen'));
    manager.step(1);
    expect(log).toEqual([]);
    manager.wake(target);
    manager.step(1);
    expect(log).toEqual(['seen']);
  });

  it('stops one of several and removes the node itself', () => {
    const target = node();
    // `run` answers a handle that `stop` takes, which ends this one action and leaves the chain
    // beside it running.
    const move = manager.run(target, moveBy(1, 10, 0));
    manager.run(target, sequence(delay(1), removeSelf(), say('never')));
    manager.stop(move);
    manager.step(1);
    expect([target.x, log]).toEqual([0, ['destroyed']]);
  });

  it('keeps moving the others, and the rest of the chain, when a callback fails', () => {
    const target = node();
    const fail = call(() => {
      throw new Error('callback');
    });
    // The error leaves `step` only after the other action has had its turn, hence "beside" first.
    // The failed callback counts as done, so the next step goes on with "after" and does not throw
    // again.
    manager.run(target, sequence(fail, say('after')));
    manager.run(target, say('beside'));
    expect(() => manager.step(STEP)).toThrow('callback');
    manager.step(STEP);
    expect(log).toEqual(['beside', 'after']);
  });
});

describe('easings', () => {
  // Takes out `ease` and the functions that first need a rate or period. The rest are finished
  // curves, so a new plain one is tested by itself, while a new function with a setting must be
  // named here and given a value below.
  const { ease: _, easeIn, easeOut, easeInOut, elasticIn, elasticOut, elasticInOut, ...plain } = easing;
  const all: Record<string, easing.Easing> = {
    ...plain,
    'easeIn(3)': easeIn(3),
    'easeOut(0.4)': easeOut(0.4),
    'easeInOut(2)': easeInOut(2),
    'elasticIn(2)': elasticIn(2),
    'elasticOut()': elasticOut(),
    'elasticInOut()': elasticInOut(),
  };

  it.each(Object.entries(all))('%s leads from 0 to 1', (_, bend) => {
    expect(bend(0)).toBeCloseTo(0, 2);
    expect(bend(1)).toBeCloseTo(1, 2);
  });

  // Points that can be worked out by hand. `easeOut(0.4)` is the power 1 / 0.4 = 2.5.
  // `easeInOut(2)` at 0.75 mirrors the first half: 1 - 0.5² / 2 = 0.875. `elasticOut()` at 0.15 is
  // half a swing of 0.3 from its start, where the cosine is -1, so it overshoots 1 by 2 ** -1.5.
  // `bounceOut` at 2 / 2.75 touches the ground between two bounces.
  it.each<[string, number, number]>([
    ['sineOut', 0.5, Math.SQRT1_2],
    ['quadInOut', 0.25, 0.125],
    ['quintOut', 0.5, 1 - 1 / 32],
    ['expoIn', 0.9, 0.5],
    ['backIn', 0.5, -0.0876975],
    ['bounceOut', 2 / 2.75, 1],
    ['easeOut(0.4)', 0.5, 0.5 ** 2.5],
    ['easeInOut(2)', 0.75, 0.875],
    ['elasticOut()', 0.15, 1 + 2 ** -1.5],
    ['elasticIn(2)', 0.5, 0],
  ])('%s at %f', (name, part, value) => {
    expect(all[name]!(part)).toBeCloseTo(value, 6);
  });
});
