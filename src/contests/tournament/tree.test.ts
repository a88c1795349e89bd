/*
 * Checks the questions asked of a bout tree against one half-played standing of eight. Places 7 to
 * 14 hold the starters, and a 0 higher up marks a bout not decided yet.
 */
import { expect, test } from 'vitest';
import { hasRisen, isOut, isPaired } from './tree';

// 1 beat 2 and then 3, who had beaten 4; on the other side 5 waits for 7 or 8
const standing = [0, 1, 0, 1, 3, 5, 0, 1, 2, 3, 4, 5, 6, 7, 8];

test.each([
  ['the winner of two bouts', 7, { rises: true, out: false }],
  ['the first loser', 8, { rises: false, out: true }],
  ['one who won and then lost', 9, { rises: true, out: true }],
  ['the same where he lost', 4, { rises: false, out: true }],
  ['one who waits for the other side', 1, { rises: false, out: false }],
  ['one whose bout is to come', 13, { rises: false, out: false }],
  ['a place without anybody', 6, { rises: false, out: false }],
])('%s', (_, place, expected) => {
  // Place 9 holds 3, who also stands at 4 but not at 1, where 1 is: risen and out at once.
  expect({ rises: hasRisen(standing, place), out: isOut(standing, place) }).toEqual(expected);
});

test('a bout takes place once both of its places are taken', () => {
  expect([0, 1, 2, 6].map(bout => isPaired(standing, bout))).toEqual([false, true, false, true]);
});
