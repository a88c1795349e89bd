/*
 * Plays the gods race against a simulated world, with the real pages opened through the hub. Each
 * test starts from race, acts through a page or changes the world directly, and then compares what
 * the page shows, what raceData holds and what the world has noted. Where the world is changed
 * behind the client, the client has to hear of it before its own checks can see it.
 */
import { expect, test, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import raceData from '~/data/stores/TheGodsRaceData';
import { director } from '~/engine';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import Lang from '~/words/Lang';
import { noteDone } from '../../../world/events/ledger';
import { Grown } from '../../../world/events/racePoints';
import { openEvents, periodOf, setEvent } from '../../../world/events/schedule';
import { leaveStock } from '../../../world/events/stock';
import { giveOne } from '../../../world/things';
import eventHubs from '../hub/eventHubs';
import BuyGiftUI from './BuyGiftUI';
import LookGiftRewardUI from './LookGiftRewardUI';
import { TICKET } from './NinePage';
import PointRewardUI from './PointRewardUI';
import RaceRechargeUI from './RaceRechargeUI';
import SelectBoxUI from './SelectBoxUI';
import SelectRewardUI from './SelectRewardUI';
import theGoldsBuyUI from './theGoldsBuyUI';

/**
 * Enters the game with event 66 open for three days. The event is set first, because the list
 * given to activeData is read from the world's schedule; only then are the records of the events
 * and of the race asked for.
 */
async function race() {
  const game = await enter('late');
  setEvent(game.world, 66, { days: 3 });
  activeData.initDataList(openEvents(game.world, game.me()));
  activeData.askServerData();
  raceData.initData();
  return game;
}

test('one payment moves the ladder, the tickets and the day with their dots, and so does what is spent', async () => {
  const game = await race();
  const hub = game.open('showTheGodsRaceUI', 4);
  const page = game.panel(RaceRechargeUI)!;
  const dots = () => {
    const { chargeRed, taskRed, dailyRed, consumeRed } = raceData;
    return [chargeRed, taskRed, dailyRed, consumeRed];
  };
  // Nothing is paid yet, so the dots that light up below are the payment's doing.
  expect([page.sum.string, dots()]).toEqual(['0', [false, false, false, false]]);
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 98)!);
  // A single payment of 98 lights three dots at once; the one for spending stays dark, as no
  // diamonds were spent.
  expect([page.sum.string, dots()]).toEqual(['98', [true, true, true, false]]);
  // The first three steps are all that 98 reaches: once they are claimed the ladder's dot goes
  // out, while tickets and the day keep theirs.
  for (const row of page.list.getData().array.slice(0, 3)) page.claim(row);
  expect(dots()).toEqual([false, true, true, false]);
  // The tickets are a list of their own
  expect(activeData.serverData.godsNineTaskLog).toBe('');
});

test('a gift of which all share a stock is refused to who comes too late, before he pays', async () => {
  const game = await race();
  const hub = game.open('showTheGodsRaceUI');
  const page = game.panel(theGoldsBuyUI)!;
  const [gift] = page.list.getData().array;
  // Opened without a tab, the hub starts with 9, the first in raceTabs.
  expect([hub.type, gift!.left > 0]).toEqual([9, true]);
  const { totalRecharge } = game.me().own.recharge;
  // The first purchase goes through and raises the total by the gift's price, which shows that the
  // second fails for its stock alone.
  page.buy(gift!);
  expect(game.me().own.recharge.totalRecharge).toBe(totalRecharge + gift!.money!);
  // The stock is emptied in the world itself, as if others had bought the rest.
  leaveStock(game.world, periodOf(game.world, 66)!, { id: gift!.id, stock: gift!.stock! }, 0);
  page.buy(gift!);
  // Still only one price above the start: the refusal came before any money was taken.
  expect(game.me().own.recharge.totalRecharge).toBe(totalRecharge + gift!.money!);
  // The refusal also brings the page up to date, so the gift now stands there as sold out.
  expect(page.list.getData().array.find(({ id }) => id === gift!.id)?.left).toBe(0);
});

test('nine gifts are chosen once and lie in nine boxes; what is lost on the way is there all the same', async () => {
  const game = await race();
  game.open('showTheGodsRaceUI', 7);
  const choice = game.panel(SelectRewardUI)!;
  // Every gift is offered to choose once, and the texts it returns are counted as refusals: 3, 3
  // and 4 by tier. The nine that got no text are the choice.
  const rows = raceData.rewardList;
  // A tier takes no more than its own, and all together no more than nine
  expect(
    rows.map((row, i) => row.map(({ id }) => raceData.choose(i + 1, id)).filter(Boolean).length),
  ).toEqual([3, 3, 4]);
  // From a full choice each can still be taken back
  const ninth = raceData.getAllId().at(-1)!;
  const other = rows[2]!.find(({ id }) => !raceData.getAllId().includes(id))!.id;
  // The order matters: with nine chosen another gift is refused, taking the ninth back makes room,
  // and then the same gift fits. All three calls name tier 3, where the last chosen gift lies.
  expect([other, ninth, other].map(id => raceData.choose(3, id))).toEqual([
    Lang[105527],
    undefined,
    undefined,
  ]);
  const chosen = raceData.getAllId();
  expect([chosen.length, chosen.at(-1)]).toEqual([9, other]);
  const line = game.world.lines.get(game.me().userId)!;
  // The world carries out the choice but its answer never arrives, so the client can't know yet
  // that it was made.
  line.silent = ['nineGiftChooser'];
  choice.setAward();
  // Answers have to come through again before the new login, which is what brings the record back.
  line.silent = [];
  globalManager.reLogin();
  // The login runs on its own, so the test waits for the record and not for a fixed time.
  await vi.waitFor(() => expect(raceData.hasChosen).toBe(true));
  const box = game.panel(SelectBoxUI)!;
  // The same nine are there, and the hub has put the drawing page in place of the choosing one.
  expect([raceData.allActivityData.chooseIds, !!box]).toEqual([chosen, true]);
  expect(game.panel(SelectRewardUI)).toBeUndefined();

  // Counts the places whose closed picture is hidden.
  const open = () => box.places.filter(({ closed }) => !closed.active).length;
  // Without a ticket nothing is sent
  box.places[0]!.open();
  expect([open(), game.me().own.events['event 66']?.draws]).toEqual([0, 0]);
  // The tickets are put into the world directly; the heartbeat comes before the next tap because
  // the page checks the client's own count.
  game.world.edit(game.me().userId, me => void giveOne(me, TICKET, 2));
  globalManager.heartbeat();
  box.places[4]!.open();
  // It flies to the middle first, and is given also where the page goes meanwhile
  expect([open(), raceData.allActivityData.chooseRewardLog?.startsWith('5_')]).toEqual([0, true]);
  // Lets the flight run to its end, after which the place is drawn open.
  director.run(2);
  expect(open()).toBe(1);
});

test('sets for money fill the boxes, and points come with what the theme lets grow', async () => {
  const game = await race();
  // Themes count from 1, so type 2 takes the second entry. What is noted has to be of the running
  // theme to bring points.
  const theme = [Grown.ENCHANTED, Grown.ENGRAVED, Grown.PATTERN][raceData.activityType - 1]!;
  game.world.edit(game.me().userId, me => noteDone(me, theme, 5));
  const hub = game.open('showTheGodsRaceUI', 8);
  raceData.initData();
  // The tab of points isn't listed
  expect([raceData.pointRed, eventHubs.isLit('race')]).toEqual([true, false]);
  const gifts = game.panel(BuyGiftUI)!;
  // Time that is left is no date, and each gift has a name
  expect(gifts.time!.time.string).toMatch(/^2天\d+小时$/);
  const names = gifts.list.getData().array.map(gift => gifts.nameOf(gift));
  expect(new Set(names).size).toBe(5);
  // A box goes from 0 to 1 when a purchase fills it and to 2 when it is claimed; the dot is lit
  // only at 1.
  const states = () => raceData.boxes.map(({ state }) => state);
  expect([states(), raceData.boxRed]).toEqual([[0, 0, 0, 0], false]);
  gifts.buy(gifts.list.getData().array[0]!);
  expect([states(), raceData.boxRed]).toEqual([[1, 0, 0, 0], true]);
  gifts.claimBox(0);
  expect([states(), raceData.boxRed]).toEqual([[2, 0, 0, 0], false]);
  gifts.lookReward();
  expect(game.panel(LookGiftRewardUI)!.tiers.map(({ prizes }) => prizes.faces.length)).toEqual([1, 3, 4]);

  hub.strip.choose(2);
  const points = game.panel(PointRewardUI)!;
  // The 5 noted at the start have become 50 points, enough for a reward.
  expect([points.sum.string, raceData.pointRed]).toEqual(['50', true]);
});
