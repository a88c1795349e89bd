/*
 * Pays, claims and moves the clock to check when rewards of recharging can be taken and when they
 * lapse. Most claims go through one command, where the id alone decides which reward is meant.
 * Arrays of calls run from left to right, so each result depends on the ones before it.
 */
import { expect, it } from 'vitest';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import { desk, visit } from '../testing';
import { setEvent } from './schedule';

const here = desk();
/**
 * DAY counts seconds and the clock's lead milliseconds.
 */
const tomorrow = () => {
  here.world.state.ahead += 1000 * DAY;
};
/** Rows of `Charges` that bring diamonds, by what they cost. */
const pay = (me: ReturnType<typeof visit>, price: number) =>
  me.ask('recharge', { id: modelData.getChargesByType(1).find(row => row.price === price)!.id });

it('the special of the day is claimed once, and tomorrow there is another', () => {
  setEvent(here.world, 3, { days: 5 });
  const me = visit(here.world, 'late');
  const told = () => me.ask('getTotalRechargeActivityInfo', { type: 3 }).body;
  const claim = (id: number) => me.ask('getTotalRechargeActivityReward', { id }).result;
  const { dailyModelId: first } = told();
  const seen = [claim(first)];
  pay(me, 98);
  seen.push(claim(first), claim(first));
  expect([seen, told()]).toEqual([
    [-2, 1, -1],
    { dailyModelId: first, total: 98, dailyFlag: 1, totalLog: '' },
  ]);
  // The new day has its own sum and notes, hence the zeros. The old id still belongs to a special,
  // only not to today's, which gives -3 instead of -2.
  tomorrow();
  expect([told().total, told().dailyFlag, told().dailyModelId === first, claim(first)]).toEqual([
    0,
    0,
    false,
    -3,
  ]);
});

it('a voucher that was reached stays until it is taken; one that was not is gone with its day', () => {
  const me = visit(here.world, 'new');
  const told = () => {
    const {
      totalSpecialId: id,
      totalSpecialSum: sum,
      totalSpecialReward: taken,
    } = me.ask('getActivityData', {}).body;
    return { id, sum, taken };
  };
  const take = () => me.ask('getTotalRechargeActivityReward', { id: told().id }).result;
  const { id } = told();
  pay(me, 6);
  expect([told(), take()]).toEqual([{ id, sum: 6, taken: 0 }, -2]);
  tomorrow();
  expect(told()).toEqual({ id, sum: 0, taken: 0 });
  pay(me, 30);
  tomorrow();
  // The 30 paid yesterday reached the voucher, so it is told before today's. Taking it notes its
  // day; then today's comes up with nothing paid, and the second try gets -2.
  expect([told(), take(), told().sum, take()]).toEqual([{ id, sum: 30, taken: 0 }, 1, 0, -2]);
});

it('days with a recharge open a box each, and all that was ever paid has rewards of its own', () => {
  setEvent(here.world, 73, { days: 5 });
  const me = visit(here.world, 'new');
  const box = (days: number) => me.ask('getSuperTotalDaysReward', { id: days }).result;
  pay(me, 6);
  // One day with a recharge opens box 1 once; box 2 needs a second day. For 4 days just some
  // number is expected.
  const seen = [box(1), box(1), box(2), box(4)];
  tomorrow();
  pay(me, 30);
  expect([seen, box(2), me.ask('getActivityData2', {}).body]).toMatchObject([
    [1, -1, -2, expect.any(Number)],
    1,
    { superTotal: 36, superTotalDays: 2, superTotalDaysLog: '1|2' },
  ]);
  const ever = Object.values(modelData.getAllTotalRecharge()).slice(0, 3);
  const claim = 'getTotalRechargeActivityReward' satisfies CommandName;
  // The 6 and 30 paid above reach the first two rows but not the third; the repeated first is
  // already taken.
  expect([...ever, ever[0]!].map(({ id }) => me.ask(claim, { id }).result)).toEqual([1, 1, -2, -1]);
});

it('gifts of VIP levels are had once a day, up to the level reached', () => {
  const me = visit(here.world, 'late');
  here.world.edit(me.me().userId, one => {
    one.vipLv = 2;
  });
  const take = (id: number) => me.ask('getVipDailyGift', { id }).result;
  // A lower level can be taken after a higher one, and the log keeps the order of claiming.
  expect([2, 2, 1, 3].map(take)).toEqual([1, -1, 1, -2]);
  expect(me.ask('getWelfareRecord', {}).body.vipDailyGiftLog).toBe('2|1');
  tomorrow();
  expect(take(2)).toBe(1);
});
