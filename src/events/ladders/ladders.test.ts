/*
 * Plays the event panels against a simulated game world: each test opens events, pays or claims as
 * a player would, and compares what the panels show. Most collect snapshots in `seen` and check
 * them together at the end, so a failure shows the whole course of states. One test feeds
 * `heldPlaces` by hand and needs no world.
 */
import { expect, test } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { SpendingRankRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { type Component, director } from '~/engine';
import type { RankVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { pay } from '~/ui/kit/buyPack';
import { RankHolderItem } from '~/ui/kit/RankHolders';
import { openEvents, setEvent } from '../../../world/events/schedule';
import consumeFeedBackUI from './consumeFeedBackUI';
import OverflowTotalChargeUI from './OverflowTotalChargeUI';
import { heldPlaces } from './RankPage';
import specialGiftsUI from './specialGiftsUI';
import vipEverydayGiftsUI from './vipEverydayGiftsUI';

const { Below, Ready, Taken } = Claim;

/** A player who has paid nothing yet, with these events open. */
async function play(...events: number[]) {
  const game = await enter('late');
  // The schedule is set in the world first, then handed to `activeData`, and only then is the
  // progress asked for. Panels opened afterwards find their events running.
  for (const type of events) setEvent(game.world, type, { days: 3 });
  activeData.initDataList(openEvents(game.world, game.me()));
  activeData.askServerData();
  // The price has to be that of a charge of type 1. With another one `find` gives undefined, which
  // the `!` hides from the compiler.
  const payFor = (panel: Component, price: number) =>
    pay(panel, modelData.getChargesByType(1).find(row => row.price === price)!);
  return { ...game, payFor };
}

test('large sums are rewarded in their places, one after the other, and days with a recharge have a box', async () => {
  const game = await play(73);
  const hub = game.open('showType_TotalRechargeUI', 73);
  const page = game.panel(OverflowTotalChargeUI)!;
  const lit = () => activeData.getStateByType(73);
  // What is missing to the next sum, whether a reward can be claimed, whether the day's box waits,
  // and whether the event's dot is lit.
  const stands = () => [page.missing.string, page.claimButton.active, page.box.dot.active, lit()];
  const seen = [stands()];
  game.payFor(hub, 328);
  seen.push(stands());
  page.take();
  page.box.tap();
  seen.push(stands());
  game.payFor(hub, 98);
  seen.push(stands());
  page.take();
  seen.push(stands());
  // The sums are 198, 398 and 998. Paying 328 passes the first and leaves 398 - 328 = 70. Another
  // 98 makes 426, which passes the second and leaves 998 - 426 = 572. The box stays dark then, as
  // it was opened earlier that day.
  expect(seen).toEqual([
    ['198元', false, false, false],
    ['70元', true, true, true],
    ['70元', false, false, false],
    ['572元', true, false, true],
    ['572元', false, false, false],
  ]);
  // Two recharges on the same day count as one day.
  expect(page.days.string).toBe('1/3');
});

test('who has paid but not spent enough is told so, and is not led to pay more', async () => {
  const game = await play(9);
  const hub = game.open('showActiveUI', 9);
  const page = game.panel(consumeFeedBackUI)!;
  const first = () => {
    const row = page.list.getData().array.find(({ id }) => id === 901)! as Parameters<typeof page.textOf>[0];
    // The state of the row, whether it offers a way to pay, and whether the event's dot is lit.
    return [row.state, !!page.textOf(row).go, activeData.getStateByType(9)];
  };
  const seen = [first()];
  game.payFor(hub, 6);
  seen.push(first());
  const row = page.list.getData().array.find(({ id }) => id === 901)! as Parameters<typeof page.textOf>[0];
  // The colour may stand around the recharge figure alone: 6 of 6 is reached, while nothing has
  // been spent.
  expect(page.textOf(row).progress).toMatch(/^<color=\S+>累充：6\/6<\/c> +进度：0\/\d+$/);
  game.world.edit(game.me().userId, me => {
    me.diamond = 5000;
  });
  serviceProxy.shopBuy({ id: 20_016, num: 20 }, () => {});
  // The purchase has an empty callback, so the spent sum reaches the panel's data through this
  // question.
  activeData.askServerData();
  seen.push(first());
  const { diamond } = game.me();
  page.claim(page.list.getData().array.find(({ id }) => id === 901)!);
  seen.push(first());
  expect([seen, game.me().diamond > diamond]).toEqual([
    [
      [Below, true, false],
      [Below, false, false],
      [Ready, false, true],
      [Taken, false, false],
    ],
    true,
  ]);
});

test('the tiers of a day begin anew at midnight, also under an open panel', async () => {
  const game = await play(21);
  const panel = game.open('showEverydayChargeUI');
  const states = () => panel.tiers.tabs.map(({ dot }) => !!dot?.());
  game.payFor(panel, 30);
  const seen = [states()];
  // The second call finds the same tier already taken and must change nothing: the other tier's
  // dot stays lit.
  panel.take();
  panel.take();
  seen.push(states(), [panel.card.taken.active]);
  // Moves the world's clock on by one day in milliseconds. The panel stays open and has to follow
  // the new answer by itself.
  game.world.state.ahead += 86_400_000;
  activeData.askServerData();
  seen.push(states(), [panel.card.goButton.active]);
  expect(seen).toEqual([[true, true], [false, true], [true], [false, false], [true]]);

  // The city's button goes with the last tier
  const gone: unknown[] = [];
  // Stands in for the city's buttons and notes each name it is asked to move.
  Object.assign(gameContext.mainCity!, {
    controlAllActive: { refreshPos: (name: string) => gone.push(name) },
  });
  game.payFor(panel, 30);
  panel.take();
  gameContext.closePanel(panel.node);
  // One of the two tiers is still waiting, so the button has to stay.
  expect(gone).toEqual([]);
  const again = game.open('showEverydayChargeUI');
  again.tiers.choose(again.tiers.tabs[1]!.type);
  again.take();
  gameContext.closePanel(again.node);
  expect(gone).toEqual(['everydayCharge_btn']);
});

test('the tab of the voucher goes with its reward', async () => {
  const game = await play(61, 73);
  const hub = game.open('showType_TotalRechargeUI', 61);
  const tabs = () => hub.strip.tabs.map(({ type }) => type);
  const page = game.panel(specialGiftsUI)!;
  // Read before paying: the tab is there, and the card still leads to the recharge.
  const before = [tabs().includes(61), page.card.goButton.active];
  game.payFor(page, 648);
  // Taken after the payment, so that the growth checked below comes from the voucher and not from
  // the purchase.
  const { diamond } = game.me();
  page.take();
  expect([before, game.me().diamond > diamond, tabs().includes(61), hub.type === 61]).toEqual([
    [true, true],
    true,
    false,
    false,
  ]);
});

test("a voucher that waited since yesterday makes room for today's", async () => {
  const game = await play(61, 73);
  // This voucher is reached but left unclaimed, and the next day begins with it still waiting.
  game.payFor(game.open('showType_TotalRechargeUI', 61), 648);
  game.nextDay();
  const hub = game.open('showType_TotalRechargeUI', 61);
  const page = game.panel(specialGiftsUI)!;
  game.payFor(page, 648);
  page.take();
  director.run(0.1);
  const { totalSpecialSum, totalSpecialReward } = activeData.serverData;
  // The claim above took yesterday's voucher. What remains is today's: 648 paid, not yet rewarded,
  // and its dot lit.
  expect([totalSpecialSum, totalSpecialReward, activeData.getStateByType(61)]).toEqual([648, 0, true]);
  expect([hub.type, hub.strip.tabs.some(({ type }) => type === 61)]).toEqual([61, true]);
});

test('gifts of VIP levels stand ready, ahead and taken; the dot goes with the last one', async () => {
  const game = await play();
  game.open('WelfareUI', 20);
  const page = game.panel(vipEverydayGiftsUI)!;
  const { vipLv } = game.me();
  const states = () => page.gifts.getData().array.map(({ state }) => state);
  const ready = () => states().filter(state => state === Ready).length;
  const seen = [ready(), welfareData.statusList[20]];
  // The list is cut before the first claim, so the loop runs over a fixed set. It counts on the
  // gifts that are ready standing first, one for each level reached.
  for (const gift of page.gifts.getData().array.slice(0, vipLv)) gift.claim?.();
  expect([seen, ready(), states()[0], welfareData.statusList[20]]).toEqual([
    [vipLv, vipLv > 0],
    0,
    vipLv ? Taken : Below,
    false,
  ]);
});

test('places of a ranking have a holder, or say what they ask for', () => {
  // Place 1 asks for 300, place 2 for 200, and places 3 to 10 share one row that asks for 100.
  const prizes = [[1], [2], [3, 10]].map(
    (ranking, i) => ({ ranking, minNeed: 300 - 100 * i, award: '' }) as unknown as SpendingRankRow,
  );
  const ranked = [1, 3].map(rank => ({ rank, name: `甲${rank}`, rankValue: 400, head: 5 }) as RankVo);
  const shown = heldPlaces(prizes, ranked, value => `${value}元`);
  // Place 1 shows its holder's 400. Place 2 has none and names its minimum of 200. The row for 3
  // to 10 states its minimum of 100 although somebody holds place 3.
  expect(shown.map(({ ranking, who, value, head }) => [ranking, who, value, head])).toEqual([
    [1, '甲1', '400元', 5],
    [2, '虚位以待', '200元', undefined],
    ['3:10', '上榜要求', '100元', undefined],
  ]);
});

test('a ranking names its prizes', async () => {
  const { open, panel } = await play(62);
  open('showRechargeRankUI');
  const { faces } = panel(RankHolderItem)!.rewards;
  // Counts are compared as they are written on the icons: a million reads 100万.
  expect(faces.map(({ caption, count }) => [caption!.string, count.text])).toEqual([
    ['钻石', '2000'],
    ['英雄宝珠', '20'],
    ['英雄经验', '100万'],
  ]);
});

test('on a new server a reward stays in its place once claimed, until the panel is opened again', async () => {
  const game = await play(63);
  const panel = game.open('showTotalRechargeUI');
  const states = (page: typeof panel) => page.list.getData().array.map(({ state }) => state);
  game.payFor(panel, 98);
  const seen = [states(panel)];
  panel.claim(panel.list.getData().array[1]!);
  seen.push(states(panel));
  gameContext.closePanel(panel.node);
  seen.push(states(game.open('showTotalRechargeUI')));
  // Paying 98 makes three rewards ready. The second, once claimed, keeps its place in the open
  // panel; after reopening it stands last, behind those not yet reached.
  expect(seen).toEqual([
    [Ready, Ready, Ready, Below, Below],
    [Ready, Taken, Ready, Below, Below],
    [Ready, Ready, Below, Below, Taken],
  ]);
});
