/*
 * Plays the holiday through against a simulated world. celebrate enters the game, starts the event
 * and opens the hub, and the tests then use its pages. Results are read from the pages, from
 * holidayData as the client knows it, and from the player's record in the world. Moving
 * world.state.ahead lets a day pass in the world, while holidayData.initData() tells the client,
 * so a test can also act between the two.
 */
import { expect, test, vi } from 'vitest';
import { shops } from '~/data/events/eventShops';
import type { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import { director } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { pay } from '~/ui/kit/buyPack';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { periodOf, setEvent } from '../../../world/events/schedule';
import { leaveStock } from '../../../world/events/stock';
import { HOLIDAY_TOKEN } from '../../../world/tables/seasons';
import { giveOne } from '../../../world/things';
import eventHubs from '../hub/eventHubs';
import holidayData, { HERO_GIFT, Tab } from './HolidayActivityData';
import HolidayBattleTaskUI from './HolidayBattleTaskUI';
import HolidayBuyUI from './HolidayBuyUI';
import HolidayExchangeUI from './HolidayExchangeUI';
import HolidayLimitBuyGiftUI from './HolidayLimitBuyGiftUI';
import HolidayLimitGiftUI from './HolidayLimitGiftUI';
import HolidayLoginUI2 from './HolidayLoginUI2';
import HolidayRechargeUI from './HolidayRechargeUI';
import holidayMagicDragonUI from './holidayMagicDragonUI';

const HOLIDAY = 78;

/**
 * The order counts: the event has to be in the world before its period can be read, and activeData
 * needs that period because holidayData.today is 0 without it.
 */
async function celebrate() {
  const game = await enter('late');
  setEvent(game.world, HOLIDAY, { days: 7 });
  activeData.initDataList([periodOf(game.world, HOLIDAY)!]);
  holidayData.initData();
  return { ...game, hub: game.open('showHolidayAcivityUI') };
}
/**
 * Writes the states of a list as one digit per entry: 0 can't be claimed yet, 1 is ready, 2 is
 * taken.
 */
const states = (list: { getData(): { array: readonly { state: Claim }[] } }) =>
  list
    .getData()
    .array.map(({ state }) => state)
    .join('');

test('each day has one present for coming, and each stays claimed', async () => {
  const { hub, panel, me, world } = await celebrate();
  const dot = () => hub.strip.tabs.find(({ type }) => type === Tab.LOGIN)?.dot?.();
  hub.strip.choose(Tab.LOGIN);
  const page = panel(HolidayLoginUI2)!;
  expect([states(page.list), dot()]).toEqual(['1000000', true]);
  const claim = (place: number) => page.list.getData().array[place]!.claim!();
  // The second day hasn't come yet, so this claim changes nothing.
  claim(1);
  expect(states(page.list)).toBe('1000000');
  claim(0);
  expect([states(page.list), dot()]).toEqual(['2000000', false]);
  const notes = me().own.events[`event ${HOLIDAY}`]!;
  expect(notes.taken).toEqual([78_101]);

  // One day in milliseconds. The first present stays taken and the second becomes ready, which
  // lights the dot again.
  world.state.ahead += 86_400_000;
  holidayData.initData();
  expect([states(page.list), dot()]).toEqual(['2100000', true]);
});

test('one payment moves the ladder and the task that counts money', async () => {
  const { hub, panel } = await celebrate();
  hub.strip.choose(Tab.PAID);
  const ladder = panel(HolidayRechargeUI)!;
  // The two charges come to 526. That makes four of the six steps ready and fills the task that
  // asks for 500, whose progress stops there.
  for (const price of [198, 328]) pay(hub, modelData.getChargesByType(1).find(row => row.price === price)!);
  expect(states(ladder.list)).toBe('111100');
  ladder.claim(ladder.list.getData().array[0]!);
  expect([states(ladder.list), holidayData.told.totalRechargeLog]).toEqual(['211100', '78501']);

  // The dot follows from the told tasks, so it is lit before the tab is opened.
  expect(holidayData.getStateByType(Tab.TASKS)).toBe(true);
  hub.strip.choose(Tab.TASKS);
  const tasks = panel(HolidayBattleTaskUI)!;
  const [first] = tasks.list.getData().array;
  expect([first!.text, first!.progress]).toEqual(['节日充值：充值500元', '(500/500)']);
  first!.claim!();
  expect(states(tasks.list)).toBe('2000000');
  // Taking the task doesn't put the hub's light out, since three steps of the ladder still wait.
  expect(eventHubs.isLit('holiday')).toBe(true);
});

test('the day’s gifts are those of the world’s day, and the last one is sold once', async () => {
  const { hub, panel, me, world } = await celebrate();
  const page = panel(HolidayBuyUI)!;
  // With no tab named, the hub opens on tab 6, where the gifts of the first day are.
  expect([hub.type, page.list.getData().array.map(({ id }) => id)]).toEqual([6, [78_301, 78_302, 78_303]]);
  const [gift] = page.list.getData().array;
  const paid = () => me().own.recharge.totalRecharge;
  const before = paid();
  // One piece is left in the stock that all players share, so of the two purchases below the first
  // gets it and the second is not charged.
  leaveStock(world, periodOf(world, HOLIDAY)!, { id: gift!.id, stock: gift!.stock! }, 1);
  page.buy(gift!);
  page.buy(gift!);
  expect(paid() - before).toBe(gift!.money);
  expect(page.list.getData().array.find(({ id }) => id === gift!.id)?.left).toBe(0);
  // Each day has three gifts with running ids: day 1 starts at 78301, so day 3 starts at 78301 + 2
  // * 3 = 78307.
  expect(shops.holidayDays.goods({ set: 1, day: 3, level: 1 }).map(({ id }) => id)).toEqual([
    78_307, 78_308, 78_309,
  ]);
});

test('a day’s gift is sold as often as it says, and not on the next day', async () => {
  const { hub, panel, me, world } = await celebrate();
  const gifts = () => me().own.events[`event ${HOLIDAY}`]!.bought;
  hub.strip.choose(5);
  const bargain = panel(HolidayLimitBuyGiftUI)!;
  const paid = () => me().own.recharge.totalRecharge;
  const before = paid();
  // The gift can be bought three times, so the fourth press costs nothing: 3 * 30 = 90.
  for (let i = 0; i < 4; i++) bargain.buy();
  expect([paid() - before, Object.values(gifts()), bargain.goods.bought.active]).toEqual([90, [3], true]);

  hub.strip.choose(Tab.HERO);
  const page = panel(HolidayLimitGiftUI)!;
  // Kept from the first day, to be paid for after midnight.
  const old = holidayData.giftOf(HERO_GIFT)!;
  expect(page.face.who.string).toBe('龙吟');
  // Midnight has passed, and nobody has told the page yet
  world.state.ahead += 86_400_000;
  // The world is already on the second day and refuses the first day's gift, so the sum stays at
  // 90.
  pay(page, old);
  expect(paid() - before).toBe(90);
  // Now the client hears of the new day, and the page changes to another face.
  holidayData.initData();
  expect(page.face.who.string).not.toBe('龙吟');
  page.buy();
  // The new gift costs 198, and 90 + 198 = 288. It is sold once, so it shows as bought at once.
  expect([paid() - before, page.goods.bought.active]).toEqual([288, true]);
});

// The stage shown is the one after those beaten, but at most the seventh. Its button is lit while
// fewer stages are beaten than days have come, grey when the next stage has to wait for another
// day, and gone after all seven. The dot is there just when the button is lit.
test.each<[beaten: number, day: number, stage: number, button: 'lit' | 'grey' | 'none', dot: boolean]>([
  [3, 5, 4, 'lit', true],
  [3, 3, 4, 'grey', false],
  [7, 7, 7, 'none', false],
  // The holiday was opened for longer
  [7, 9, 7, 'none', false],
])('%s stages beaten on day %s: stage %s, its button %s', async (beaten, day, stage, button, dot) => {
  const { hub, panel, me, world } = await celebrate();
  const event = periodOf(world, HOLIDAY)!;
  // The start moves back instead of the world's clock moving on: for day 5 by 4 * 86,400 = 345,600
  // seconds, so that the client counts the wanted day.
  activeData.initDataList([{ ...event, beginTime: event.beginTime - 86_400 * (day - 1) }]);
  // beaten takes the stage modulo 1000, so 100,003 means that three are beaten.
  holidayData.note({ bossStage: 100_000 + beaten, days: day });
  hub.strip.choose(Tab.BOSS);
  const page = panel(holidayMagicDragonUI)!;
  const { node, isIdle } = page.challenge;
  expect([page.num, node.active ? (isIdle ? 'grey' : 'lit') : 'none']).toEqual([stage, button]);
  expect(holidayData.getStateByType(Tab.BOSS)).toBe(dot);
  expect(me().own.events[`event ${HOLIDAY}`]).toBeDefined();
});

test('the boss is beaten stage by stage, and a look at a later one leads back to the one that is due', async () => {
  const { hub, panel, me, world } = await celebrate();
  // On the second day two stages are open, so one victory still leaves a stage that is due.
  world.state.ahead += 86_400_000;
  holidayData.initData();
  hub.strip.choose(Tab.BOSS);
  const page = panel(holidayMagicDragonUI)!;
  const beaten = () => (me().own.events[`event ${HOLIDAY}`] as unknown as { beaten: number }).beaten;
  page.toRight();
  // The page shows a later stage than the one due, so this press leads back to stage 1 and beats
  // nothing.
  page.onChallenge();
  expect([page.num, beaten()]).toEqual([1, 0]);
  page.onChallenge();
  expect([page.num, beaten()]).toEqual([2, 1]);
  page.onChallenge();
  // Two stages are beaten on day two, and as 2 < 2 is false the dot goes out.
  expect([page.num, beaten(), holidayData.getStateByType(Tab.BOSS)]).toEqual([3, 2, false]);
  // The third stage waits for the third day, so the press changes nothing.
  page.onChallenge();
  expect(beaten()).toBe(2);
});

test('friends can be told three times a day, and lanterns are exchanged', async () => {
  const { hub, open, panel, me, world } = await celebrate();
  const page = open('showHolidayShareUI', hub.otherPanel, hub);
  // The second press of a round falls into the two seconds of sharing and is dropped; 2.1 seconds
  // then let the claim go out. The fourth claim isn't granted, so the count stays at 3.
  for (let i = 0; i < 4; i++) {
    page.getgifts();
    page.getgifts();
    director.run(2.1);
  }
  expect([holidayData.told.shareTimes, page.count.string]).toEqual([3, '已邀请：3次']);
  // Puts 60 lanterns into the player's record in the world, to pay for the exchange below.
  world.edit(me().userId, them => void giveOne(them, HOLIDAY_TOKEN, 60));
  hub.strip.choose(4);
  const tab = panel(HolidayExchangeUI)!;
  expect(tab.held.string).toContain(String(packageData.getItemNumByXmlId(HOLIDAY_TOKEN)));
  const before = tab.held.string;
  const shop = open('showHolidayExchangeShopUI');
  const offer = shop.list.getData().array.find(({ limit }) => limit === 2)!;
  shop.buy(offer);
  // The log joins an offer's id and how often it was taken with an underscore.
  expect(holidayData.told.shopLog).toBe(`${offer.id}_1`);
  expect(tab.held.string).not.toBe(before);
  shop.buy(offer);
  expect(holidayData.told.shopLog).toBe(`${offer.id}_1`);
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  // The same offer at a price beyond what is held leads to the toast of the exchange shop's lacks.
  shop.buy({ ...offer, price: `${HOLIDAY_TOKEN}_9999` });
  expect(toast.mock.calls).toEqual([['道具不足']]);
});

test('the greeting of a day gives its present once, however it is closed', async () => {
  const { open, me } = await celebrate();
  const taken = () => me().own.events[`event ${HOLIDAY}`]!.taken;
  const first = open('showHolidayFirstLoginUI');
  // Closing without a press still claims, through afterClose.
  gameContext.closePanel(first.node);
  expect([taken(), holidayData.told.sevenDays]).toEqual([[78_101], 1]);
  const again = open('showHolidayFirstLoginUI');
  // Today's present is taken by now, so there is nothing due and claim just closes the panel.
  again.claim();
  expect([taken(), again.isValid]).toEqual([[78_101], false]);
});

test('a greeting that was refused claims again, one that waits for its answer does not', async () => {
  const { open } = await celebrate();
  // The request is caught and left unanswered, so the test decides when the reply comes.
  const ask = vi.spyOn(serviceProxy, 'getNationalDayReward').mockImplementation(() => {});
  const greeting = open('showHolidayFirstLoginUI');
  greeting.claim();
  greeting.claim();
  expect(ask).toHaveBeenCalledTimes(1);
  // The second argument of the request is the handler of its reply.
  const answer = ask.mock.lastCall![1] as (reply: object) => void;
  // A result of -100 is a refusal: the present stays due, and the next press asks again.
  answer({ head: { result: -100 }, body: {} });
  greeting.claim();
  expect([ask.mock.calls.length, greeting.isValid]).toEqual([2, true]);
  // The present is still due when the panel closes, but the second request has no answer yet, so
  // no third one is sent.
  gameContext.closePanel(greeting.node);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('the days of coming show the one that is next, until another is chosen', async () => {
  const { hub, open } = await celebrate();
  const page = open('showHolidayLoginUI', hub.otherPanel, hub);
  const chosen = () => page.slots.findIndex(({ selected }) => selected.active);
  // Two presents are taken and today's still waits, so place 2 is shown with its button.
  holidayData.note({ sevenDays: 2, sevenDaysTime: 0 });
  expect([chosen(), page.claimButton.active, page.claimed.active]).toEqual([2, true, false]);
  page.slots[0]!.tap();
  expect([chosen(), page.claimButton.active, page.claimed.active]).toEqual([0, false, true]);
  // This note draws the page again, and the day chosen by the tap has to outlast that.
  holidayData.note({ sevenDaysTime: 1 });
  expect(chosen()).toBe(0);
});

test('a channel that has no gift of the day says so', async () => {
  const { hub, panel } = await celebrate();
  // No kind has a charge now, so giftOf finds nothing for the day.
  vi.spyOn(modelData, 'getChargesByType').mockReturnValue([]);
  hub.strip.choose(Tab.HERO);
  const page = panel(HolidayLimitGiftUI)!;
  const toast = vi.spyOn(uicreator, 'showToast');
  // The buy button stays although nothing is sold, because pressing it is what brings the message.
  expect([page.goods.buyButton.active, page.face.who.string]).toEqual([true, '']);
  page.buy();
  expect(toast).toHaveBeenCalledWith(Lang[105014]);
});
