/*
 * Plays through payments and timed offers against a simulated world and compares what the panels
 * show with what the player then owns. game.me() reads the world's record, while activeData and
 * roleVo are the client's copy, so a test can tell a payment that was booked from one the client
 * has heard of. Time, events and lost answers are set through game.world, and toasts or the way to
 * the recharge are replaced by spies where only the call matters.
 */
import { expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { type ChargeLogs, doubledBy } from '~/data/bonus';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import { director } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { setEvent } from '../../../world/events/schedule';
import CustomVipGiftUI from '../offers/CustomVipGiftUI';
import extremeGiftUI from '../offers/extremeGiftUI';
import flySkyMain from '../offers/flySkyMain';
import FirstRrchargePanel from './FirstRrchargePanel';
import FristRecharge2 from './FristRecharge2';
import type { Diamonds } from './RechargeItem';
import RechargeUI from './RechargeUI';

// Row 3 is looked up each time. Ids are compared whole, so 13 and 31 don't count as 3. A double of
// the event that is still unused goes before the row's own; once it is used, the row's own applies
// if rechargeLog lacks the row.
test.each<[string, ChargeLogs, boolean, ReturnType<typeof doubledBy>]>([
  ['never bought', {}, false, 'first'],
  ['bought', { rechargeLog: '13,3' }, false, undefined],
  ['the id of another', { rechargeLog: '13,31' }, false, 'first'],
  ['never bought, in the event', {}, true, 'event'],
  ['bought, in the event', { rechargeLog: '3' }, true, 'event'],
  ['the event used up', { rechargeLog: '3', rechargeDoubleLog: '13|3' }, true, undefined],
  ['its own double is left', { rechargeDoubleLog: '3' }, true, 'first'],
])('diamonds are doubled: %s', (_, logs, isEventOn, by) => {
  expect(doubledBy(3, logs, isEventOn)).toBe(by);
});

test('the first payment brings fourfold diamonds once, and its cross buys nothing', async () => {
  const game = await enter('new');
  const first = game.open('showFirstRechargeUI');
  const { diamond } = game.me();
  // Place 1 is below the best, so a question comes before any payment.
  first.btnclick(undefined, 1);
  const question = game.panel(FirstRrchargePanel)!;
  expect([question.chosen.string, question.chosenPrice.string]).toEqual(['240钻石', '6元']);
  // Closing the question must leave both the diamonds and the one chance untouched.
  gameContext.closePanel(question.node);
  expect([game.me().diamond, activeData.haveFirst]).toEqual([diamond, 0]);

  first.btnclick(undefined, 1);
  // This time the chosen payment is confirmed, which brings the 240 diamonds that the label
  // promised.
  game.panel(FirstRrchargePanel)!.btnclick(undefined, 1);
  expect([game.me().diamond, activeData.haveFirst]).toEqual([diamond + 240, 1]);
  expect(game.panel(FristRecharge2)).toBeUndefined();
  // With the first payment made, the same call now opens the ordinary recharge, where the 6 paid
  // count towards the 60 of the next level.
  rechargeInfo.choseRecharge();
  expect(game.panel(RechargeUI)!.reachedText.string).toBe('6/60');
});

test('a payment whose answer is lost is known after the new sign-in', async () => {
  const game = await enter('new');
  const first = game.open('showFirstRechargeUI');
  const { userId, diamond } = game.me();
  // The world books the payment but sends no answer. The last place asks no question, so the
  // diamonds arrive while the panel, knowing nothing, stays open.
  game.world.lines.get(userId)!.silent = ['recharge'];
  first.btnclick(undefined, 4);
  expect([game.me().diamond, first.isValid]).toEqual([diamond + 13_120, true]);
  // Signing in again brings haveFirst to the client, and the follower set in the panel's start
  // closes it.
  globalManager.reLogin();
  expect(game.panel(FristRecharge2)).toBeUndefined();
});

test('the bonus that is shown is the one that comes, also while the event doubles once more', async () => {
  const game = await enter('mid');
  const now = game.world.seconds();
  const event = { type: 4, beginTime: now, endTime: now + 3600, param: 0 };
  // Both sides must know of the event: the world to pay the double, the client to show it.
  game.world.state.events.push(event);
  activeData.updateInfo(event);
  const panel = game.open('showRechargeUI', undefined);
  const bonuses = [0, 1, 2].map(() => {
    director.run(0.3);
    const { row, bonus } = panel.rows._data.array.at(-1) as Diamonds;
    const { diamond } = game.me();
    // The bonus was read before paying, so it is the promise that is compared with the gain.
    panel.buy(row);
    expect(game.me().diamond - diamond).toBe(row.firstNum + bonus);
    return bonus;
  });
  // The last row is bought three times: first with the event's double, then with its own, and at
  // last with the plain bonus of 216. Buying in the event therefore doesn't use up the row's own
  // double.
  expect(bonuses).toEqual([6480, 6480, 216]);
});

test('offers with a clock are bought once, and gone when it runs out', async () => {
  // With zero days event 101 isn't running at first, which is why showExtremeGift further down
  // gives a toast and no panel.
  const game = await enter('mid', world => setEvent(world, 101, { days: 0 }));
  const { roleVo } = gameRoleDataManager;
  const { diamond, userId } = game.me();
  game.open('showCustomVipGiftUI').buy();
  expect([game.me().diamond - diamond, roleVo.vipSupplyEndTime]).toEqual([600, 0]);
  expect(game.panel(CustomVipGiftUI)).toBeUndefined();

  uicreator.showFlySky();
  expect(game.panel(flySkyMain)!.powerLine.active).toBe(false);
  // The end is moved one second into the past, and the open panel has to go by itself.
  game.world.edit(userId, me => {
    me.flySkyEndTime = game.world.seconds() - 1;
  });
  expect(game.panel(flySkyMain)).toBeUndefined();

  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  uicreator.showExtremeGift();
  expect([game.panel(extremeGiftUI), toast.mock.lastCall]).toEqual([undefined, [Lang[100404]]]);
  const now = game.world.seconds();
  // Now the client learns that the event is on, so the card opens and can be bought.
  activeData.updateInfo({ type: 101, beginTime: now, endTime: now + 3600, param: 0 });
  const card = game.open('showExtremeGift');
  card.buy();
  director.run(0.3);
  expect([card.buyButton.active, card.bought.active, activeData.buyedLiveCard]).toEqual([false, true, 1]);
});

test('a zero gift tells its day before a lack of diamonds, and pays back by letter the next day', async () => {
  const game = await enter('mid');
  const { userId } = game.me();
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const paying = vi.spyOn(rechargeInfo, 'choseRecharge').mockImplementation(() => {});
  const panel = game.open('showZeroBuyGiftUI');
  // This pack opens on day 30. The toast must name that day, and no way to a payment may open.
  panel.refreshMidInfo(2);
  panel.btn_buyGift();
  expect([toast.mock.lastCall, paying.mock.calls.length]).toEqual([[format(Lang[105081], 30)], 0]);
  // The first pack is on sale, but the player has too few diamonds: now the recharge is called
  // once.
  panel.refreshMidInfo(0);
  panel.btn_buyGift();
  expect([toast.mock.lastCall, paying.mock.calls.length]).toEqual([[Lang[100324]], 1]);
  // With paying closed the count stays at 1. config is shared by the tests, so the flag is set
  // back at once.
  config.isCloseCharge = true;
  panel.btn_buyGift();
  config.isCloseCharge = false;
  expect(paying).toHaveBeenCalledTimes(1);

  game.world.edit(userId, me => {
    me.diamond = 400;
  });
  // The pack costs 300, so 400 leaves 100. The second press must change nothing.
  panel.btn_buyGift();
  panel.btn_buyGift();
  expect([game.me().diamond, panel.goods.bought.active]).toEqual([100, true]);
  game.world.setDay(game.world.day() + 1);
  // Two edits that alter nothing follow the change of day, yet just one letter may come, with the
  // 300 that were paid.
  game.world.edit(userId, () => {});
  game.world.edit(userId, () => {});
  const letters = game.me().own.letters.filter(({ title }) => title.endsWith('##4'));
  expect(letters.map(({ rewards }) => JSON.parse(rewards))).toMatchObject([[{ itemId: 10_002, num: 300 }]]);
});
