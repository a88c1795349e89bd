/*
 * Checks the lottery page against a test world: what a draw costs, when its prize is handed over,
 * and how boxes and tokens are used up. Each test starts with visit, which schedules the event,
 * fills the client's stores and opens the lottery tab. Changes made straight in the world reach
 * the client's lottery data through load, so the second test calls that after editing.
 */
import { expect, test, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import { director } from '~/engine';
import { enter } from '~/testing';
import { periodOf, setEvent } from '../../../world/events/schedule';
import { giveOne } from '../../../world/things';
import mergeData, { Tab } from './MergeServerActivityData';
import MergeServerLotteryUI from './MergeServerLotteryUI';

const MERGE = 76;
const TOKEN = 20_933;

async function visit() {
  const game = await enter('mid');
  setEvent(game.world, MERGE, { days: 7 });
  // The client is given the event's period before mergeData reads its own data, and the hub is
  // opened after both.
  activeData.initDataList([periodOf(game.world, MERGE)!]);
  mergeData.initData();
  const hub = game.open('showMergeAcivitiesUI');
  hub.strip.choose(Tab.LOTTERY);
  // Stands in for the reward display, so its calls show when a prize is handed over and how many
  // things it holds.
  const shown = vi.spyOn(globalManager, 'receiveAndShow').mockImplementation(() => {});
  return { ...game, hub, shown, page: game.panel(MergeServerLotteryUI)! };
}

test('a draw is paid once, played, and given once, whatever ends it', async () => {
  const { hub, me, page, shown, world } = await visit();
  const price = 268;
  world.edit(me().userId, them => {
    them.diamond = 11 * price;
  });
  const { lottery } = mergeData;
  expect(mergeData.getStateByType(Tab.LOTTERY)).toBe(true);
  page.drawOne();
  page.drawOne();
  // The first draw is free, so all 2948 diamonds remain. Nothing is shown yet, because the prize
  // waits for the animation, and the second press does not start another draw.
  expect([me().diamond, shown.mock.calls.length]).toEqual([11 * price, 0]);
  director.run(8);
  // The prize, and the token that comes with it
  expect([shown.mock.lastCall![0]!.length, lottery.score]).toEqual([2, 1]);
  expect(mergeData.getStateByType(Tab.LOTTERY)).toBe(false);

  // Another tab in the middle of ten
  page.drawTen();
  director.run(3);
  // Leaving the tab after 3 of the animation's seconds hands over the ten prizes at once. Ten
  // draws cost 2680 of the 2948 diamonds, which leaves the price of one.
  hub.strip.choose(Tab.LOGIN);
  expect(shown).toHaveBeenCalledTimes(2);
  expect([me().diamond, lottery.score, packageData.getItemNumByXmlId(TOKEN)]).toEqual([price, 11, 11]);
  expect(mergeData.getStateByType(Tab.LOTTERY)).toBe(true);
});

test('a box that was reached is opened, and its tokens are exchanged as often as told', async () => {
  const { open, me, page, world } = await visit();
  const { lottery } = mergeData;
  page.openBox(0);
  expect(lottery.boxLog).toBe('');
  world.edit(me().userId, them => {
    // Boxes are reached by the number of draws, so 30 of them open both the first and the second
    // box.
    them.own.events[`event ${MERGE}`]!.draws = 30;
    giveOne(them, TOKEN, 170);
  });
  lottery.load();
  page.openBox(0);
  page.openBox(1);
  expect(lottery.boxLog).toBe('761|762');
  const shop = open('showLotteryShopUI');
  const [, hero] = lottery.goods;
  // Tables may name points, too: the tokens are the price
  hero!.costScore = 20;
  modelData.data!.RecruitActivityShops![7602]!.costScore = 20;
  // Three presses leave one purchase, in the client's log and in the world alike.
  for (let i = 0; i < 3; i++) shop.exchange(hero!);
  expect([lottery.exchangeLog, me().own.events[`event ${MERGE}`]!.bought]).toEqual(['7602_1', { 7602: 1 }]);
  lottery.load();
  // The score still equals the 30 draws: had costScore been taken, 10 would be left.
  expect(lottery.score).toBe(30);
});
