/*
 * Checks what a role gets for signing in, for cards, funds and gifts, and for cash draws, by
 * asking commands of one shared world. enter opens a visit and adds short forms that return a bare
 * result code or the change in diamonds. Days pass by moving state.ahead forward, and it is not
 * set back between tests, so expectations count from the moment a test begins. Several tests enter
 * as 'mid' and rely on finding a role that has bought nothing yet.
 */
import { expect, it } from 'vitest';
import { cashPrice } from '~/data/events/cash';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import { desk, visit } from './testing';

const here = desk();
const DAY = 86_400_000;
const enter = (login: string) => {
  const me = visit(here.world, login);
  const result = (command: CommandName, body: object = {}) => me.ask(command, body).result;
  // Gives the change in diamonds when the command succeeds, otherwise its code. A value of -1000
  // can thus be a price paid or the refusal for want of diamonds; the place where it is expected
  // tells which.
  const gains = (command: CommandName, body: object = {}) => {
    const { diamond } = me.me();
    const answer = result(command, body);
    return answer === 1 ? me.me().diamond - diamond : answer;
  };
  return { ...me, result, gains, record: () => me.ask('getWelfareRecord', {}).body };
};

it('a day is signed once; when a round is full and its boxes are taken, the next one begins', () => {
  const me = enter('new');
  // The second sign of the same day is refused, and so is the box for seven days after only one.
  expect([me.result('signIn'), me.result('signIn'), me.result('getTotalSignInReward', { day: 7 })]).toEqual([
    1, -1, -1,
  ]);
  // Day 1 was signed above, so these 29 make the round of 30 full.
  for (let day = 2; day <= 30; day++) {
    here.world.state.ahead += DAY;
    expect(me.result('signIn')).toBe(1);
  }
  expect(me.record()).toMatchObject({ signInToday: true, signInDays: 30 });
  here.world.state.ahead += DAY;
  // The boxes come first
  expect(me.result('signIn')).toBe(-1);
  // The second 7 shows that a box is given once. Taking the last one, 28, clears the round.
  expect([7, 7, 14, 21, 28].map(day => me.result('getTotalSignInReward', { day }))).toEqual([1, -1, 1, 1, 1]);
  expect(me.record()).toMatchObject({ signInToday: false, signInDays: 0, totalSighInRewardLog: [] });
  // Still the same day as the refusal above: only the boxes stood in the way.
  expect(me.result('signIn')).toBe(1);
});

it('the growth fund is sold to whom it is for, and pays once at each level', () => {
  const me = enter('mid');
  // Changes the role directly; void keeps the callback from returning the assigned object.
  const edit = (fields: object) => here.world.edit(me.me().userId, one => void Object.assign(one, fields));
  expect([me.result('getGrowthFundReward', { id: 1 }), me.result('buyGrowthFund')]).toEqual([-1, -1000]);
  // Enough diamonds but a VIP level too low gives -3; raising the level to 2 is all that the
  // purchase then needs.
  edit({ diamond: 1000, vipLv: 1 });
  expect(me.result('buyGrowthFund')).toBe(-3);
  edit({ vipLv: 2 });
  expect([me.gains('buyGrowthFund'), me.result('buyGrowthFund')]).toEqual([-1000, -1]);
  // Levels can be claimed in any order: the fifth pays 600 and then -2, the first 200, and the
  // sixth is not reached yet. The log nevertheless comes back sorted, as the next line shows.
  expect([5, 5, 1, 6].map(id => me.gains('getGrowthFundReward', { id }))).toEqual([600, -2, 200, -3]);
  expect(me.record()).toMatchObject({ growthFundFlag: 1, growthFundLogList: [1, 5] });
  expect(me.ask('getRechargeActivityInfo', {}).body.growthFundLog).toBe('1,5');
});

it('a card pays once a day while it lasts, one for life ever after', () => {
  const me = enter('mid');
  // The order of the table decides which is which: the card for a month first, the one for life
  // second.
  const [month, life] = modelData.getChargesByType(2);
  const claim = ({ id }: { id: number }) => me.gains('getMonthCardReward', { id });
  expect(claim(month!)).toBe(-1);
  // The card for a month brings no diamonds at the purchase, the one for life 1000 at once.
  expect([month!, life!].map(({ id }) => me.gains('recharge', { id }))).toEqual([0, 1000]);
  expect([month!, month!, life!].map(claim)).toEqual([100, -2, 80]);
  here.world.state.ahead += DAY;
  expect(claim(month!)).toBe(100);
  // Together with the day above, 31 days since the purchase: the month is over and answers as if
  // there had never been a card.
  here.world.state.ahead += 30 * DAY;
  expect([month!, life!].map(claim)).toEqual([-1, 80]);
});

it('cards for holy stones pay beside those for diamonds; the month is longer when it is bought again', () => {
  const me = enter('mid');
  const [month, life] = modelData.getChargesByType(7);
  // Does for holy stones what gains does for diamonds.
  const claim = ({ id }: { id: number }) => {
    const { superStone } = me.me();
    const result = me.result('getMonthCardReward', { id });
    return result === 1 ? me.me().superStone - superStone : result;
  };
  // A month may be bought twice and adds up, while a second card for life is refused.
  expect([month!, month!, life!, life!].map(({ id }) => me.result('recharge', { id }))).toEqual([
    1, 1, 1, -2,
  ]);
  // Two months bought together still pay once a day, not twice.
  expect([month!, month!, life!].map(claim)).toEqual([30, -2, 50]);
  // The day of purchase counts, so 59 days later is the last of the 60. Two days further on, only
  // the card for life pays.
  here.world.state.ahead += 59 * DAY;
  expect(claim(month!)).toBe(30);
  here.world.state.ahead += 2 * DAY;
  expect([month!, life!].map(claim)).toEqual([-1, 50]);
});

it('won stages lay diamonds aside for who has the VIP level, up to a limit', () => {
  const me = enter('late');
  const before = me.ask('getRechargeActivityInfo', {}).body.instanceGold;
  // 8495 leaves room for 1505 below the limit of 10_000. With 1500 laid aside already, the won
  // stage can add just 5.
  here.world.edit(me.me().userId, one => {
    one.own.recharge.instanceGoldSum = 8495;
  });
  const { body } = me.ask('attack', { fightType: 2, hitUserId: me.me().instanceVo!.instanceCityId + 1 });
  expect([before, body.instanceGold]).toEqual([1500, 1505]);
  expect([me.gains('getInstanceGoldReward'), me.result('getInstanceGoldReward')]).toEqual([1505, -2]);
  expect(me.ask('getRechargeActivityInfo', {}).body).toMatchObject({
    instanceGold: 0,
    instanceGoldSum: 10_000,
  });
  // This role has no VIP level, which is another refusal than that of an emptied store.
  expect(enter('guide').result('getInstanceGoldReward')).toBe(-1);
});

// Columns: price list, draws already made, draws wanted, cost. After 3 draws, 5 more cost 10 + 20
// + 50 + 50 + 50 = 180, because the last price holds for all further draws. Likewise 20,30 gives
// 20 + 4 × 30 = 140.
it.each([
  ['0,0,0,10,20,50', 0, 1, 0],
  ['0,0,0,10,20,50', 2, 1, 0],
  ['0,0,0,10,20,50', 3, 1, 10],
  ['0,0,0,10,20,50', 3, 5, 180],
  ['0,0,0,10,20,50', 9, 1, 50],
  ['20,30', 0, 5, 140],
])('of the prices %s, after %i draws, %i cost %i', (cost, made, count, price) =>
  expect(cashPrice(cost, made, count)).toBe(price),
);

it('cash draws are free at first, then cost diamonds, as often as the VIP level says', () => {
  const me = enter('mid');
  expect(me.record().coinsExchangeFreeCount).toBe(3);
  expect([1, 1, 1].map(num => me.gains('bazaarExchange', { type: 1, num }))).toEqual([0, 0, 0]);
  // The fourth draw is the first to cost anything.
  expect([me.record().coinsExchangeFreeCount, me.gains('bazaarExchange', { type: 1, num: 1 })]).toEqual([
    0, -10,
  ]);
  // Five at once are refused as a whole when the diamonds don't reach for all of them.
  expect(me.result('bazaarExchange', { type: 1, num: 5 })).toBe(-1000);
  here.world.edit(me.me().userId, one => {
    one.diamond = 1e5;
  });
  const { coins } = me.me();
  const { body } = me.ask('bazaarExchange', { type: 1, num: 5 });
  // Each of the five draws has its own entry, and together they must make exactly the coins that
  // were added.
  expect([body.critList.length, me.me().coins - coins]).toEqual([
    5,
    body.itemVoList.reduce((sum, { num }) => sum + num, 0),
  ]);
  // Nine of type 1 are made by now, and five more would pass the day's limit. Type 2 keeps a count
  // of its own.
  expect([
    me.result('bazaarExchange', { type: 1, num: 5 }),
    me.result('bazaarExchange', { type: 2, num: 5 }),
  ]).toEqual([-1, 1]);
  expect(me.ask('getBazaarExchangeInfo', {}).body.bazaarExchangeVoList).toEqual([
    { type: 1, count: 9 },
    { type: 2, count: 5 },
  ]);
  here.world.state.ahead += DAY;
  expect(me.record().coinsExchangeFreeCount).toBe(3);
});

it('a gift of resources pays on each of its days; what comes with the purchase is never lost', () => {
  const me = enter('mid');
  const { id, resDays = 0 } = modelData.getChargesByType(3)[0]!;
  const ask = (...commands: CommandName[]) => commands.map(command => me.result(command, { id }));
  const [first, daily] = ['getResGiftsFirstReward', 'getResGiftsReward'] as const;
  // Before the purchase neither part can be had, and a second purchase is refused while the first
  // runs. The first reward is left untaken here on purpose, for the end of the test.
  expect(ask(first, daily, 'recharge', 'recharge', daily, daily)).toEqual([-1, -1, 1, -2, 1, -2]);
  // Starts at 2 because the first day was claimed above.
  for (let day = 2; day <= resDays; day++) {
    here.world.state.ahead += DAY;
    expect(ask(daily)).toEqual([1]);
  }
  here.world.state.ahead += DAY;
  expect(ask(daily)).toEqual([-1]);
  // What was left of the last one comes with the next
  expect(me.gains('recharge', { id })).toBe(300);
  // The 300 before this line were those left over from the first purchase. The new one still has
  // its own 300 to give, once.
  expect([me.gains(first, { id }), ...ask(first, daily)]).toEqual([300, -2, 1]);
});
