/*
 * Buys from event shops as a player would and compares the result codes with what the shops tell
 * afterwards. Each test sets its events in the desk's world before a visitor asks for anything.
 * Offers are built from a fresh answer each time, so a purchase shows in what is left.
 */
import { expect, it } from 'vitest';
import { type EventShop, offersOf, shops } from '~/data/events/eventShops';
import { Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import { desk, visit } from '../testing';
import { give } from '../things';
import { setEvent } from './schedule';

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
  // Five may be had: 4 leave 1, so asking for 2 is refused with -4 and takes nothing; the single
  // one still goes through, and the next finds none left.
  expect([first!.left, buy(first!.id, 4), buy(first!.id, 2), buy(first!.id), buy(first!.id)]).toEqual([
    5, 1, -4, 1, -4,
  ]);
  expect(offers().at(-1)).toMatchObject({ id: first!.id, sale: Sale.Bought, left: 0 });
  // For a higher VIP level, and tomorrow's
  expect([buy(8014), buy(first!.id + 10)]).toEqual([-2, -1]);
  // With no days the event has no period to sell in, so buying and asking are both refused.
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
  // Kept from before the second try: the refusal comes ahead of the payment, so this sum must not
  // grow.
  const before = me.ask('getRechargeActivityInfo', {}).body.totalRecharge;
  expect(pay().result).toBe(-1);
  expect(me.ask('getRechargeActivityInfo', {}).body.totalRecharge).toBe(before);
  const told = me.ask('getActivityData2', {}).body;
  const pack = offersOf(shops.weekGifts, told, {}, { day: 1 }).find(({ money }) => money === 98);
  // The log joins a good's id and its count with an underscore, so one purchase ends in _1.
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
  // A day in milliseconds. The event was set for three, so it still sells, but the limit is noted
  // under a new day.
  world.state.ahead += 86_400_000;
  expect(offers(shops.magic)[0]!.left).toBe(exchange!.left);
});
