/*
 * Drives the pass panel against a test world and checks that changes to the player made there
 * reach the panel and its red dots. The first test counts up a task, claims it twice and passes
 * into a new day; the second raises a player's level before he buys and then claims free and paid
 * rewards. A refused claim shows up only as the last toast, so each toast is checked right after
 * the press that caused it.
 */
import { expect, test, vi } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { notesOf } from '../../../world/events/notes';
import { raisePass } from '../../../world/events/pass';
import { periodOf } from '../../../world/events/schedule';
import { count } from '../../../world/tasks';
import GatePassBuyUI from './GatePassBuyUI';
import type GatePassUI from './GatePassUI';
import secretOrderData from './SecretOrderData';

vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showObtainList').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('what is done anywhere moves the pass; a claimed task raises it, and a new day has new ones', async () => {
  const game = await enter('mid');
  const panel = game.open('showSecretOrderUI');
  panel.toggleHandler(undefined, 2);
  // Looks the row up anew on each call, so a redrawn list is seen; the "!" is for the types only,
  // and the row may really be missing.
  const wishes = () => panel.taskView.getData().array.find(({ text }) => text.startsWith('许愿'))!;
  expect([wishes().progress, wishes().state]).toEqual(['(0/3)', Claim.Below]);
  game.world.edit(game.me().userId, me => count(me, 21, 3));
  expect([wishes().progress, wishes().state, secretOrderData.redList[1]]).toEqual([
    '(3/3)',
    Claim.Ready,
    true,
  ]);
  // The second claim must add nothing: progress stands at 20, not 40.
  wishes().claim!();
  wishes().claim!();
  expect([panel.progress.string, wishes().state]).toEqual(['20/100', Claim.Taken]);
  game.nextDay();
  expect([wishes().state, panel.progress.string]).toEqual([Claim.Below, '20/100']);

  // Whoever comes back to the tasks finds those of the day
  panel.taskToggleHandler(undefined, 2);
  expect(wishes()).toBeUndefined();
  // Leaving the tasks and coming back drops the inner choice of tab, so the row is found again.
  panel.toggleHandler(undefined, 1);
  panel.toggleHandler(undefined, 2);
  expect(wishes().state).toBe(Claim.Below);
});

test('who buys late takes what is paid for of all his levels with one press', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    const period = periodOf(game.world, 83, me)!;
    const blank = () => ({ level: 0, exp: 0, isVip: false, log: [] });
    // 250 is enough for level 2 but not for 3, which the first refusal needs.
    raisePass(notesOf(me, period, blank), 250);
  });
  secretOrderData.initData();
  const panel: GatePassUI = game.open('showSecretOrderUI');
  expect([panel.level.string, secretOrderData.redList[0]]).toEqual(['2', true]);
  panel.claim(3, 0);
  expect(toast).toHaveBeenLastCalledWith('密令等级不足');
  panel.claim(1, 1);
  expect(toast).toHaveBeenLastCalledWith('购买进阶后可领取');
  panel.claim(1, 0);
  panel.claim(2, 0);
  // Level 0 has nothing for everybody: the dot goes out
  expect(secretOrderData.redList[0]).toBe(false);

  panel.clickBuy();
  game.panel(GatePassBuyUI)!.btnclick();
  expect([game.panel(GatePassBuyUI), secretOrderData.redList[0]]).toEqual([undefined, true]);
  expect([panel.buyButton.active, panel.bought.active]).toEqual([false, true]);
  // Read after the purchase, so that the 200 come from the one press alone.
  const { diamond } = game.me();
  panel.clickGet();
  expect([secretOrderData.redList[0], game.me().diamond - diamond]).toEqual([false, 200]);
  panel.clickGet();
  expect(toast).toHaveBeenLastCalledWith('没有可领取的');
  gameContext.closePanel(panel.node);
});
