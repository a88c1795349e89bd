import { expect, test, vi } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import eventHubs from '../hub/eventHubs';
import CopperCashUI from './CopperCashUI';
import dailySignInUI from './dailySignInUI';
import GrowthFundUI from './GrowthFundUI';
import MonthCard from './MonthCard';

const DAY = 86_400;
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

test('a month card is bought, pays once, can be bought ahead, and pays again the next day', async () => {
  const game = await enter('mid');
  game.open('showActiveUI', 41);
  const page = () => game.panel(MonthCard)!;
  const state = () => {
    const { buyButton, claimButton, done } = page().month;
    return [buyButton.active, claimButton.active, done.active, activeData.getStateByType(41)];
  };
  const end = () => game.me().own.recharge.monthcard1EndTime;
  expect(state()).toEqual([true, false, false, false]);
  page().monthbtnclick();
  expect(state()).toEqual([false, true, false, true]);
  const { diamond } = game.me();
  page().monthbtnclick();
  expect([game.me().diamond - diamond, ...state()]).toEqual([100, true, false, false, false]);
  const first = end();
  page().monthbtnclick();
  expect([end() - first, ...state()]).toEqual([30 * DAY, true, false, false, false]);

  game.nextDay();
  expect(state()).toEqual([false, true, false, true]);

  page().lifecardbtnclick();
  page().lifecardbtnclick();
  expect([page().life.done.active, page().life.left.string]).toEqual([true, '永久有效']);
});

test('signing in puts out the dots of tab and city; with midnight the next day can be signed', async () => {
  const game = await enter('new');
  const hub = game.open('WelfareUI', 9);
  const page = () => game.panel(dailySignInUI)!;
  const first = () => page().list.getData().array[0]!;
  const isLit = () => welfareData.statusList[9];
  expect([first(), isLit()]).toMatchObject([{ id: 1, state: Claim.Ready }, true]);
  page().sign();
  // It keeps its place while it is looked at
  expect([first(), isLit()]).toMatchObject([{ id: 1, state: Claim.Taken }, false]);
  page().sign();
  expect(toast).toHaveBeenLastCalledWith('今日已经签到过');
  // The city's goes out once there are no free coins either, and the stages' diamonds were seen
  hub.strip.choose(17);
  director.run(0.3);
  hub.strip.choose(5);
  for (let i = 0; i < 3; i++) game.panel(CopperCashUI)!.drawOne();
  const lit = hub.strip.tabs.filter(({ dot }) => dot?.()).map(({ type }) => type);
  expect([lit, eventHubs.isLit('welfare')]).toEqual([[], false]);
  hub.strip.choose(9);

  game.nextDay();
  expect([first(), isLit()]).toMatchObject([{ id: 2, state: Claim.Ready }, true]);
});

test('the box of a week is opened once', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 9);
  const page = game.panel(dailySignInUI)!;
  const before = [...welfareData.totalSighInRewardLog];
  page.openBox(0);
  page.openBox(0);
  expect([before, welfareData.totalSighInRewardLog, page.sum.string]).toEqual([[], [1007], '累计7天']);
});

test('coins are free until the free draws are used up, then cost diamonds', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 5);
  const page = game.panel(CopperCashUI)!;
  const state = () => [page.left.string, page.price.string, page.dot.active, welfareData.statusList[5]];
  expect(state()).toEqual(['可用免费次数:3/3', '免费', true, true]);
  page.drawFive();
  expect(toast).toHaveBeenLastCalledWith('剩余免费次数不足五次');
  const { coins, diamond } = game.me();
  for (let i = 0; i < 3; i++) page.drawOne();
  expect([game.me().coins > coins, game.me().diamond]).toEqual([true, diamond]);
  expect(state()).toEqual([expect.stringContaining('钻石可兑换次数'), '10', false, false]);
  page.drawOne();
  expect(diamond - game.me().diamond).toBe(10);
});

test('the growth fund is bought once, and each row is claimed in its place', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 2);
  const page = game.panel(GrowthFundUI)!;
  const rows = () => page.list.getData().array;
  const buttons = () => [page.buyButton, page.chargeButton, page.bought].map(({ active }) => active);
  rows()[0]!.claim!();
  expect(toast).toHaveBeenLastCalledWith('没有购买');
  page.buy();
  expect(toast).toHaveBeenLastCalledWith('钻石不足');
  expect([buttons(), rows()[0]!.isIdle]).toEqual([[true, false, false], true]);
});
