/*
 * Checks the shared helpers for reading item texts, marking a tab and spinning wheels. The turning
 * tests put a node on the canvas, run the director past the animation's steps and read the
 * rotation, then destroy the node.
 */
import { expect, it, vi } from 'vitest';
import { director, Node } from '~/engine';
import commonUtil from './commonUtil';

// Two parts mean id and number with type 2 assumed; three or more start with the type. An empty
// fourth part gives no param, whereas '0' gives 0.
it.each([
  ['10002_500', { type: 2, itemId: 10002, num: 500 }],
  ['4_1001_1', { type: 4, itemId: 1001, num: 1 }],
  ['2_10002_5_0', { type: 2, itemId: 10002, num: 5, param: 0 }],
  ['2_10002_5_', { type: 2, itemId: 10002, num: 5 }],
  ['5', { type: 2, itemId: 0, num: 0 }],
])('reads the item %s', (text, item) => {
  expect(commonUtil.convertStr2Item(text)).toEqual(item);
});

it('marks one tab and locks it', () => {
  const toggleItems = [1, 2, 3].map(() => ({ isChecked: true, interactable: false }));
  commonUtil.resetToggleState(3, { toggleItems }, 2);
  expect(toggleItems.map(toggle => [toggle.isChecked, toggle.interactable])).toEqual([
    [false, true],
    [true, false],
    [false, true],
  ]);
});

it('turns a pointer to its angle and back, telling when it sets off home', () => {
  const pointer = director.canvas.addChild(new Node('pointer'));
  const done = vi.fn();
  commonUtil.turntableAction(pointer, 90, done);
  // By now the pointer has made 7 full turns and 90 degrees, 2610 in all; going home takes it back
  // to 2520.
  director.run(4.2);
  expect(pointer.rotation).toBeCloseTo(7 * 360 + 90);
  expect(done).not.toHaveBeenCalled();
  director.run(0.7);
  expect(done).toHaveBeenCalledTimes(1);
  expect(pointer.rotation).toBeCloseTo(7 * 360);
  pointer.destroy();
});

it.each([
  [0, 90],
  [-30, 90],
  [400, 90],
  [90, 0],
])('leaves a wheel that stood at %i resting at %i', (from, angle) => {
  const wheel = director.canvas.addChild(new Node('wheel'));
  wheel.rotation = from;
  commonUtil.turntableAction2(wheel, angle, undefined, false);
  director.run(4.1);
  // Brings the rotation into 0 to 360 even when it is negative. The extra 0.001 keeps a rest just
  // below a full turn from reading as nearly 360 where 0 is expected.
  expect(((wheel.rotation % 360) + 360.001) % 360).toBeCloseTo(angle, 1);
  wheel.destroy();
});
