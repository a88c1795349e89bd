/*
 * Checks how `oneKey` fills places from graded offers and how `lookUp` turns ids back into things.
 * The offers come from `bag`, where seven things of grade 3 get the ids 30 to 36, so an expected
 * id tells both grade and rank.
 */
import { expect, it } from 'vitest';
import { lookUp, oneKey } from './oneKey';

/** Grade and number of a thing make its id; the best come first. */
const bag = (counts: { [grade: number]: number }) => (grade: number) =>
  Array.from({ length: counts[grade] ?? 0 }, (_, i) => ({ id: 10 * grade + i }));
const none = [0, 0, 0, 0, 0];
const threes = [36, 35, 34, 33, 32];

it.each([
  ['the five weakest of the first star with enough', none, 0, { 2: 4, 3: 7 }, threes],
  [
    'completes what lies there, from the same star',
    [40, 0, 45, 0, 0],
    4,
    { 2: 9, 4: 7 },
    [40, 46, 45, 44, 43],
  ],
  ['too few beside what lies there', [40, 0, 0, 0, 0], 4, { 2: 9, 4: 4 }, undefined],
  [
    'full places go on to the next star with enough',
    threes,
    3,
    { 2: 9, 3: 7, 4: 4, 5: 5 },
    [54, 53, 52, 51, 50],
  ],
  ['full places stay when nothing better is there', threes, 3, { 2: 9, 3: 7 }, undefined],
  ['too few of everything', none, 0, { 2: 4, 3: 4 }, undefined],
])('one key: %s', (_, ids, grade, counts, filled) => {
  const offers = bag(counts);
  expect(oneKey({ ids, grade, grades: [2, 3, 4, 5, 6], climbs: true, offers })).toEqual(filled);
});

it('one key: god equipment takes the first rarity with three, and keeps to it', () => {
  const asked = { grades: [1, 2, 3], climbs: false, offers: bag({ 1: 2, 2: 4, 3: 3 }) };
  // Grade 1 has two for three places and is passed over; grade 2 offers 20 to 23, taken from the
  // end.
  expect(oneKey({ ...asked, ids: [0, 0, 0], grade: 0 })).toEqual([23, 22, 21]);
  // Full places are not taken off the list first, so 22 and 21 may come back.
  expect(oneKey({ ...asked, ids: [20, 21, 22], grade: 2 })).toEqual([23, 22, 21]);
});

it('places hold no more of a stack than there is, and nothing that has gone', () => {
  const [stack, other] = [{ id: 1 }, { id: 2 }];
  // The list holds `stack` twice, so the third 1 finds nothing.
  expect(lookUp([1, 1, 1, 3, 2, 0], [stack, other, stack])).toEqual([
    stack,
    stack,
    undefined,
    undefined,
    other,
    undefined,
  ]);
});
