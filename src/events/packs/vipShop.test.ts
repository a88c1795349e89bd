/*
 * Follows a purchase in the VIP shop to the draws it unlocks, using the shop and the draw panel in
 * turn. The first test is refused a draw, buys one pack and then draws once a day for four days
 * after the shop has closed. The second starts with a player for whom a single draw ends it all.
 */
import { expect, test, vi } from 'vitest';
import { hasLimitedPurchase } from '~/data/offers';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import choujiangUI from './choujiangUI';
import vipLimitShopUI from './vipLimitShopUI';

vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('a pack of the VIP shop is bought once and unlocks a draw a day, also when the shop is over', async () => {
  const game = await enter('mid');
  const shop = game.open('showVipLimitShopUI');
  shop.btn_xunbao();
  game.panel(choujiangUI)!.btn_choujiang();
  expect(toast).toHaveBeenLastCalledWith('奖池经验不足');
  gameContext.closePanel(game.panel(choujiangUI)!.node);

  const state = () => [shop.buyButton.active, shop.bought.active, shop.drawDot.active];
  shop.buy();
  expect(state()).toEqual([false, true, true]);
  // Another pack can still be bought, while the dot stays lit, as it tells of draws and not of the
  // pack on show.
  shop.btnHandle(undefined, 4);
  expect([state(), shop.name.string]).toEqual([[true, false, true], '648礼包']);

  game.nextDay();
  // The window is over, the draws are not
  expect([game.panel(vipLimitShopUI), hasLimitedPurchase()]).toEqual([undefined, true]);
  const won = () => game.me().own.vipShop;
  // Days 1 to 3 leave drawId at 1; the fourth draw moves it to 2 and uses up what was unlocked.
  // Each day's second try is refused.
  for (let day = 1; day <= 4; day++) {
    const panel = game.open('showChoujiangUI');
    panel.btn_choujiang();
    expect(won().drawId).toBe(day < 4 ? 1 : 2);
    panel.btn_choujiang();
    expect(toast).toHaveBeenLastCalledWith('今日次数用完，请明日再来');
    gameContext.closePanel(panel.node);
    // Nothing is left that was unlocked
    expect(hasLimitedPurchase()).toBe(day < 4);
    game.nextDay();
  }
});

test('with the last thing of the last group the draws close', async () => {
  const game = await enter('max');
  // One draw is enough here: the panel closes by itself and drawId ends at 5.
  game.open('showChoujiangUI').btn_choujiang();
  expect([game.panel(choujiangUI), hasLimitedPurchase(), game.me().own.vipShop.drawId]).toEqual([
    undefined,
    false,
    5,
  ]);
});
