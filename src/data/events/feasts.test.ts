/*
 * Checks feast hours, states and changes against two windows written into the config table, with
 * midnight as second 0.
 */
import { expect, test } from 'vitest';
import { tables } from '../../../world/tables';
import modelData from '../modelData';
import { feastState, feastsOn, isFeastOpen, nextFeastChange } from './feasts';

const at = (hour: number, minute = 0, second = 0) => 3600 * hour + 60 * minute + second;

test('a feast is there between its hours, once for each player, and the next one anew', () => {
  modelData.addData({
    ...structuredClone(tables),
    Configs: { 10092: { id: 10092, value: '12:00_14:00,18:30_20:00' } },
  });
  // By default the last feast was at 21:00 the evening before, inside neither window, so nothing
  // counts as taken.
  const state = (now: number, last = -at(3)) => feastsOn(0).map(feast => feastState(feast, last, now));
  const [below, ready, taken] = [0, 1, 2];
  expect(feastsOn(0).map(({ hours }) => hours)).toEqual(['12.00-14.00', '18.30-20.00']);
  // Both borders are shut out: 12:00:00 and 14:00:00 are closed, a second inside is open.
  expect([at(12), at(12, 0, 1), at(13, 59, 59), at(14)].map(now => isFeastOpen(0, 0, now))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  expect(state(at(13))).toEqual([ready, below]);
  expect(state(at(13), at(12, 30))).toEqual([taken, below]);
  // 12:30 lies in the first window alone, which stays taken after its end.
  expect(state(at(19), at(12, 30))).toEqual([taken, ready]);
  // The city looks again whenever one begins or ends
  expect([0, at(12, 0, 1), at(14), at(20)].map(now => nextFeastChange(0, now))).toEqual([
    at(12, 0, 1),
    at(14),
    at(18, 30, 1),
    0,
  ]);
});
