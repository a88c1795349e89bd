/*
 * Opens the choice of pictures on a logged-in player and chooses two: one that must be refused,
 * and one that must reach the world, the local role and the callback.
 */
import { expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

test('the picture of a hero that the player had is taken, here and in the world', async () => {
  const game = await enter('mid');
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const taken = vi.fn();
  const panel = game.open('showChoseHead', Number(gameRoleDataManager.roleVo.headIcon), taken);
  const heads = panel.heads._data.array;
  // Heroes that the player had come first in the list, so the last one was never his.
  panel.choose(heads.at(-1)!);
  expect([toast.mock.lastCall, taken.mock.lastCall]).toEqual([[Lang[100210]], undefined]);
  const { xmlInfo } = heads[1]!;
  panel.choose(heads[1]!);
  expect([game.me().headIcon, gameRoleDataManager.roleVo.headIcon]).toEqual([xmlInfo.id, xmlInfo.id]);
  expect(taken).toHaveBeenCalledWith(xmlInfo);
});
