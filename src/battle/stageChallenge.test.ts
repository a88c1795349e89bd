/*
 * Challenges the next stage in a test game and compares the diamonds laid aside there with those
 * the client notes.
 */
import { expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import { enter } from '~/testing';
import { challengeStage } from './stageChallenge';

it('after a victory the game knows what diamonds the road has laid aside', async () => {
  const game = await enter('late');
  const laidAside = () => game.me().own.recharge.instanceGold;
  const before = laidAside();
  // Both sides start equal, so the growth checked below must also reach the client.
  rechargeInfo.instanceGold = before;
  const stage = modelData.getInstancesInfoById(game.me().instanceVo!.instanceCityId + 1)!;
  challengeStage(stage, vi.fn(), vi.fn());
  expect(laidAside()).toBeGreaterThan(before);
  expect(rechargeInfo.instanceGold).toBe(laidAside());
});
