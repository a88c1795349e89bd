/*
 * Tests the VIP panel in a simulated world, from the texts of the privileges to buying a level's
 * gift, paging through the levels and the state at the top. The purchases are checked on both
 * sides: the marks on the gift, and the diamonds and log that the world keeps.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import config from '~/boot/config';
import rechargeInfo from '~/data/player/RechargeInfo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { privilegeText } from './privileges';
import vipTxtItem from './vipTxtItem';

const toast = vi.fn();
// The mock is shared, so it is emptied before each test; otherwise a last call could stem from the
// test before.
beforeEach(() => {
  toast.mockReset();
  vi.spyOn(uicreator, 'showToast').mockImplementation(toast);
});

// A column in braces gives way to its number, a column the row lacks becomes 0, and a text without
// braces stays as it is.
it.each([
  ['每日可扫荡{buyMoppingTimes}次', '每日可扫荡3次'],
  ['背包增加{bag}格', '背包增加0格'],
  ['无需等待', '无需等待'],
])('a privilege: %s', (text, shown) => expect(privilegeText(text, { buyMoppingTimes: 3 })).toBe(shown));

it('each VIP level sells its gift once to who has reached it; only a lack of diamonds leads to more', async () => {
  const game = await enter('mid');
  const charge = vi.spyOn(rechargeInfo, 'choseRecharge').mockImplementation(() => {});
  const panel = game.open('showVipUI');
  // In order: can be bought, locked with the text of the lock or false, already bought, and
  // whether the price is white, which it isn't while diamonds are lacking.
  const marks = () => {
    const { buyButton, locked, bought, opens, prices } = panel.gift;
    return [
      buyButton.active,
      locked.active && opens.string,
      bought.active,
      prices[0]!.node.color === 0xffffff,
    ];
  };
  // 15 diamonds are less than 180
  expect([panel.vipLevel, panel.upVipT.string, marks()]).toEqual([2, 'VIP3', [true, false, false, false]]);
  // 200 diamonds pay for the 180 of gift 2 and leave 20.
  game.world.edit(game.me().userId, me => {
    me.diamond = 200;
  });
  panel.buySuperKacRequest();
  expect([game.me().diamond, game.me().own.welfare.superKacLog, marks()[2]]).toEqual([20, [2], true]);
  // A second try must neither charge nor log anything more.
  panel.buySuperKacRequest();
  expect(game.me().diamond).toBe(20);

  // One step on is level 3, above the player's 2, so the gift is locked, and trying to buy it ends
  // in a toast.
  panel.clickHandler(undefined, 2);
  expect(marks()).toEqual([false, 'VIP3开启', false, false]);
  // It says what it costs, too
  const { asked, oldPrice, prices } = panel.gift;
  expect([asked.active, prices[0]!.string, oldPrice.node.active]).toEqual([true, '240', true]);
  panel.buySuperKacRequest();
  expect(toast).toHaveBeenLastCalledWith(Lang[100475]);
  // Three steps back lead from 3 to 0, the lowest level.
  for (let level = 3; level > 0; level--) panel.clickHandler(undefined, 1);
  expect([panel.vip_last_normal.active, panel.vip_next_normal.active]).toEqual([false, true]);
  expect(game.panel(vipTxtItem)!.text.string).toContain('1.');

  // The gift of level 0 is open to the player, but 20 diamonds are too few. While paying is closed
  // there is only a toast and the panel stays; once it is open, the recharge is called and the
  // panel closes.
  config.isCloseCharge = true;
  panel.buySuperKacRequest();
  expect([toast.mock.lastCall, charge.mock.calls.length, panel.isValid]).toEqual([[Lang[100324]], 0, true]);
  config.isCloseCharge = false;
  panel.buySuperKacRequest();
  expect([charge.mock.calls.length, panel.isValid]).toEqual([1, false]);
  charge.mockRestore();
});

it('sells the gift that it shows, also before its first answer has come', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    me.diamond = 200;
  });
  // Answers now come late, so the price and the purchase must rest on what the client knew when
  // the panel opened.
  game.late(0.8);
  const { gift } = game.open('showVipUI');
  gift.buy();
  expect([gift.prices[0]!.string, game.me().diamond]).toEqual(['180', 20]);
});

it('the highest VIP level has nothing ahead', async () => {
  const game = await enter('max');
  game.world.edit(game.me().userId, me => {
    // No row follows level 18, so the bar is full and all that speaks of a next level is empty or
    // hidden.
    Object.assign(me, { vipLv: 18, totalRecharge: 12_000_000 });
  });
  const panel = game.open('showVipUI');
  const { progress, noMax, progressT, vip_next_normal: next } = panel;
  expect([progress.progress, noMax.active, progressT.string, next.active]).toEqual([1, false, '', false]);
});
