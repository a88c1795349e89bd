/*
 * Follows one ladder from the server's record to its shown rewards, through a claim and back into
 * the record, then finds ladders by claim command and id.
 */
import { afterEach, expect, test } from 'vitest';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import { claimedBy, isDue, ladders, noteClaim, stepsOf, toldOf } from './ladders';

const rows = [
  { id: 11, type: 1, index: 1, needCharge: 30 },
  { id: 12, type: 1, index: 1, needCharge: 98 },
  { id: 13, type: 1, index: 2, needCharge: 6 },
  { id: 21, type: 21, index: 1, needCharge: 6 },
  { id: 61, type: 6, index: 1, needCharge: 1 },
];
const rebates = [{ id: 11, type: 45, needTimes: 10 }];

// The tables sit in a shared object and would leak into later tests.
afterEach(() => {
  modelData.data = undefined;
});

test('what the server tells of an event is how its rewards stand, until the last is claimed', () => {
  modelData.addData({
    RechargeActivitys: Object.fromEntries(rows.map(row => [row.id, row])),
    InnRewardActivitys: { 11: rebates[0] },
  } as unknown as TablesRecord);
  const { total } = ladders;
  const told = toldOf(total, { reached: 98, taken: [11], set: 1 });
  const shown = () => stepsOf(total, told).map(({ id, state }) => `${id}:${state}`);
  // Set 1 leaves out 13; 98 reaches 12, and the claimable reward comes before the taken one.
  expect([shown(), isDue(total, told)]).toEqual([['12:1', '11:2'], true]);
  noteClaim(total, told, 12);
  expect([told, shown(), isDue(total, told)]).toEqual([
    { total: 98, totalLog: '11,12', totalModelIndex: 1 },
    ['11:2', '12:2'],
    false,
  ]);
  // With no record the set is undefined, which matches no row's index.
  expect(isDue(total)).toBe(false);
  expect(isDue(ladders.heroRebate, { innHeroTimes: 10 })).toBe(true);

  const event = (...claim: Parameters<typeof claimedBy>) => claimedBy(...claim)?.ladder.event;
  // Several ladders share this command, so the id decides; 61 belongs to a ladder with another
  // command.
  expect(event('getTotalRechargeActivityReward', { id: 13 })).toBe(1);
  expect(event('getTotalRechargeActivityReward', { id: 21 })).toBe(21);
  expect(event('getTotalRechargeActivityReward', { id: 61 })).toBeUndefined();
  expect(event('getInnActivity', { id: 11, type: 45 })).toBe(45);
  expect(event('getInnActivity', { id: 11, type: 46 })).toBeUndefined();
});
