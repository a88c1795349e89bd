/*
 * Checks the places a throw passes, and where it ends.
 */
import { expect, test } from 'vitest';
import { walk } from './tower';

test.each([
  ['along a floor', [3, 0], 3, [3, 3], [1, 2, 3]],
  ['past the top, which takes no pip, and through the door', [3, 20], 1, [4, 0], [21, 0]],
  ['over a whole threshold', [3, 18], 6, [4, 3], [19, 20, 21, 0, 1, 2, 3]],
  ['round the last floor', [70, 19], 3, [70, 1], [20, 21, 0, 1]],
  ['not at all', [1, 5], 0, undefined, []],
] as const)('a throw leads %s', (_, [floor, index], pips, end, way) => {
  const steps = walk({ floor, index }, pips);
  expect(steps.map(step => step.index)).toEqual(way);
  expect(steps.at(-1)).toEqual(end && { floor: end[0], index: end[1] });
});
