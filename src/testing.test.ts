/*
 * Tries out `enter` and the connection it gives the game: the client's stores must agree with the
 * world's record, a second sign-in in the same process must show its own data, and delayed answers
 * must keep their order.
 */
import { expect, test } from 'vitest';
import attrData from './data/attr/AttrData';
import packageData from './data/packageData';
import summonVo from './data/player/SummonVo';
import { director } from './engine';
import serviceProxy from './net/serviceProxy';
import { enter } from './testing';

test('the team of a signed-in player has all that makes it as strong as the world says', async () => {
  const game = await enter('max');
  expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(game.me().capacity);
});

test('who signs in next finds nothing of the player before', async () => {
  // Taken before the sign-in, because the last check wants the very same list filled anew, not
  // another one in its place.
  const { generalLogList } = summonVo;
  const game = await enter('new');
  expect(summonVo.generalLogList).toEqual(game.me().playerLog!.generalLogList);
  expect(packageData.equipList.map(({ id }) => id)).toEqual(game.me().equipmentList.map(({ id }) => id));
  expect(summonVo.generalLogList).toBe(generalLogList);
});

test('no answer overtakes another, also when the line gets quicker', async () => {
  const game = await enter('max');
  const come: string[] = [];
  game.late(0.5);
  serviceProxy.heartbeat(() => {
    come.push('first');
    game.late(0);
    serviceProxy.getWildBossInfo(() => come.push('third'));
  });
  serviceProxy.getReadInfo(() => come.push('second'));
  // Both requests are due after 0.5 s. The third is made without delay inside the first answer,
  // while the second is still held, and must queue behind it.
  director.run(1);
  expect(come).toEqual(['first', 'second', 'third']);
});
