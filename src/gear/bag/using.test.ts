/*
 * Checks how many of a stack one press takes, for single things, daily ones and sets.
 */
import { expect, it } from 'vitest';
import type { ItemRow } from '~/data/rows';
import { amountOf } from './using';

// With sets of 7, a stack of 400 holds 57 but the cap is 50, so 350 go; 20 holds two, so 14.
it.each<[string, Partial<ItemRow>, num: number, all: boolean, used: number]>([
  ['one of a stack', { useEffect: 1 }, 80, false, 1],
  ['at most fifty', { useEffect: 1 }, 80, true, 50],
  ['all that there are', { useEffect: 1 }, 12, true, 12],
  ['one a day', { useEffect: 91 }, 12, true, 1],
  ['fifty sets of seven', { useEffect: 5, usePara: '7' }, 400, true, 350],
  ['only whole sets', { useEffect: 5, usePara: '7' }, 20, true, 14],
  ['one set', { useEffect: 5, usePara: '7' }, 20, false, 7],
  ['no set', { useEffect: 5, usePara: '7' }, 6, true, 0],
])('a press uses %s', (_, xmlInfo, num, all, used) => {
  expect(amountOf({ num, xmlInfo: xmlInfo as ItemRow }, all)).toBe(used);
});
