/*
 * Plays event pages from their hubs: a ladder of total recharge, a ladder of single recharges, and
 * two shops. Each test opens a hub, works on the page inside it and compares the rows before and
 * after. Rows are mostly read through small functions, because a payment, claim or purchase
 * changes what the list holds.
 */
import { expect, test } from 'vitest';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import { openEvents, setEvent } from '../../world/events/schedule';
import eventHubs from './hub/eventHubs';
import AlwaysCharge from './ladders/AlwaysCharge';
import KingTreasureUI from './shops/KingTreasureUI';
import WeekMonthGiftUI from './shops/WeekMonthGiftUI';

const TOTAL = 1;

test('what was paid is claimed row by row, also after a lost answer, and the dots go out with the last one', async () => {
  const game = await enter('late');
  const hub = game.open('showActiveUI', TOTAL);
  const page = game.panel(AlwaysCharge)!;
  const rows = () => page.list.getData().array;
  const states = () => rows().map(({ state }) => state);
  // The dot of the tab and that of the whole hub. A missing tab gives undefined, which fails the
  // comparison with false.
  const lit = () => [hub.strip.tabs.find(({ type }) => type === TOTAL)?.dot?.(), eventHubs.isLit('active')];
  const before = [states(), lit()[0]];
  // Paying 30 makes the first two of the five rows ready.
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 30)!);
  const { Below, Ready, Taken } = Claim;
  expect([before, states(), lit()]).toEqual([
    [Array(5).fill(Below), false],
    [Ready, Ready, Below, Below, Below],
    [true, true],
  ]);

  // Both rows are taken before any claim, so the second one is claimed with data from before the
  // first claim.
  const [first, second] = rows();
  page.claim(first!);
  // It keeps its place while it is looked at
  expect([states(), lit()[0]]).toEqual([[Taken, Ready, Below, Below, Below], true]);
  const line = game.world.lines.get(game.me().userId)!;
  // The world still carries out the claim, but its answer never arrives. The diamonds compared
  // after the new login prove that it was done.
  line.silent = ['getTotalRechargeActivityReward'];
  const { diamond } = game.me();
  page.claim(second!);
  // Answers must flow again before the login that fetches the true state.
  line.silent = [];
  globalManager.reLogin();
  expect([game.me().diamond > diamond, states()]).toEqual([true, [Taken, Taken, Below, Below, Below]]);
  expect(activeData.getStateByType(TOTAL)).toBe(false);
});

test('a single recharge is made in its row, as often as it is rewarded', async () => {
  const game = await enter('late');
  game.open('showActiveUI', 5);
  const page = game.panel(AlwaysCharge)!;
  const first = () => page.list.getData().array[0]!;
  const texts = () => page.textOf(first()).progress;
  const { Below, Ready, Taken } = Claim;
  const seen: unknown[] = [[first().state, texts()]];
  // Each round pays and claims once: 3 left, ready, 2 left, ready, 1 left, ready, and then taken
  // with 0 left.
  for (let i = 0; i < 3; i++) {
    page.go(first());
    seen.push(first().state);
    page.claim(first());
    seen.push([first().state, texts()]);
  }
  expect(seen).toEqual([
    [Below, '次数: 3'],
    Ready,
    [Below, '次数: 2'],
    Ready,
    [Below, '次数: 1'],
    Ready,
    [Taken, '次数: 0'],
  ]);
});

test('goods and packs of events are bought in their rows, up to their limit', async () => {
  const game = await enter('late');
  for (const type of [8, 79]) setEvent(game.world, type, { days: 3 });
  // The client's list is renewed after both events are set and before the hub opens on one of
  // them.
  activeData.initDataList(openEvents(game.world));
  const hub = game.open('showActiveShopUI', 8);
  const treasure = game.panel(KingTreasureUI)!;
  const shown = (page: KingTreasureUI | WeekMonthGiftUI) => page.list.getData().array;
  const { id, left } = shown(treasure)[0]!;
  // The count is fixed beforehand, while the row is read anew for each purchase as its remainder
  // shrinks.
  for (let i = 0; i < left; i++) treasure.buy(shown(treasure)[0]!);
  expect(shown(treasure)[0]).toMatchObject({ id, left: 0, sale: Sale.Bought });

  hub.strip.choose(79);
  const gifts = game.panel(WeekMonthGiftUI)!;
  // Read after the treasure purchases, so the 1470 diamonds come from the gift alone.
  const { diamond } = game.me();
  gifts.buy(shown(gifts)[2]!);
  expect([treasure.isValid, game.me().diamond - diamond, shown(gifts)[2]!.sale]).toEqual([
    false,
    15 * 98,
    Sale.Bought,
  ]);
});
