/*
 * Plays one round of the wings event from the spending to the gifts: a sum puts a player first,
 * cheers add to it, the round ends, and the wings are won, activated, and activated again by a
 * purchase. Two visitors share one world. After each move of the clock a heart_beat lets the world
 * act on the new time. Every step builds on the state that the steps before it left.
 */
import { expect, test } from 'vitest';
import modelData from '~/data/modelData';
import { desk, visit } from '../testing';
import { noteSpent } from './ledger';
import { periodOf, setEvent } from './schedule';

const here = desk();
/** Moves the clock to so many hours after an instant. */
const later = (since: number, hours: number) => {
  // Adds only what is still missing to the target, in milliseconds, so calls do not add up: hour
  // 22 after hour 10 is 22 hours after the end, not 32.
  here.world.state.ahead += 1000 * (since + 3600 * hours - here.world.seconds());
};

test('who spends most wins the wings for his server; everybody there hears of them once and gets the gifts', () => {
  const { world } = here;
  // On some days it runs already: that period would have a winner, too
  setEvent(world, 65, { days: 0 });
  const [owner, friend] = [visit(world, 'max'), visit(world, 'mid')];
  setEvent(world, 65, { days: 1 });
  const end = periodOf(world, 65)!.endTime;
  const ranks = () => owner.ask('getSwingConsumeRankActivityInfo', {}).body;
  const before = ranks().consumeSum;
  world.edit(owner.me().userId, me => noteSpent(me, 200_000));
  expect(ranks()).toMatchObject({ consumeSum: before + 200_000, myRank: 1 });

  const cheer = (userId: number) => friend.ask('swingConsumeRankCheer', { userId, serverId: 121 }).result;
  const { userId } = owner.me();
  // Nobody has the id 5, which gives 0 and uses up no cheer. Three cheers then count, and the next
  // meets the giver's own limit.
  expect([cheer(5), cheer(userId), cheer(userId), cheer(userId), cheer(userId)]).toEqual([0, 1, 1, 1, -3]);
  // Three cheers of 100 points each make the 300; the refused ones add nothing.
  expect([ranks().consumeSum, friend.ask('getActivityData', {}).body.swingConsumeRankCheerTimes]).toEqual([
    before + 200_300,
    3,
  ]);

  // It ends at midnight, while one of the two is away
  friend.leave();
  const letters = (player: typeof owner, mail: number) =>
    player.me().own.letters.filter(({ title }) => title.endsWith(`##${mail}`)).length;
  later(end, 10);
  owner.ask('heart_beat', {});
  expect(world.state.wings).toMatchObject({ userId, serverId: 121, status: 0 });
  expect([letters(owner, 123), letters(friend, 121)]).toEqual([1, 0]);
  later(end, 22);
  owner.ask('heart_beat', {});
  expect([letters(owner, 121), letters(friend, 121)]).toEqual([1, 1]);

  // Only their owner can let them shine, once for nothing and once for money
  const back = visit(world, 'mid');
  expect(back.ask('faithWingActive', {}).result).toBe(-1);
  expect([owner.ask('faithWingActive', {}).result, owner.ask('faithWingActive', {}).result]).toEqual([1, -2]);
  expect([letters(owner, 122), letters(back, 122), world.state.wings!.status]).toEqual([1, 1, 1]);
  const charge = { id: modelData.getChargesByType(10)[0]!.id };
  // The friend is refused because the wings are not his. The owner's purchase moves the status on,
  // so his next one is refused as well.
  expect([back.ask('recharge', charge).result, owner.ask('recharge', charge).result]).toEqual([-2, 1]);
  expect([letters(back, 122), owner.ask('recharge', charge).result]).toEqual([2, -2]);
  later(end, 100);
  owner.ask('heart_beat', {});
  expect([letters(owner, 121), letters(back, 121)]).toEqual([3, 3]);
});
