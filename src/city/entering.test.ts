/*
 * Changes a player while the connection is cut and checks that the client catches up. The first
 * half does so before the city is entered and also expects the waiting chapter box to be claimed
 * on entering. The second half cuts the line again inside the city and lets a heartbeat bring the
 * news.
 */
import { afterAll, expect, it, vi } from 'vitest';
import packageData from '~/data/packageData';
import rechargeInfo from '~/data/player/RechargeInfo';
import { director, Node } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { enter, enterCity } from '~/testing';
import { passStage } from '../../world/progress';
import { PER_CHAPTER } from '../../world/tables/road';
import { giveOne } from '../../world/things';

afterAll(() => director.setScene(new Node('empty')));

const TICKET = 20_016;

it('the city shows what the player was given and has paid while the connection was lost', async () => {
  const { world, me } = await enter('mid');
  const { userId } = me();
  // Read anew at each try, since the count may still change while the test waits.
  const tickets = () => me().backpackList.find(({ itemId }) => itemId === TICKET)?.num;
  const loseLine = () => {
    const line = world.lines.get(userId)!;
    // Removed from the world before it is cut, so that the following edits find no line to this
    // player.
    world.lines.delete(userId);
    line.cut();
  };

  loseLine();
  world.edit(userId, player => {
    giveOne(player, TICKET, 7);
    // Up to a chapter's end: the box stays open
    do passStage(player);
    while (player.instanceVo!.instanceCityId % PER_CHAPTER);
  });
  // These numbers are copied before entering, so the later check compares the new reward mark with
  // the old stage.
  const { instanceCityId, rewardCityId } = me().instanceVo!;
  expect(rewardCityId).toBeLessThan(instanceCityId);
  await new Promise(done => serviceProxy.getReadInfo(done));
  enterCity(0.1);
  await vi.waitFor(() => expect(packageData.getItemNumByXmlId(TICKET)).toBe(tickets()));
  expect(me().instanceVo!.rewardCityId).toBe(instanceCityId);

  loseLine();
  world.edit(userId, player => {
    player.own.recharge.rechargeLog = '1,3';
  });
  serviceProxy.heartbeat();
  await vi.waitFor(() => expect(rechargeInfo.rechargeLog).toBe('1,3'));
});
