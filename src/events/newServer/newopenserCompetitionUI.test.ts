/*
 * Checks the daily contests of a new server by moving the world's day and asking the panel again.
 * The first test covers locked days, the own place, the prize letter and the end after day 14. The
 * second makes sure that a finished contest keeps the values it ended with.
 */
import { expect, test, vi } from 'vitest';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('each day has its ranking, in which the own deeds count; its prizes come by letter the night after', async () => {
  const game = await enter('max', populate);
  game.world.setDay(3);
  const ui = game.open('openSerComprtitionUI');
  const rows = () => ui.ranks.getData().array;
  expect([ui.days.chosen, rows().length, ui.desc.string]).toEqual([3, 11, '今日比拼：寻宝']);
  ui.days.choose(5);
  // Day 5 is still locked on day 3: a toast tells so and the choice stays.
  expect([ui.days.chosen, toast.mock.lastCall?.[0]]).toEqual([3, '活动暂未开启，敬请期待']);

  // The fifth day's contest is what is spent
  game.world.setDay(5);
  const { userId, userName } = game.me();
  game.world.edit(userId, me => {
    const day = { day: me.own.today, paid: [], spent: { shop_Buy: 50_000 }, done: {}, isThere: true };
    me.own.ledger = [day];
  });
  ui.getInfos();
  // A held place shows what its holder has reached, here the 50000 spent, instead of the least
  // value asked.
  expect([ui.myRank.string, rows()[0]]).toMatchObject([
    '我的排名：1',
    { who: userName, value: '消耗钻石：50000', userId },
  ]);
  // The last row has no single holder, so it shows the least that counts for taking part.
  const rest = () => [rows().at(-1)!.ranking, rows().at(-1)!.value];
  expect(rest()).toEqual(['参与奖', '消耗钻石：200']);
  ui.days.choose(2);
  expect(rest()).toEqual(['参与奖', '4-5']);

  // One day in milliseconds, which leads from day 5 to day 6.
  game.world.state.ahead += 86_400_000;
  ui.getInfos();
  const letters = () => game.me().own.letters.filter(({ title }) => title.endsWith('##62'));
  expect([ui.days.chosen, letters().length]).toEqual([6, 1]);
  // Asking for the finished day again must not send its prize twice.
  ui.getInfos(5);
  expect(letters()).toHaveLength(1);

  // Day 15 has no contest, so the panel empties its list and hides the strip and the own place.
  game.world.setDay(15);
  ui.getInfos();
  expect([ui.empty.active, rows()]).toEqual([true, []]);
  expect([ui.days.node.active, ui.mine.active]).toEqual([false, false]);
});

test('what players have counts as it was when the day ended', async () => {
  const game = await enter('max');
  game.world.setDay(6);
  const ui = game.open('openSerComprtitionUI');
  const mine = () => ui.ranks.getData().array[0]!.value;
  const grow = () =>
    game.world.edit(game.me().userId, me => {
      // More gems raise the value that day 6 ranks by.
      me.gemList[0]!.num += 5;
    });
  const before = mine();
  grow();
  ui.getInfos();
  const after = mine();
  expect(after).not.toBe(before);
  game.world.state.ahead += 86_400_000;
  // The new day is asked for before the second growth, so that growth falls after the contest has
  // closed and must not show.
  ui.getInfos();
  grow();
  ui.days.choose(6);
  expect(mine()).toBe(after);
});
