/*
 * Walks through the merge hub in one go and claims or buys on its login, gift, recharge and task
 * pages. The steps build on each other: the gifts bought in the middle are what makes the ladder
 * and the task claimable afterwards. The list of taken rewards in the world proves each claim.
 */
import { expect, test } from 'vitest';
import { enter } from '~/testing';
import { setEvent } from '../../../world/events/schedule';
import eventHubs from '../hub/eventHubs';
import mergeData, { Tab } from './MergeServerActivityData';
import MergeServerBattleTaskUI from './MergeServerBattleTaskUI';
import MergeServerBuyUI from './MergeServerBuyUI';
import MergeServerLoginUI2 from './MergeServerLoginUI2';
import MergeServerRechargeUI from './MergeServerRechargeUI';

const MERGE = 76;

test('after a merge the same pages claim and sell what is its own', async () => {
  const { open, panel, me } = await enter('late', world => setEvent(world, MERGE, { days: 7 }));
  expect(eventHubs.open('merge')).toEqual([1, 2, 3, 4, 5, 6]);
  const hub = open('showMergeAcivitiesUI');
  const taken = () => me().own.events[`event ${MERGE}`]!.taken;
  panel(MergeServerLoginUI2)!.list.getData().array[0]!.claim!();
  // Claiming the only due present also puts out the dot of the login tab.
  expect([taken(), mergeData.getStateByType(Tab.LOGIN)]).toEqual([[76_101], false]);

  // A gift is money paid: it moves the ladder and the task
  hub.strip.choose(3);
  const gifts = panel(MergeServerBuyUI)!;
  const dear = gifts.list.getData().array.find(({ money }) => money === 198)!;
  expect(gifts.nameOf(dear)).toBe('原价：396元');
  const left = dear.left;
  for (let i = 0; i < 3; i++) gifts.buy(dear);
  // The row is looked up anew by its id, as the list holds fresh rows after a purchase.
  expect(gifts.list.getData().array.find(({ id }) => id === dear.id)!.left).toBe(left - 3);
  hub.strip.choose(Tab.PAID);
  const ladder = panel(MergeServerRechargeUI)!;
  ladder.claim(ladder.list.getData().array[0]!);
  hub.strip.choose(Tab.TASKS);
  const [task] = panel(MergeServerBattleTaskUI)!.list.getData().array;
  // Three gifts of 198 make 594, but the progress shown stops at the 500 asked for.
  expect(task!.progress).toBe('(500/500)');
  task!.claim!();
  expect(taken()).toEqual([76_101, 76_501, 76_006]);

  // Spending is counted here until the server is asked again
  mergeData.updateConsumeTotal(2999);
  // One diamond short of 3000 the tab stays dark; the next call adds to the sum and lights it.
  expect(mergeData.getStateByType(Tab.TASKS)).toBe(false);
  mergeData.updateConsumeTotal(1);
  expect(mergeData.getStateByType(Tab.TASKS)).toBe(true);
});
