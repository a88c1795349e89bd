/*
 * Drives the welfare pages and the month card through a simulated game and checks what the player
 * sees against what the server's side holds. Each test enters a world of its own, opens a page and
 * calls its handlers or taps its buttons. Time is moved by the helpers or by running the engine.
 * Toasts and award layers are mocked for the whole file, so a test that waits for a toast has to
 * clear the earlier ones first.
 */
import { expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import { Button, director, Node, touch } from '~/engine';
import { enter, tap } from '~/testing';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import eventHubs from '../hub/eventHubs';
import BottomLine from './BottomLine';
import CopperCashUI from './CopperCashUI';
import dailySignInUI from './dailySignInUI';
import EmperorfeastUI from './EmperorfeastUI';
import GrowthFundUI from './GrowthFundUI';
import MonthCard from './MonthCard';

const DAY = 86_400;
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

test('a month card is bought, pays once, can be bought ahead by who says so, and pays again the next day', async () => {
  const game = await enter('mid');
  game.open('showActiveUI', 41, undefined, 41);
  const page = () => game.panel(MonthCard)!;
  // What the month card offers, in the order buy, claim, done, followed by the dot of the tab.
  const state = () => {
    const { buyButton, claimButton, done } = page().month;
    return [buyButton.active, claimButton.active, done.active, activeData.getStateByType(41)];
  };
  // Read from the world's own record, so it shows what was really bought and not what the page
  // believes.
  const end = () => game.me().own.recharge.monthcard1EndTime;
  expect(state()).toEqual([true, false, false, false]);
  page().monthbtnclick();
  expect(state()).toEqual([false, true, false, true]);
  const { diamond } = game.me();
  // The same handler as before now claims, because the card pays today; this brings 100 diamonds
  // and puts the buy button back.
  page().monthbtnclick();
  expect([game.me().diamond - diamond, ...state()]).toEqual([100, true, false, false, false]);
  const first = end();
  // Today's reward is taken but the card still runs, so a press asks first.
  const ask = () => {
    page().monthbtnclick();
    return game.panel(ConfirmLayer)!;
  };
  expect(ask().nameTipsRT.string).toBe('还剩29天，再买一个月？');
  game.panel(ConfirmLayer)!.close();
  // Closing the question buys nothing.
  expect(end()).toBe(first);
  ask().sureBtnClick();
  // The new month is added to the old end, so no day already paid for is lost.
  expect([end() - first, ...state()]).toEqual([30 * DAY, true, false, false, false]);

  // The page begins the day anew, and the question of the last one goes with it
  ask();
  game.nextDay();
  expect([game.panel(ConfirmLayer), end() - first, ...state()]).toEqual([
    undefined,
    30 * DAY,
    false,
    true,
    false,
    true,
  ]);

  // It runs out while the page is open
  const [now, last] = [vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(end()), end()];
  // The clock stands at the card's end while the button still says claim. The press finds that
  // they disagree and only redraws, without claiming or buying.
  page().monthbtnclick();
  now.mockRestore();
  expect([end(), ...state()]).toEqual([last, true, false, false, true]);

  // The first press buys the card for life and the second claims its reward for the day.
  page().lifecardbtnclick();
  page().lifecardbtnclick();
  expect([page().life.done.active, page().life.left.string]).toEqual([true, '永久有效']);
});

test('what has just been paid for is not for sale before the line has told so', async () => {
  const game = await enter('mid');
  game.open('showActiveUI', 41, undefined, 41);
  const { month } = game.panel(MonthCard)!;
  game.late(0.8);
  const button = month.buyButton.getComponentInChildren(Button)!.node;
  // The place is kept before the tap, so that later touches land on the same spot whatever the
  // page shows there by then.
  const { x, y } = button.toWorld();
  tap(button);
  toast.mockClear();
  // Runs up to 10 seconds in small steps and stops at the first toast, the moment the purchase is
  // announced.
  for (let i = 0; i < 100 && !toast.mock.calls.length; i++) director.run(0.1);
  const paid = game.me().own.recharge.totalRecharge;
  // Fifteen touches spread over 1.5 seconds, well past the delay of 0.8.
  for (let i = 0; i < 15; i++) {
    touch.begin(1, x, y);
    touch.end(1);
    director.run(0.1);
  }
  // The first value proves that a payment was made at all; without it, a difference of 0 would say
  // nothing.
  expect([paid > 0, game.me().own.recharge.totalRecharge - paid]).toEqual([true, 0]);
});

test('diamonds of the stages offer a payment only where one can pay', async () => {
  const game = await enter('mid');
  gameRoleDataManager.roleVo.vipLv = 1;
  // The closed case comes first, so the setting is left open for the tests that follow.
  for (const isClosed of [true, false]) {
    config.isCloseCharge = isClosed;
    const hub = game.open('WelfareUI', 17);
    expect(game.panel(BottomLine)!.chargeButton.active).toBe(!isClosed);
    // Closed each time, so that the next pass builds the page under the other setting.
    hub.onclose();
  }
});

test('who leaves before a payment is answered can touch everything, and finds what was bought there', async () => {
  const game = await enter('mid');
  const hub = game.open('showActiveUI', 41, undefined, 41);
  game.late(0.8);
  tap(game.panel(MonthCard)!.month.buyButton.getComponentInChildren(Button)!.node);
  // The panel closes while the payment is still unanswered.
  hub.onclose();
  const door = director.canvas.addChild(new Node('door', 40, 40), 90);
  // A button outside the panel that opens it again. It can only do so if nothing left over from
  // the closed one swallows the tap.
  door.addComponent(Button).clickEvents.push(() => uicreator.showActiveUI(41, undefined, 41));
  // Longer than the delay, so the answer arrives with no page open.
  director.run(1);
  tap(door);
  for (let i = 0; i < 20 && !director.canvas.getComponentInChildren(MonthCard); i++) director.run(0.1);
  // The new page offers the claim, so the purchase was recorded without the old one.
  expect(game.panel(MonthCard)!.month.claimButton.active).toBe(true);
});

test('signing in puts out the dots of tab and city; with midnight the next day can be signed', async () => {
  const game = await enter('new');
  // The gifts of the VIP levels are bought
  game.world.edit(game.me().userId, me => {
    me.own.welfare.superKacLog = [0, 1, 2];
  });
  const hub = game.open('WelfareUI', 9);
  const page = () => game.panel(dailySignInUI)!;
  const first = () => page().list.getData().array[0]!;
  // The dot of the signing-in tab, as the store keeps it.
  const isLit = () => welfareData.statusList[9];
  expect([first(), isLit()]).toMatchObject([{ id: 1, state: Claim.Ready }, true]);
  page().sign();
  // It keeps its place while it is looked at
  expect([first(), isLit()]).toMatchObject([{ id: 1, state: Claim.Taken }, false]);
  // The second signing of a day is refused by the server, and the code -1 becomes this toast.
  page().sign();
  expect(toast).toHaveBeenLastCalledWith('今日已经签到过');
  // The city's goes out once there are no free coins either, and the stages' diamonds were seen
  hub.strip.choose(17);
  director.run(0.3);
  hub.strip.choose(5);
  // Uses up the three free draws, which puts out the dot of the coins.
  for (let i = 0; i < 3; i++) game.panel(CopperCashUI)!.drawOne();
  const lit = hub.strip.tabs.filter(({ dot }) => dot?.()).map(({ type }) => type);
  // No tab is lit any more, and so the welfare as a whole isn't either.
  expect([lit, eventHubs.isLit('welfare')]).toEqual([[], false]);
  hub.strip.choose(9);

  game.nextDay();
  // Day 1 is taken, so day 2 now stands first and is ready.
  expect([first(), isLit()]).toMatchObject([{ id: 2, state: Claim.Ready }, true]);
});

test('the box of a week is opened once', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 9);
  const page = game.panel(dailySignInUI)!;
  const before = [...welfareData.totalSighInRewardLog];
  page.openBox(0);
  // The second try changes nothing: the log below still holds the box's id once.
  page.openBox(0);
  expect([before, welfareData.totalSighInRewardLog, page.sum.string]).toEqual([[], [1007], '累计7天']);
});

test('coins are free until the free draws are used up, then cost diamonds', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 5);
  const page = game.panel(CopperCashUI)!;
  const state = () => [page.left.string, page.price.string, page.dot.active, welfareData.statusList[5]];
  expect(state()).toEqual(['可用免费次数:3/3', '免费', true, true]);
  // Five draws with only three free ones left are turned down before anything is sent.
  page.drawFive();
  expect(toast).toHaveBeenLastCalledWith('剩余免费次数不足五次');
  const { coins, diamond } = game.me();
  for (let i = 0; i < 3; i++) page.drawOne();
  // Coins went up while the diamonds stayed the same, so all three draws were free.
  expect([game.me().coins > coins, game.me().diamond]).toEqual([true, diamond]);
  expect(state()).toEqual([expect.stringContaining('钻石可兑换次数'), '10', false, false]);
  page.drawOne();
  // The price on the label is the price that was taken.
  expect(diamond - game.me().diamond).toBe(10);
});

test('the growth fund is bought once, and each row is claimed in its place', async () => {
  const game = await enter('mid');
  game.open('WelfareUI', 2);
  const page = game.panel(GrowthFundUI)!;
  const rows = () => page.list.getData().array;
  const buttons = () => [page.buyButton, page.chargeButton, page.bought].map(({ active }) => active);
  // Claiming without the fund ends in a toast.
  rows()[0]!.claim!();
  expect(toast).toHaveBeenLastCalledWith('没有购买');
  page.buy();
  expect(toast).toHaveBeenLastCalledWith('钻石不足');
  // The refused purchase leaves the buy button showing and the rows idle.
  expect([buttons(), rows()[0]!.isIdle]).toEqual([[true, false, false], true]);
});

test('each feast of a day lights the welfare, is had once, and gives what its page says', async () => {
  const game = await enter('mid');
  // Sets the world to an hour of its present day, half a minute past the given minute, and the
  // client's clock to match. `seconds` counts in seconds and `ahead` in milliseconds, hence the
  // factor of 1000.
  const clock = (hour: number, minute = 0) => {
    const now = new Date(1000 * game.world.seconds());
    game.world.state.ahead += now.setHours(hour, minute, 30, 0) - 1000 * game.world.seconds();
    timeUtil.initServerTime(game.world.seconds());
  };
  const isLit = () => [!!welfareData.statusList[3], eventHubs.isLit('welfare')];
  game.open('WelfareUI', 3);
  const page = game.panel(EmperorfeastUI)!;
  const states = () => page.list.getData().array.map(({ state }) => state);
  const { Below, Ready, Taken } = Claim;
  const held = () => packageData.getItemNumByXmlId(20_068);
  const before = [held(), game.me().prestige];
  // Before the first feast a press brings nothing.
  page.surebtn();
  expect([states(), held()]).toEqual([[Below, Below, Below], before[0]]);

  // The page and the city each look again at the hour
  clock(12);
  // Gives the page's countdown time to notice the hour and draw again; the store has to be
  // refreshed separately.
  director.run(1.5);
  welfareData.refreshFeast();
  expect([states(), isLit()[0]]).toEqual([[Ready, Below, Below], true]);
  page.surebtn();
  page.surebtn();
  // Two presses brought the five items of one feast, and the dot went out with the first.
  expect([states(), isLit()[0], held() - before[0]!]).toEqual([[Taken, Below, Below], false, 5]);
  // Some of it has come back in these hours, too
  expect(game.me().prestige - before[1]!).toBeGreaterThanOrEqual(300);
  // Half past six in the evening: the noon feast is over, the second is on and the third is still
  // to come.
  clock(18, 30);
  welfareData.refreshFeast();
  expect(isLit()[0]).toBe(true);
  director.run(1.5);
  expect(page.list.getData().array.map(({ progress }) => progress)).toEqual(['已散席', '开席中', '未开席']);
});
