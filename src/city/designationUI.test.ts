/*
 * Follows the wearing of titles through the panel and compares the world's copy of the player with
 * the client's after each step. One title is refused, one is put on, and then time runs out for
 * it.
 */
import { expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { enter } from '../testing';

test('a held title is worn until it ends; one that is over has to be won again', async () => {
  const game = await enter('max');
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const panel = game.open('showDesignationUI');
  const worn = () => [game.me().playerTitle, gameRoleDataManager.roleVo.playerTitle];
  const [, second, third] = panel.list.getData().array;
  // The third title is refused, so title 1 stays on in both copies.
  panel.wear(third!);
  expect([toast.mock.lastCall, ...worn()]).toEqual([[Lang[105104]], 1, 1]);
  const { capacity } = game.me();
  const grown = vi.spyOn(uicreator, 'showfetterUI');
  panel.wear(second!);
  expect([grown.mock.lastCall![0], ...worn()]).toEqual([Lang[105103], 2, 2]);

  // Counted in milliseconds, so the world moves on by 700 seconds; the heartbeat then lets the
  // client learn what ended.
  game.world.state.ahead += 700_000;
  await new Promise<unknown>(done => serviceProxy.heartbeat(done));
  expect(worn()).toEqual([0, 0]);
  expect(game.me().capacity).toBeLessThan(capacity);
});
