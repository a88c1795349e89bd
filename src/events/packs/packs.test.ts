import { expect, test } from 'vitest';
import { Sale } from '~/data/kit/offer';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import { enter } from '~/testing';
import everydayGiftsUI from './everydayGiftsUI';
import HolyStoneCardUI from './HolyStoneCardUI';
import HolyStoneShopUI from './HolyStoneShopUI';
import RoyaltReasure from './RoyaltReasure';

test('a gift of resources opens for what is lacking, pays at once and day by day, and lights its tab', async () => {
  const game = await enter('late');
  game.open('showActiveUI', 41, undefined, 40, 9);
  const page = game.panel(RoyaltReasure)!;
  const { strip } = page;
  expect(strip.tabs.find(({ type }) => type === strip.chosen)?.caption).toBe('星力礼包');
  const state = () => [
    page.first.claimButton.active,
    page.daily.claimButton.active,
    page.buyButton.active,
    !!activeData.getStateByType(40),
  ];
  const seen = [state()];
  for (const press of ['buy', 'claimDaily', 'claimFirst'] as const) {
    page[press]();
    seen.push(state());
  }
  expect(seen).toEqual([
    [false, false, true, false],
    [true, true, false, true],
    [true, false, false, false],
    [false, false, false, false],
  ]);
  const { resGiftLog, resGiftFirstLog } = game.me().own.recharge;
  expect([resGiftLog, resGiftFirstLog]).toEqual([String(strip.chosen), String(strip.chosen)]);
});

test('holy stones come from their cards and buy what a day and a week offer; who lacks them is led to the cards', async () => {
  const game = await enter('late');
  game.open('showActiveShopUI', 41);
  const shop = game.panel(HolyStoneShopUI)!;
  const goods = () => shop.list.getData().array;
  const [first] = goods();
  shop.buy(first!);
  const cards = game.panel(HolyStoneCardUI)!;
  const state = () => [
    cards.month.buyButton.active,
    cards.month.claimButton.active,
    !!activeData.getStateByType(12),
  ];
  const seen = [state()];
  for (let i = 0; i < 2; i++) {
    cards.monthbtnclick();
    seen.push(state());
  }
  expect(seen).toEqual([
    [true, false, false],
    [false, true, true],
    [true, false, false],
  ]);
  expect(game.me().superStone).toBe(30);

  for (let i = 0; i < 5; i++) shop.buy(goods()[0]!);
  // Sold out comes before a lack, and the row keeps its place
  expect([goods()[0], shop.held.string]).toMatchObject([{ id: first!.id, sale: Sale.Out, left: 0 }, '5']);
  shop.toggleHandler(undefined, 2);
  expect(goods().map(({ sale }) => sale)).toEqual(goods().map(() => Sale.Dear));
  expect(game.me().diamond).toBe(2600 - 50);

  // Tomorrow there are others, and all can be had again
  game.nextDay();
  const [next] = game.panel(HolyStoneShopUI)!.list.getData().array;
  expect([next!.id === first!.id, next!.left]).toEqual([false, 5]);
});

test("a day's packs leave the list when they are sold out, with the last one the panel goes; tomorrow there are others", async () => {
  const game = await enter('mid');
  const panel = game.open('showEverydayGiftsUI');
  const packs = () => panel.list.getData().array;
  const [first] = packs();
  for (let i = 0; i < first!.left; i++) panel.buy(first!);
  expect(packs().map(({ left }) => left)).toEqual([2, 1]);
  // Not one more, and nothing is paid for it
  const paid = game.me().own.recharge.totalRecharge;
  panel.buy(first!);
  expect(game.me().own.recharge.totalRecharge).toBe(paid);

  game.nextDay();
  expect(packs()).toHaveLength(3);
  expect(packs()[0]!.things).not.toBe(first!.things);

  for (const pack of packs()) for (let i = 0; i < pack.left; i++) panel.buy(pack);
  expect([game.panel(everydayGiftsUI), summonData.judgeMianIcon()]).toEqual([undefined, false]);
});
