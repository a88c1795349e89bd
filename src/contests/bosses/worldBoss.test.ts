/*
 * Checks the world boss's phases at their boundaries, the end of the rest after an attack and the
 * text of damage shares, with the tables loaded first and the time passed in.
 */
import { beforeAll, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { tables } from '../../../world/tables';
import { phaseOf, readyAt, shareText } from './worldBoss';

beforeAll(() => modelData.addData(structuredClone(tables)));

// A fight of 900 seconds, then 7200 for the reward
const boss = { activityTime: 10_000, nextTime: 37_000 };

// Ends are exclusive: at 10,900 the fight is over. The reward lasts until 10,900 + 7200 = 18,100,
// and the boss is due from 37,000 - 60 = 36,940.
it.each([
  ['begins', 10_000, 5, 'fight', 10_900],
  ['in its last second', 10_899, 5, 'fight', 10_900],
  ['alive when the time is over', 10_900, 5, 'waiting', 36_940],
  ['killed in time', 10_300, 0, 'killed', 10_900],
  ['killed, time over', 10_900, 0, 'killed', 18_100],
  ['killed, reward gone', 18_100, 0, 'waiting', 36_940],
  ['a minute before it comes', 36_940, 0, 'soon', 37_000],
  ['when the server still tells the old time', 37_003, 0, 'soon', 37_000],
])('%s', (_, now, curHP, name, until) => {
  expect(phaseOf({ ...boss, curHP }, now)).toMatchObject({ name, until });
});

it('the rest after an attack is never longer than it should be', () => {
  // The rest is 30 seconds. An attack recorded at 1020, ahead of the current time 1000, still
  // gives 1030 and not 1050.
  expect([970, 971, 1020].map(lastFightTime => readyAt({ lastFightTime }, 1000))).toEqual([1000, 1001, 1030]);
});

it('shares are cut off, not rounded up', () => {
  // Rounded to two decimals, 99,999 of 100,000 would read as 100%.
  expect(
    [
      [1, 3],
      [29, 100],
      [0, 9],
      [99_999, 100_000],
    ].map(([part, of]) => shareText(part!, of!)),
  ).toEqual(['33.33%', '29%', '-', '99.99%']);
});
