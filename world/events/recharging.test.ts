/*
 * Plays payments and purchases through the commands and checks what the recharge and spending
 * events make of them. The first test looks at the messages pushed after one payment and the
 * totals asked for later, the second at claiming rewards, their refusals and the change to a new
 * period. Both use one world, so each sets its events and brings in its player first.
 */
import { expect, it } from 'vitest';
import { ladders, stepsOf } from '~/data/events/ladders';
import { Claim } from '~/data/kit/ladder';
import type { CommandName } from '~/net/cmdConfig';
import { desk, visit } from '../testing';
import { setEvent } from './schedule';

const here = desk();
const wait = (seconds: number) => {
  // The clock's lead is kept in milliseconds.
  here.world.state.ahead += 1000 * seconds;
};

it('one payment moves every event that counts it, and is told once', () => {
  for (const type of [1, 5, 6, 9, 21]) setEvent(here.world, type, { days: 3 });
  const me = visit(here.world, 'late');
  me.ask('recharge', { id: 1002 });
  const told = me.received.flatMap(({ name, body }) =>
    name === 'updateRechargeActivity' ? [body as { type: number }] : [],
  );
  // Others may run as well
  const types = told.map(({ type }) => type);
  // A type told twice would make the set smaller than the list.
  expect(new Set(types).size).toBe(types.length);
  expect(told.filter(({ type }) => [1, 6, 21].includes(type))).toEqual([
    { type: 1, total: 30, days: 0, singleLog: '' },
    { type: 21, total: 30, days: 0, singleLog: '' },
    { type: 6, total: 30, days: 1, singleLog: '' },
  ]);
  expect(me.received.find(({ name }) => name === 'updateConsumeActivity')!.body).toMatchObject({
    consumeRechargeSum: 30,
  });
  me.ask('shop_Buy', { id: 20_016, num: 1 });
  const { body } = me.ask('getActivityData', {});
  expect(body).toMatchObject({
    total: 30,
    singleLog: '30_1',
    continuityDays: 1,
    dailyTotal2: 30,
    consumeRechargeSum: 30,
  });
  expect(body.consumeSum).toBeGreaterThan(0);
});

it('rewards are claimed once when they are reached, and only those of the present set', () => {
  const { world } = here;
  for (const type of [1, 5, 6, 9]) setEvent(world, type, { days: 2 });
  const me = visit(world, 'late');
  me.ask('recharge', { id: 1002 });
  const claim = (command: CommandName, id: number) => me.ask(command, { id }).result;
  const steps = stepsOf(ladders.total, me.ask('getActivityData', {}).body);
  const [ready, also, below] = steps.map(({ id }) => id);
  expect(steps.map(({ state }) => state)).toEqual([
    Claim.Ready,
    Claim.Ready,
    Claim.Below,
    Claim.Below,
    Claim.Below,
  ]);
  // Picks an id from a set that is not running: if the ready one is above 120 it is 101, otherwise
  // 121.
  const other = ready! > 120 ? 101 : 121;
  const total = 'getTotalRechargeActivityReward';
  // In turn: claimed, claimed again, the second ready step, one not reached, one of another set,
  // and an id that does not exist.
  expect([ready, ready, also, below, other, 999].map(id => claim(total, id!))).toEqual([
    1, -1, 1, -2, -3, -1,
  ]);

  const { singleModelIndex } = me.ask('getActivityData', {}).body;
  // Sets lie 20 ids apart: index 1 gives 502, index 2 gives 522.
  const single = 502 + 20 * (singleModelIndex - 1);
  me.ask('recharge', { id: 1002 });
  const once = 'getActivityRechargeSingleReward';
  // The same payment made twice can be claimed twice; the third try finds nothing left, and the
  // next step was never reached.
  expect([single, single, single, single + 1].map(id => claim(once, id))).toEqual([1, 1, -1, -2]);
  expect(me.ask('getActivityData', {}).body).toMatchObject({ singleLog: '30_2', singleRewardLog: '30_2' });

  expect([901, 902].map(id => claim('getConsumeActivityReward', id))).toEqual([-2, -2]);
  // Enough diamonds for the purchase of 20 that lifts the spending over the first step.
  world.edit(me.me().userId, one => {
    one.diamond = 5000;
  });
  me.ask('shop_Buy', { id: 20_016, num: 20 });
  expect([901, 901].map(id => claim('getConsumeActivityReward', id))).toEqual([1, -1]);

  // The next period begins at nothing
  wait(7 * 86_400);
  // A week is longer than the two days these events were set for, so the old totals and logs must
  // be gone.
  expect(me.ask('getActivityData', {}).body).toMatchObject({
    total: 0,
    totalLog: '',
    singleLog: '',
    consumeLog: '',
  });
  expect(claim('getActivityRechargeContinuityReward', 601)).toBe(-2);
});
