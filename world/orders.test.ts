/*
 * Follows purchases from the order to the report of payment. Usually rechargeOrder hands out an
 * orderId, the test changes the world in between by moving the clock, ending an event or selling
 * the stock, and payOrder then runs inside world.edit as the channel's report. The common rule is
 * that a paid order always brings something: the goods themselves, or diamonds at ten times the
 * price when these can't be had any more. The same order brings nothing a second time. Purchases
 * without an order go through recharge or payUnordered.
 */
import { expect, it } from 'vitest';
import { shops } from '~/data/events/eventShops';
import { FUND_DAYS } from '~/data/events/superFunds';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { payOrder, payUnordered } from './commands/paying';
import { offerLoopGift } from './events/loopGifts';
import { periodOf, setEvent } from './events/schedule';
import { leaveStock } from './events/stock';
import { openVipShop } from './events/vipShop';
import { giveWings, Wings } from './shared/wings';
import { DIAMONDS } from './tables/kit';
import { desk, visit } from './testing';

/** Orders that a channel reports as paid. */

const here = desk();
const HOUR = 3600;

it('an order that was taken is honoured once, though the offer has ended since', () => {
  const { world } = here;
  setEvent(world, 79, { days: 3 });
  const me = visit(world, 'late');
  const [{ id }] = modelData.getChargesByType(79);
  const { orderId } = me.ask('rechargeOrder', { id }).body;
  // Ordering alone must not log the gift as bought; only the payment does.
  expect(me.ask('getActivityData2', {}).body.weeklyGiftLog).toBeFalsy();
  world.state.ahead += 60_000;
  // Zero days end the event, after which both buying and ordering are refused with -3, while the
  // earlier order stays valid.
  setEvent(world, 79, { days: 0 });
  expect([me.ask('recharge', { id }).result, me.ask('rechargeOrder', { id }).result]).toEqual([-3, -3]);
  const report = () => world.edit(me.me().userId, one => payOrder(one, orderId, world));
  // The second report of the same order returns undefined, so a channel may repeat itself without
  // a second delivery.
  expect([report()?.itemVoList?.length, report()]).toEqual([2, undefined]);
});

it('two who ordered the last piece and paid both get it; a third can no longer order', () => {
  const { world } = here;
  setEvent(world, 76, { days: 7 });
  const [first, second] = [visit(world, 'late'), visit(world, 'mid')];
  const gift = shops.mergeGifts.goods({ set: 1, day: 1, level: 1 })[0]!;
  // The gift names no charge of its own here, so the charge of type 14 is found by its price.
  const { id } = modelData.getChargesByType(14).find(({ price }) => price === gift.money)!;
  // Leaves a single piece, which both players can then order, because an order doesn't reserve it.
  leaveStock(world, periodOf(world, 76)!, { id: gift.id, stock: gift.stock! }, 1);
  const orders = [first, second].map(one => ({
    one,
    orderId: one.ask('rechargeOrder', { id }).body.orderId,
  }));
  const given = orders.map(({ one, orderId }) =>
    world.edit(one.me().userId, me => payOrder(me, orderId, world)?.itemVoList?.length),
  );
  // Comparing the first count with the second alone would also pass if both were undefined; the
  // Number rules that out.
  expect([given[0], given[1]]).toEqual([given[1], expect.any(Number)]);
  expect([first.ask('rechargeOrder', { id }).result, second.ask('recharge', { id }).result]).toEqual([
    -4, -4,
  ]);
});

/** Packs that can be bought once: their charge, and whether they are rights rather than things. */
const packs: [name: string, kind: number, price: number, isRight?: boolean][] = [
  ['resources', 3, 30, true],
  ['the super recharge', 4, 30],
  ['the day', 6, 128],
  ['holy stones for life', 7, 200, true],
  ['one to soar', 8, 12],
  ['one for VIPs', 9, 30],
  ['wishes', 12, 6],
  ['levels', 13, 30],
  ['a gift that all share', 14, 30],
  ['the VIP shop', 16, 98],
  ['the day of a holiday', 18, 198],
  ['a fund', 20, 98, true],
  ['the pass', 21, 68],
  ['the week', 79, 30],
  ['a group', 82, 30, true],
];

it.each(packs)(
  'ordered twice before either order is paid, %s comes twice: %i for %i',
  (_, kind, price, isRight = false) => {
    const { world } = here;
    // Several of the packs are on sale only during an event, so all the events concerned are
    // opened at once.
    for (const type of [52, 76, 78, 79, 82, 83]) setEvent(world, type, { days: 7 });
    const player = visit(world, 'mid');
    const { userId } = player.me();
    const now = world.seconds();
    // Other packs hang on the player's own state. Offers and end times are set here so that each
    // charge of the table can be ordered.
    world.edit(userId, me => {
      openVipShop(me, now);
      for (const type of [1, 2] as const) offerLoopGift(me, type, now);
      Object.assign(me, { flySkyRewardId: 1, flySkyEndTime: now + 60 });
      Object.assign(me, { vipSupplyRewardId: 1, vipSupplyStartTime: now, vipSupplyEndTime: now + 60 });
      me.own.recharge.monthcard1EndTime = now + 1000;
    });
    const order = () => {
      // Several charges may share kind and price, so the first one that the server accepts is
      // taken.
      for (const { id } of modelData.getChargesByType(kind).filter(row => row.price === price)) {
        const { result, body } = player.ask('rechargeOrder', { id });
        if (result === 1) return body.orderId;
      }
      throw new Error('it is not for sale');
    };
    // Both orders must exist before the first payment; a bought pack could otherwise refuse the
    // second order.
    const orders = [order(), order()];
    const { totalRecharge } = player.me().own.recharge;
    // Each order is reported twice, and the last two reports must come back undefined.
    const given = [...orders, ...orders].map(id =>
      world.edit(userId, me => payOrder(me, id, world)?.itemVoList?.map(({ itemId, num }) => [itemId, num])),
    );
    // Things are delivered twice alike. A right can't be held twice, so its second payment turns
    // into diamonds: a fund for 98 gives 980.
    expect(given).toEqual([
      isRight ? expect.any(Array) : given[1],
      isRight ? [[DIAMONDS, 10 * price]] : expect.arrayContaining([expect.any(Array)]),
      undefined,
      undefined,
    ]);
    // Two payments count, the repeated reports don't: a pack for 30 adds 60.
    expect(player.me().own.recharge.totalRecharge - totalRecharge).toBe(2 * price);
  },
);

it.each([
  [5, 20_176, 20_171],
  [7, 20_112],
  [52_011, 52_011],
  [52_015, 52_015],
])('offer %i of the shortage panel brings %i', (key, ...things) => {
  const player = visit(here.world, 'mid');
  // The first number of a row finds the charge, the remaining ones are the items expected, in that
  // order.
  const { itemVoList } = player.ask('recharge', { id: modelData.getQuickCharges(key)!.id }).body;
  expect(itemVoList?.map(({ itemId }) => itemId)).toEqual(things);
});

it('a group that is paid for when its letters are out is made up for', () => {
  const { world } = here;
  setEvent(world, 82, { days: 3 });
  const player = visit(world, 'mid');
  const { id, price } = modelData.getChargesByType(82)[0]!;
  const { orderId } = player.ask('rechargeOrder', { id }).body;
  world.state.ahead += 60_000;
  setEvent(world, 82, { days: 0 });
  // Asked after the end of the event, so that its letters are out before the payment arrives.
  player.ask('getActivityElevenInfo', {});
  const report = world.edit(player.me().userId, me => payOrder(me, orderId, world));
  // The group can't be joined any more, so the whole price comes back as diamonds.
  expect(report?.itemVoList).toMatchObject([{ itemId: DIAMONDS, num: 10 * price }]);
});

it('a pass that is paid for when its season is over opens the present one', () => {
  const { world } = here;
  const player = visit(world, 'mid');
  const { orderId } = player.ask('rechargeOrder', { id: modelData.getChargesByType(21)[0]!.id }).body;
  // 28 days later the order belongs to a season that is over. Its payment has to open the pass of
  // the running season, not the old one.
  world.state.ahead += 28 * 86_400_000;
  const isOpen = () => player.ask('getPermitInfo', {}).body.isVip;
  const before = isOpen();
  world.edit(player.me().userId, me => payOrder(me, orderId, world));
  expect([before, isOpen()]).toEqual([false, true]);
});

it('what a channel sells without an order is made up for when it can be had no more', () => {
  const { world } = here;
  setEvent(world, 52, { days: 3 });
  const { userId } = visit(world, 'mid').me();
  const { id, price } = modelData.getChargesByType(6).find(row => row.price === 128)!;
  const pay = () => world.edit(userId, me => payUnordered(me, id, world).itemVoList);
  // The first payment brings the pack. The second on the same day exceeds what can be bought, so
  // it gives 10 * 128 = 1,280 diamonds.
  expect([pay(), pay()]).toEqual([
    expect.arrayContaining([expect.any(Object)]),
    [expect.objectContaining({ itemId: DIAMONDS, num: 10 * price })],
  ]);
});

it('an order of yesterday leaves alone what was bought and sold today', () => {
  const { world } = here;
  setEvent(world, 52, { days: 3 });
  const player = visit(world, 'mid');
  const { id } = modelData.getChargesByType(6).find(({ price }) => price === 128)!;
  const { orderId } = player.ask('rechargeOrder', { id }).body;
  world.state.ahead += 86_400_000;
  expect(player.ask('recharge', { id }).result).toBe(1);
  expect(world.edit(player.me().userId, me => payOrder(me, orderId, world)?.itemVoList?.length)).toBeTruthy();
  // Paying yesterday's order must not clear today's purchase, or the pack could be bought again
  // here.
  expect(player.ask('recharge', { id }).result).toBe(-1);
});

it('orders are kept for 90 days, however many are newer, and days that they bring begin with the payment', () => {
  const { world } = here;
  const player = visit(world, 'mid');
  const { userId } = player.me();
  // A running super recharge and month card are set up first, for the charges ordered below.
  world.edit(userId, ({ own: { recharge } }) => {
    Object.assign(recharge, { superRechargeId: 1, superRechargeEndTime: world.seconds() + 1000 });
    recharge.monthcard1EndTime = world.seconds() + 1000;
  });
  const order = (kind: number) =>
    player.ask('rechargeOrder', { id: modelData.getChargesByType(kind)[0]!.id }).body.orderId;
  const lasting = [2, 3, 4, 7, 15, 20].map(order);
  // Thirty newer orders would push out the six older ones if only a number of orders were kept.
  const others = Array.from({ length: 30 }, () => order(1));
  const pay = (id: string) => world.edit(userId, me => payOrder(me, id, world));
  world.state.ahead += 89 * 86_400_000;
  for (const id of lasting) pay(id);
  const { recharge } = player.me().own;
  // Days left after the payment, rounded up. Counted from the order, 30 days would have ended 59
  // days ago. The end in resGiftEndTime is the part behind the underscore.
  const ends = [
    recharge.monthcard1EndTime,
    Number(recharge.resGiftEndTime.split('_')[1]),
    recharge.superRechargeEndTime,
    recharge.monthcard3EndTime,
    recharge.guardianGeniusEndTime,
    recharge.superFund1EndTime,
  ].map(end => Math.ceil((end - world.seconds()) / 86_400));
  expect(ends).toEqual([30, 7, 1, 30, 7, FUND_DAYS]);
  expect(pay(others[0]!)?.itemVoList).toHaveLength(1);
  world.state.ahead += 2 * 86_400_000;
  // Now 91 days have passed since the order, so it is forgotten and its payment brings nothing,
  // while new orders are still taken.
  expect([order(1), pay(others[1]!)]).toEqual([expect.any(String), undefined]);
});

it('the gifts that wings bring to a whole server come with the payment, not with its order; for others it is today', () => {
  const { world } = here;
  const [player, other] = [visit(world, 'max'), visit(world, 'mid')];
  const { userId } = player.me();
  giveWings(world, player.me(), Wings.ACTIVATED);
  const [{ id, price }] = modelData.getChargesByType(10);
  // Both orders are placed while the wings are active; one is paid while they still are, the other
  // when they have ended.
  const orders = [0, 1].map(() => player.ask('rechargeOrder', { id }).body.orderId);
  const pay = (order: string) => world.edit(userId, me => payOrder(me, order, world)?.itemVoList);
  world.state.ahead += 86_400_000;
  // A mark on the other player's day: it must still be 1 after the payment, although the order is
  // from yesterday.
  world.edit(other.me().userId, ({ own }) => {
    own.runs.today = 1;
  });
  const before = other.me().own.letters.length;
  // The payer's own list is empty, since the gifts travel as letters.
  expect(pay(orders[0]!)).toEqual([]);
  const { letters, runs } = other.me().own;
  expect([letters.length, runs.today]).toEqual([before + 1, 1]);
  // The letter bears the time of the payment; that of the order would be a day back.
  expect(world.seconds() - letters.at(-1)!.sendTime).toBeLessThan(9);
  // They shine no more
  giveWings(world, player.me(), Wings.ACTIVATED, world.seconds() - 5 * 86_400);
  // Wings given five days ago have run out, so the second order can't bring gifts and is made up
  // for in diamonds.
  expect(pay(orders[1]!)).toMatchObject([{ itemId: DIAMONDS, num: 10 * price }]);
});

it('every fourth day a gift for a leap ahead waits, of two kinds in turn, and goes after some hours', () => {
  const { world } = here;
  const running = () => {
    const { flySkyEndTime, vipSupplyEndTime } = visit(world, 'late').me();
    // One digit for each kind of gift, 1 while it runs: "10" means that only the flySky gift is
    // there.
    return [flySkyEndTime, vipSupplyEndTime].map(end => Number(end > world.seconds())).join('');
  };
  const days = Array.from({ length: 8 }, () => {
    // Nine in the morning of the following day, so each turn of the loop looks at a new day.
    const morning = midnight(world.seconds(), 1) + 9 * HOUR;
    world.state.ahead += 1000 * (morning - world.seconds());
    const found = running();
    world.state.ahead += 1000 * 4 * HOUR;
    // Joins the looks at nine and at thirteen: "1000" is a flySky gift that was there first and
    // gone four hours later.
    return found + running();
  });
  // Eight days hold two gifts, one of each kind. Sorting makes it irrelevant which comes first.
  expect(days.filter(found => found !== '0000').toSorted()).toEqual(['0100', '1000']);
});
