import { expect, it } from 'vitest';
import { type EventShop, offersOf, shops } from '~/data/events/eventShops';
import { Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import { payOrder } from '../commands/paying';
import { desk, visit } from '../testing';
import { give } from '../things';
import { periodOf, setEvent } from './schedule';
import { leaveStock } from './stock';

const here = desk();

it("a shop's goods are bought as often as they may be, with the present day's refusals", () => {
  const { world } = here;
  setEvent(world, 8, { days: 3 });
  const me = visit(world, 'late');
  const offers = () => {
    const { body } = me.ask('getExchangeActivityInfo', {});
    return offersOf(shops.kingTreasure, body, { vipLv: 0, level: 60 }, { day: 1 });
  };
  const [first] = offers();
  const buy = (id: number, num = 1) => me.ask('exchangeActivity', { id, num }).result;
  expect([first!.left, buy(first!.id, 4), buy(first!.id, 2), buy(first!.id), buy(first!.id)]).toEqual([
    5, 1, -4, 1, -4,
  ]);
  expect(offers().at(-1)).toMatchObject({ id: first!.id, sale: Sale.Out, left: 0 });
  // For a higher VIP level, and tomorrow's
  expect([buy(8014), buy(first!.id + 10)]).toEqual([-2, -1]);
  setEvent(world, 8, { days: 0 });
  expect([buy(first!.id), me.ask('getExchangeActivityInfo', {}).result]).toEqual([-3, -3]);
});

it('a pack for money is noted with its payment, and refused before one that would be too much', () => {
  const { world } = here;
  setEvent(world, 79, { days: 3 });
  const me = visit(world, 'late');
  const [, , third] = modelData.getChargesByType(79);
  const pay = () => me.ask('recharge', { id: third!.id });
  const paid = pay();
  expect([paid.result, paid.body.itemVoList.length]).toEqual([1, 2]);
  const before = me.ask('getRechargeActivityInfo', {}).body.totalRecharge;
  expect(pay().result).toBe(-1);
  expect(me.ask('getRechargeActivityInfo', {}).body.totalRecharge).toBe(before);
  const told = me.ask('getActivityData2', {}).body;
  const pack = offersOf(shops.weekGifts, told, {}, { day: 1 }).find(({ money }) => money === 98);
  expect([told.weeklyGiftLog, pack]).toMatchObject([/^\d+_1$/, { sale: Sale.Bought }]);
});

it('a shop of the week sells each good once, one of mages begins anew each day', () => {
  const { world } = here;
  for (const type of [60, 81]) setEvent(world, type, { days: 3 });
  const me = visit(world, 'max');
  const offers = (shop: EventShop) =>
    offersOf(
      shop,
      me.ask(shop.record as 'getWeeklyShopActivity', {}).body,
      { vipLv: 12, level: 180 },
      { day: 1 },
    );
  const [bargain] = offers(shops.weekly);
  const buy = (id: number) => me.ask('weeklyShopActivity', { id }).result;
  expect([buy(bargain!.id), buy(bargain!.id)]).toEqual([1, -1]);
  expect(offers(shops.weekly).at(-1)).toMatchObject({ id: bargain!.id, sale: Sale.Bought });

  const [exchange] = offers(shops.magic);
  world.edit(me.me().userId, them => void give(them, exchange!.price));
  const trade = () => me.ask('buyMagicShop', { id: exchange!.id }).result;
  expect([trade(), offers(shops.magic)[0]!.left]).toEqual([1, exchange!.left - 1]);
  world.state.ahead += 86_400_000;
  expect(offers(shops.magic)[0]!.left).toBe(exchange!.left);
});

it('an order that was taken is honoured once, though the offer has ended since', () => {
  const { world } = here;
  setEvent(world, 79, { days: 3 });
  const me = visit(world, 'late');
  const [{ id }] = modelData.getChargesByType(79);
  const { orderId } = me.ask('rechargeOrder', { id }).body;
  expect(me.ask('getActivityData2', {}).body.weeklyGiftLog).toBeFalsy();
  world.state.ahead += 60_000;
  setEvent(world, 79, { days: 0 });
  expect([me.ask('recharge', { id }).result, me.ask('rechargeOrder', { id }).result]).toEqual([-3, -3]);
  const report = () => world.edit(me.me().userId, one => payOrder(one, orderId, world));
  expect([report()?.itemVoList?.length, report()]).toEqual([2, undefined]);
});

it('two who ordered the last piece and paid both get it; a third can no longer order', () => {
  const { world } = here;
  setEvent(world, 76, { days: 7 });
  const [first, second] = [visit(world, 'late'), visit(world, 'mid')];
  const gift = shops.mergeGifts.goods({ set: 1, day: 1, level: 1 })[0]!;
  const { id } = modelData.getChargesByType(14).find(({ price }) => price === gift.money)!;
  leaveStock(world, periodOf(world, 76)!, { id: gift.id, stock: gift.stock! }, 1);
  const orders = [first, second].map(one => ({
    one,
    orderId: one.ask('rechargeOrder', { id }).body.orderId,
  }));
  const given = orders.map(({ one, orderId }) =>
    world.edit(one.me().userId, me => payOrder(me, orderId, world)?.itemVoList?.length),
  );
  expect([given[0], given[1]]).toEqual([given[1], expect.any(Number)]);
  expect([first.ask('rechargeOrder', { id }).result, second.ask('recharge', { id }).result]).toEqual([
    -4, -4,
  ]);
});
