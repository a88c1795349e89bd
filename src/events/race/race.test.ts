import { expect, test } from 'vitest';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import raceData from '~/data/stores/TheGodsRaceData';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import { periodOf } from '../../../world/events/schedule';
import { leaveStock } from '../../../world/events/stock';
import RaceRechargeUI from './RaceRechargeUI';
import theGoldsBuyUI from './theGoldsBuyUI';

test('one payment moves the ladder, the tickets and the day with their dots, and so does what is spent', async () => {
  const game = await enter('late');
  const hub = game.open('showTheGodsRaceUI', 4);
  const page = game.panel(RaceRechargeUI)!;
  const dots = () => {
    const { chargeRed, taskRed, dailyRed, consumeRed } = raceData;
    return [chargeRed, taskRed, dailyRed, consumeRed];
  };
  expect([page.sum.string, dots()]).toEqual(['0', [false, false, false, false]]);
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 98)!);
  expect([page.sum.string, dots()]).toEqual(['98', [true, true, true, false]]);
  for (const row of page.list.getData().array.slice(0, 3)) page.claim(row);
  expect(dots()).toEqual([false, true, true, false]);
  // The tickets are a list of their own
  expect(activeData.serverData.godsNineTaskLog).toBe('');
});

test('a gift of which all share a stock is refused to who comes too late, before he pays', async () => {
  const game = await enter('late');
  const hub = game.open('showTheGodsRaceUI');
  const page = game.panel(theGoldsBuyUI)!;
  const [gift] = page.list.getData().array;
  expect([hub.type, gift!.left > 0]).toEqual([9, true]);
  const { totalRecharge } = game.me().own.recharge;
  page.buy(gift!);
  expect(game.me().own.recharge.totalRecharge).toBe(totalRecharge + gift!.money!);
  const race = periodOf(game.world, 66)!;
  leaveStock(game.world, race, { id: gift!.id, stock: gift!.stock! }, 0);
  page.buy(gift!);
  expect(game.me().own.recharge.totalRecharge).toBe(totalRecharge + gift!.money!);
  expect(page.list.getData().array.find(({ id }) => id === gift!.id)?.left).toBe(0);
});
