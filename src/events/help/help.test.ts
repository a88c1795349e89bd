/*
 * Plays through the help boxes and their shops in a test world, with panels opened as in the game
 * and time moved by hand. The first test is one long story in which each part builds on the boxes
 * and friends left by the part before, so its steps can't change places. Toasts are caught rather
 * than shown, and both tests read the latest one.
 */
import { expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import wildBossData from '~/data/stores/WildBossData';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import ForHelpFunctionTest from './ForHelpFunctionTest';
import ForHelpShopUI from './ForHelpShopUI';

const HOUR = 3_600_000;
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
// The player closes it at once
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation((_, closed) => closed?.());

test('the first box leads to the panel of friends, who come, grow and pay by the clock', async () => {
  const game = await enter('late');
  const first = game.open('showFirstforhelpUI');
  first.receive();
  // The second press makes the first one's timer drop out, so one box opens instead of two.
  // Running 3 seconds covers the 2 that share() waits.
  first.receive();
  director.run(3);
  const ui = game.panel(ForHelpFunctionTest)!;
  expect([first.isValid, wildBossData.forhelpdata.sumTimes, game.me().own.help.opened.length]).toEqual([
    false,
    1,
    1,
  ]);
  const boxes = () => ui.times.getData().array;
  // A row that can be claimed stands first; once taken it moves to the end, where the next line
  // finds it.
  boxes()[0]!.claim!();
  expect(boxes().at(-1)).toMatchObject({ text: '累计1次', state: Claim.Taken });

  // Each share opens one, until there is too long to wait
  game.world.state.ahead += 1000;
  // Two of the three tries open a box, taking the sum from 1 to 3. The last meets a wait of at
  // least 600 seconds and gets the toast.
  for (let i = 0; i < 3; i++) {
    ui.getBoxGifts();
    director.run(2.5);
  }
  expect([wildBossData.forhelpdata.sumTimes, toast.mock.lastCall?.[0]]).toEqual([
    3,
    expect.stringMatching(/^\d+:\d+后才能再开宝箱$/),
  ]);

  game.world.state.ahead += 150 * HOUR;
  wildBossData.getforhelpdata(() => ui.draw());
  const friend = () => ui.friends.getData().array[0]!;
  // Places 2 and 3 hold the dots of the tabs for helpers and for grown friends.
  const waits = () => [wildBossData.redList[2], wildBossData.redList[3]];
  ui.tabs.choose(2);
  expect([friend().state, ui.friends.getData().array.length, waits()]).toEqual([
    Claim.Ready,
    10,
    [true, true],
  ]);
  for (const tab of [2, 3]) {
    ui.tabs.choose(tab);
    for (const row of ui.friends.getData().array) if (row.state === Claim.Ready) ui.claimFriend(row);
  }
  expect(waits()).toEqual([false, false]);

  ui.tabs.choose(5);
  const before = gameRoleDataManager.roleVo.helpCoins;
  // Read before the claim, which sets the value in the record to 0.
  const { value = 0 } = friend();
  ui.claimFriend(friend());
  expect([value > 0, gameRoleDataManager.roleVo.helpCoins - before, friend().state]).toEqual([
    true,
    value,
    Claim.Below,
  ]);
  // The last place has no coins to give back, so a toast comes instead of a request.
  ui.claimFriend(ui.friends.getData().array.at(-1)!);
  expect(toast).toHaveBeenLastCalledWith('当前没有可领取的');
});

test('each help shop takes its own coin, and knows what was bought whichever is opened first', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    me.beHelpCoins = 400;
  });
  const open = (tab: number) => {
    uicreator.showForhelpShopUI(tab, undefined as never);
    return game.panel(ForHelpShopUI)!;
  };
  const shop = open(1);
  // Opening on shop 1 and changing to 2 makes the second shop fetch its own record.
  shop.tabs.choose(2);
  const last = () => shop.list.getData().array.find(({ id }) => id === 2306)!;
  expect(last()).toMatchObject({ sale: Sale.Open, limits: '剩余次数：1次' });
  // The first purchase uses up both the quota of 1 and the 400 coins, so the second must fail and
  // leave the log at 1.
  shop.buy(last());
  shop.buy(last());
  expect([last().sale, game.me().beHelpCoins, shop.held.string]).toEqual([Sale.Bought, 0, '0']);
  expect(toast).toHaveBeenLastCalledWith('条件不足，无法兑换');
  expect(game.me().own.shopLog[2306]).toBe(1);
});
