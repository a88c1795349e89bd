/*
 * Plays the pages of the packs in a simulated game: enter gives a player at a named stage,
 * handlers are called as presses would, and then both the page and the player's record are read.
 * Two tables test the day rules of the fund and of the investment without any page. Toasts and the
 * award layer are replaced for the whole run of these tests, and nothing here resets them, so the
 * checks on toasts look at the last call.
 */
import { expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { investedDay } from '~/data/events/investment';
import { fundDay, fundState } from '~/data/events/superFunds';
import { DAY } from '~/data/kit/days';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import { director } from '~/engine';
import { buttonsIn, enter, textsIn } from '~/testing';
import { DayTile } from '~/ui/kit/dayList';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import MonthCard from '../welfare/MonthCard';
import ChargeBaseGoldUI from './ChargeBaseGoldUI';
import DiamondInvestUI from './DiamondInvestUI';
import everydayGiftsUI from './everydayGiftsUI';
import HolyStoneCardUI from './HolyStoneCardUI';
import HolyStoneShopUI from './HolyStoneShopUI';
import RoyaltReasure from './RoyaltReasure';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

test('a gift of resources opens for what is lacking, pays at once and day by day, and lights its tab', async () => {
  const game = await enter('late');
  game.open('showActiveUI', 41, undefined, 40, 9);
  const page = game.panel(RoyaltReasure)!;
  const { strip } = page;
  expect(strip.tabs.find(({ type }) => type === strip.chosen)?.caption).toBe('星力礼包');
  // In order: the one-time reward waits, the daily one waits, the gift is for sale, the event's
  // dot is lit.
  const state = () => [
    page.first.claimButton.active,
    page.daily.claimButton.active,
    page.buyButton.active,
    !!activeData.getStateByType(40),
  ];
  const seen = [state()];
  // The daily reward is claimed before the one-time one on purpose of the third row: there the dot
  // is already out although the first reward still waits.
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
  // Each log holds the gift's id once, so the two claims were kept apart.
  const { resGiftLog, resGiftFirstLog } = game.me().own.recharge;
  expect([resGiftLog, resGiftFirstLog]).toEqual([String(strip.chosen), String(strip.chosen)]);

  // When its days are over it is for sale again, with all that it brings
  game.nextDay(30);
  // The panel is looked up again after the days have passed. The one-time reward no longer counts
  // as taken, since a new purchase brings it once more.
  const { first, buyButton } = game.panel(RoyaltReasure)!;
  expect([first.taken.active, buyButton.active]).toEqual([false, true]);
});

test('while charging is closed a price says so', async () => {
  const game = await enter('late');
  const { totalRecharge } = game.me().own.recharge;
  config.isCloseCharge = true;
  const packs = game.open('showEverydayGiftsUI');
  packs.buy(packs.list.getData().array[0]!);
  // Charging is opened again before the expectation: a failing one throws, and the shared config
  // would stay closed for the tests after it.
  config.isCloseCharge = false;
  expect([toast.mock.lastCall, game.me().own.recharge.totalRecharge]).toEqual([
    ['功能暂未开启'],
    totalRecharge,
  ]);
});

test('holy stones come from their cards and buy what a day and a week offer; who lacks them is led to the cards', async () => {
  const game = await enter('late');
  game.open('showActiveShopUI', 41);
  const shop = game.panel(HolyStoneShopUI)!;
  const goods = () => shop.list.getData().array;
  const [first] = goods();
  // The player has no stones yet, so this purchase ends in lacks, which opens the page with the
  // cards.
  shop.buy(first!);
  const cards = game.panel(HolyStoneCardUI)!;
  const state = () => [
    cards.month.buyButton.active,
    cards.month.claimButton.active,
    !!activeData.getStateByType(12),
  ];
  const seen = [state()];
  // One handler serves both steps: the first press buys the card and the second claims its stones,
  // as the rows below show.
  for (let i = 0; i < 2; i++) {
    cards.monthbtnclick();
    seen.push(state());
  }
  expect(seen).toEqual([
    [true, false, false],
    [false, true, true],
    [true, false, false],
  ]);
  director.run(0.1);
  expect([game.me().superStone, shop.held.string]).toEqual([30, '30']);

  // The offer is fetched anew for each purchase because its text changes with it. The fifth leaves
  // nothing to buy and therefore no text; together the five take the stones from 30 down to 5.
  const limits = [0, 1, 2, 3, 4].map(() => {
    shop.buy(goods()[0]!);
    return goods()[0]!.limits;
  });
  expect(limits).toEqual(['剩余次数：4', '剩余次数：3', '剩余次数：2', '剩余次数：1', undefined]);
  // That comes before a lack, and the row keeps its place
  expect([goods()[0], shop.held.string]).toMatchObject([{ id: first!.id, sale: Sale.Bought, left: 0 }, '5']);
  shop.toggleHandler(undefined, 2);
  // The 5 stones that are left do not reach for anything in the weekly shop.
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
  // The offer from the first listing is kept, so it can be pressed again below after it has left
  // the list.
  for (let i = 0; i < first!.left; i++) panel.buy(first!);
  expect(packs().map(({ left }) => left)).toEqual([2, 1]);
  // Not one more, and nothing is paid for it
  const paid = game.me().own.recharge.totalRecharge;
  panel.buy(first!);
  expect(game.me().own.recharge.totalRecharge).toBe(paid);

  game.nextDay();
  expect(packs()).toHaveLength(3);
  expect(packs()[0]!.things).not.toBe(first!.things);

  // The outer loop asks for the list once, and showGoods hands over a new array each time. Packs
  // vanishing from the page therefore do not make the loop skip any.
  for (const pack of packs()) for (let i = 0; i < pack.left; i++) panel.buy(pack);
  expect([game.panel(everydayGiftsUI), summonData.judgeMianIcon()]).toEqual([undefined, false]);
});

const { Below, Ready, Taken } = Claim;

// The numbers are the days already taken, whether today's was taken, and the seconds until the
// end; the expected states start at day 1. With 4 days taken and the flag at 0, day 5 is ready and
// day 6 is not. With the flag at 1 the next day has to wait, and at -1 second the fund is over, so
// day 2 never opens.
test.each([
  ['bought today', 0, 0, 100, [Ready, Below, Below]],
  ['taken today', 1, 1, 100, [Taken, Below, Below]],
  ['four days, today is open', 4, 0, 100, [Taken, Taken, Taken, Taken, Ready, Below]],
  ['all days', 30, 0, 100, [Taken, Taken, Taken]],
  ['over with days left', 1, 0, -1, [Taken, Below, Below]],
])('days of a fund: %s', (_, days, flag, left, states) => {
  const told = { superFund2EndTime: 1000 + left, superFund2Days: days, superFund2DailyFlag: flag };
  const state = fundState(told, 2, 1000);
  expect(states.map((_each, i) => fundDay(state, i + 1))).toEqual(states);
});

test('a fund asks for the month card, pays a day at a time, and tomorrow the next one', async () => {
  const game = await enter('mid');
  const hub = game.open('showActiveUI', 64);
  // The page is looked up at each use, because the hub changes pages in the course of this test.
  const page = () => game.panel(ChargeBaseGoldUI)!;
  const days = () =>
    page()
      .list.getData()
      .array.map(({ state }) => state);
  const paid = () => game.me().own.recharge.totalRecharge;
  const before = paid();
  page().buy();
  expect([paid(), page().held.active]).toEqual([before, false]);
  // Without the month card nothing was paid; confirming leads to the card's page, and the fund is
  // bought after returning to its tab. The 128 further down are both purchases together.
  game.panel(ConfirmLayer)!.sureBtnClick();
  game.panel(MonthCard)!.monthbtnclick();
  hub.strip.choose(64);
  page().buy();
  expect([paid() - before, days().slice(0, 2), !!activeData.getStateByType(64)]).toEqual([
    30 + 98,
    [Ready, Below],
    true,
  ]);
  // The claim goes to the first day that is ready; if there is none, nothing happens.
  const claim = () =>
    page()
      .list.getData()
      .array.find(({ state }) => state === Ready)
      ?.claim?.();
  claim();
  expect([days().slice(0, 2), !!activeData.getStateByType(64)]).toEqual([[Taken, Below], false]);
  game.nextDay();
  expect(days().slice(0, 3)).toEqual([Taken, Ready, Below]);
  // Once each: the other one is still for sale
  page().toggleHandler(undefined, 2);
  expect([page().offer.active, page().price.string]).toEqual([true, '328元']);

  // Nothing lies ahead of one that has run out
  game.world.edit(game.me().userId, me => {
    // The end is put one second into the past. This changes the simulated server's record, so the
    // client has to ask for it before the page can show it.
    me.own.recharge.superFund1EndTime = game.world.seconds() - 1;
  });
  activeData.askServerData();
  page().toggleHandler(undefined, 1);
  expect(page().list.getData().array[2]).toMatchObject({ state: Below, mark: '已过期' });
  expect(page().list.node.getComponentInChildren(DayTile)!.ahead.string).toBe('已过期');
});

test('who buys the second fund has its first day in sight, however far the other one is', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, ({ own: { recharge } }) => {
    const end = game.world.seconds() + 10 * DAY;
    // With 20 days taken and the end still 10 days off, day 21 is the one to claim.
    Object.assign(recharge, { monthcard1EndTime: end, superFund1EndTime: end, superFund1Days: 20 });
  });
  activeData.askServerData();
  game.open('showActiveUI', 64);
  const page = game.panel(ChargeBaseGoldUI)!;
  const inSight = () => {
    // Half a second of engine time passes before looking. The day is then read from the texts
    // beside the first claim button found, and without such a button the result is undefined.
    director.run(0.5);
    const claim = buttonsIn(page.list.node).find(({ node }) => node.name === 'claimButton');
    return claim && textsIn(claim.node.parent!).match(/\d+天/)?.[0];
  };
  const seen = [inSight()];
  page.toggleHandler(undefined, 2);
  page.buy();
  seen.push(inSight());
  page.toggleHandler(undefined, 1);
  // The last look comes after switching back, which shows that the first fund returns to day 21
  // and does not keep the place of the second.
  expect([...seen, inSight()]).toEqual(['21天', '1天', '21天']);
});

// The numbers are the current day, the log and the share's own day, which is also its index in the
// log. There 0 means not taken, 1 taken late and 2 taken on its day. On day 3 with 0 at index 1,
// share 1 is ready at the old, lower reward; a 2 there keeps the full one on display. Share 4 on
// day 5 lies past a log that ends at index 3, so it cannot be claimed.
test.each([
  ['before it is made', 0, '', 1, [Below, 'now']],
  ['on its day', 3, '0|2|0|0', 3, [Ready, 'now']],
  ['missed', 3, '0|0|0|0', 1, [Ready, 'old']],
  ['taken late', 3, '0|1|0|0', 1, [Taken, 'old']],
  ['taken on its day', 3, '0|2|0|0', 1, [Taken, 'now']],
  ['beyond the log', 5, '0|2|0|0', 4, [Below, 'old']],
  ['still ahead', 3, '0|2|0|0', 4, [Below, 'now']],
])('a share of the investment: %s', (_, diamondInvestDay, diamondInvestlog, id, told) => {
  const { state, rewards } = investedDay(
    { diamondInvestDay, diamondInvestlog },
    { id, nowReward: 'now', oldReward: 'old' },
  );
  expect([state, rewards]).toEqual(told);
});

test('invested diamonds come back day by day, less for who was away, and count as spent nowhere', async () => {
  const game = await enter('mid');
  const page = game.open('WelfareUI', 77) && game.panel(DiamondInvestUI)!;
  const edit = (fields: object) => game.world.edit(game.me().userId, me => void Object.assign(me, fields));
  page.investBtn();
  expect(toast).toHaveBeenLastCalledWith('vip等级不足，VIP5可投资');
  edit({ vipLv: 5, diamond: 60_000 });
  // The sum is noted before investing: it must be the same afterwards, although the diamonds fall
  // from 60,000 to 10,000.
  const spent = activeData.consumeSum;
  page.investBtn();
  expect([game.me().diamond, page.invested.active, activeData.consumeSum]).toEqual([10_000, true, spent]);
  const shares = () => game.panel(DiamondInvestUI)!.list.getData().array;
  // Claims the first share that is ready and returns by how much the diamonds grew, so 0 means
  // that none was ready.
  const gains = () => {
    const { diamond } = game.me();
    shares()
      .find(({ state }) => state === Ready)
      ?.claim?.();
    return game.me().diamond - diamond;
  };
  expect([gains(), gains()]).toEqual([10_000, 0]);
  // Two days were missed
  game.nextDay(3);
  // Day 1 was taken and it is now day 4. Shares 2 and 3 are late and pay 70% of 10,000, share 4 is
  // on its day and pays in full, and the fourth try finds nothing.
  expect([gains(), gains(), gains(), gains()]).toEqual([7000, 7000, 10_000, 0]);
});
