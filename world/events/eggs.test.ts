/*
 * Plays two recharge events through the requests a player sends: the breaking of eggs and the
 * climbing of the dice tower. Payments are put straight into the ledger and the clock is moved by
 * hand, so that one run covers both sides of midnight. Both tests use one desk, visit a role named
 * "late" and open their event before they ask for anything. Random results are checked by bounds,
 * except that the odds of the great prize are counted with a seeded source.
 */
import { expect, test } from 'vitest';
import { DICE_PLACES, LAST_FLOOR } from '~/data/events/tower';
import { seeded } from '~/engine/random';
import { desk, visit } from '../testing';
import { eggPrize } from './eggs';
import { notePayment, Paid } from './ledger';
import { notesOf } from './notes';
import { periodOf, setEvent } from './schedule';

const here = desk();
const DAY = 86_400;

test('recharges of a day bring hammers until midnight; the great prize makes all eggs new', () => {
  const { world } = here;
  const player = visit(world, 'late');
  setEvent(world, 53, { days: 5 });
  const told = () => {
    const { hasBreakEggNum, canGetBreakEggNum, breakEggList } = player.ask('getActivityData', {}).body;
    return [hasBreakEggNum, canGetBreakEggNum, breakEggList];
  };
  const smash = (location: number) => player.ask('breakEgg', { location });
  const pay = (price: number) =>
    world.edit(player.me().userId, me => notePayment(me, { price, kind: Paid.DIAMONDS }));
  // The eggs are whole here, so the refusal is -2 for want of a hammer and not -1 for the egg.
  expect([told(), smash(0).result]).toEqual([[0, 10, [0, 0, 0]], -2]);
  pay(59);
  expect(told()).toEqual([1, 9, [0, 0, 0]]);
  // However much is recharged, a day brings ten hammers at most.
  pay(2000);
  expect(told()).toEqual([10, 0, [0, 0, 0]]);
  // One of three holds the great prize, wherever somebody begins
  let great = 0;
  // Three turns are enough: with one whole egg left the great prize is certain. After a lesser
  // prize the same egg is tried again and must be refused as broken, which costs no hammer.
  for (let i = 0; i < 9 && !great; i++) {
    const [{ num } = { num: 0 }] = smash(i % 3).body.itemVoList;
    if (num === 1000) great = i + 1;
    else expect(smash(i % 3).result).toBe(-1);
  }
  expect(great).toBeLessThan(4);
  expect(told()).toEqual([10 - great, 0, [0, 0, 0]]);
  expect([smash(3).result, smash(-1).result]).toEqual([-1, -1]);
  // The clock's lead is kept in milliseconds. Unused hammers outlast midnight, while the day's
  // allowance is whole again.
  here.world.state.ahead += 1000 * DAY;
  expect(told()).toEqual([10 - great, 10, [0, 0, 0]]);

  const chance = seeded(3);
  const wins = Array.from({ length: 10_000 }, () => eggPrize(3, chance)[1] === 1000).filter(Boolean).length;
  // Wins out of 10,000 divided by 100 are percent. One in three is 33.3, and the seed makes the
  // count the same in each run.
  expect(Math.abs(wins / 100 - 33.3)).toBeLessThan(1.5);
});

test('dice come each day, for liveness and once for recharges; the tower goes round its last floor', () => {
  const { world } = here;
  const player = visit(world, 'late');
  setEvent(world, 18, { days: 5 });
  const told = () => player.ask('getActivityDiceInfo', {}).body;
  const claim = (id: number) => player.ask('getActivityDiceReward', { id }).result;
  expect([told().diceTimes, player.ask('activityDice', {}).result]).toEqual([0, -2]);
  world.edit(player.me().userId, me => {
    me.troops = 199;
  });
  // A second claim and an unknown id both give -1; a reward whose condition is not met yet gives
  // -2.
  expect([claim(1), claim(1), claim(2), claim(3), claim(99)]).toEqual([1, -1, -2, -2, -1]);
  world.edit(player.me().userId, me => notePayment(me, { price: 30, kind: Paid.DIAMONDS }));
  expect([claim(3), told()]).toMatchObject([1, { diceTimes: 5, rewardLog: '3|1', totalRecharge: 30 }]);
  here.world.state.ahead += 1000 * DAY;
  // The first reward can be claimed again the next day, the one for recharges once in the whole
  // event.
  expect([claim(1), claim(3), told().rewardLog]).toEqual([1, -1, '3|1']);

  // From the last floor nobody climbs higher, and places with dice give some
  const period = periodOf(world, 18)!;
  world.edit(player.me().userId, me => {
    Object.assign(notesOf(me, period), { floor: LAST_FLOOR, index: 18, dice: 40 });
  });
  // Thirty throws cannot use up forty dice, since a throw costs one at most.
  for (let dice = 40, i = 0; i < 30; i++) {
    const { diceTimes, floor, index, itemVoList } = player.ask('activityDice', {}).body;
    const hasDice = DICE_PLACES.includes(index);
    // A place with dice gives back at least the one just thrown, so the count may not fall there.
    expect([floor, index < 21, diceTimes >= dice - (hasDice ? 0 : 1)]).toEqual([LAST_FLOOR, true, true]);
    if (!hasDice && index) expect(itemVoList.length).toBeGreaterThan(0);
    dice = diceTimes;
  }
});
