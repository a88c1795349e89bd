/*
 * Puts each ranking text through both readers: whether a rank falls inside, and how players see
 * it.
 */
import { expect, test } from 'vitest';
import { bracketText, holds } from './brackets';

// Both ends belong to a bracket: `4:10` holds 10 but not 11.
test.each([
  ['1', 1, true, '1'],
  ['1', 2, false, '1'],
  ['3:3', 3, true, '3'],
  ['4:10', 4, true, '4-10'],
  ['4:10', 10, true, '4-10'],
  ['4:10', 11, false, '4-10'],
  ['501:-', 9999, true, '501+'],
  ['501:-', 500, false, '501+'],
  ['1', 0, false, '1'],
])('places %s and the rank %i', (ranking, rank, isHeld, text) => {
  expect([holds(ranking, rank), bracketText(ranking)]).toEqual([isHeld, text]);
});
