/*
 * Plays the second week with a role that is on its tenth day. It goes through claiming a task,
 * buying the daily bargain, looking at tomorrow's, and closing once the week is over. The last
 * test asks the store alone whether either week has something to claim.
 */
import { expect, test, vi } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import { Claim } from '~/data/kit/ladder';
import sevenCamivalData from '~/data/stores/SevenCamivalData';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';

vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const poor = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('the second week: tasks are claimed by their own states, each day has a bargain, and it closes after day 14', async () => {
  const game = await enter('mid');
  const ui = game.open('showHalfMonthUI');
  const { Below, Ready, Taken } = Claim;
  const states = () => ui.list.getData().array.map(({ state }) => state);
  // The strip starts with day 8 but opens on the present day, 10.
  expect([ui.days.chosen, ui.days.tabs[0]!.type]).toEqual([10, 8]);
  expect(states()).toEqual([Below, Taken]);
  ui.days.choose(9);
  expect(states()).toEqual([Ready, Below]);
  ui.list.getData().array[0]!.claim!();
  // The claimed task sinks below the open one, so the two states change places.
  expect(states()).toEqual([Below, Taken]);

  const hold = (diamond: number) => game.world.edit(game.me().userId, me => Object.assign(me, { diamond }));
  // The bargain costs 350, so 349 is one diamond too few.
  hold(349);
  ui.pages.choose(4);
  ui.buyBtnClick();
  expect(poor).toHaveBeenCalledExactlyOnceWith(ItemXmlId.GOLD);
  hold(1000);
  // The button to buy, the mark of a bought good and the lock, of which one shows at a time.
  const sale = () => [ui.goods.buyButton.active, ui.goods.bought.active, ui.goods.locked.active];
  const before = sale();
  ui.buyBtnClick();
  ui.buyBtnClick();
  // Two presses pay once: 1000 less 350 leaves 650.
  expect([before, sale(), game.me().diamond]).toEqual([[true, false, false], [false, true, false], 650]);
  // Tomorrow's, and the same again when the panel is opened anew
  ui.days.choose(11);
  ui.pages.choose(4);
  ui.buyBtnClick();
  expect([sale(), toast.mock.lastCall]).toEqual([[false, false, true], ['未达到开启天数！']]);
  const again = game.open('showHalfMonthUI');
  again.days.choose(9);
  again.pages.choose(4);
  expect([again.goods.bought.active, game.me().diamond]).toEqual([true, 650]);

  game.nextDay();
  expect([again.isValid, sevenCamivalData.days, again.days.chosen]).toEqual([true, 11, 11]);
  // Four more days lead from day 11 to day 15, the first after the week, and the panel closes
  // itself.
  game.nextDay(4);
  expect(again.isValid).toBe(false);
});

test("the city's dot tells of each week by itself", () => {
  // The only task that can be claimed belongs to the first week, so the second must stay dark.
  sevenCamivalData.taskList = [{ taskId: 3021, status: 1, curValue: 1, beginTime: 0 }] as never;
  expect([sevenCamivalData.haveNotGet(1, 7), sevenCamivalData.haveNotGet(8, 14)]).toEqual([true, false]);
});
