/*
 * Checks how the shared record of payments takes the server's replies, and which panel the
 * recharge button opens. Every test works on the same object, so its fields, the config flag and
 * the clock are put back after each one.
 */
import { afterAll, afterEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { HandClock, useClock } from '~/engine/clock';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import timeUtil from '../timeUtil';
import rechargeInfo from './RechargeInfo';

const blank = structuredClone({ ...rechargeInfo });
afterEach(() => {
  // Cloned again for each reset, because `insertGrowLog` changes its array in place: handing out
  // the array in `blank` itself would let one test alter the starting state of the next.
  Object.assign(rechargeInfo, structuredClone(blank));
  config.isAudit = false;
  useClock();
});
afterAll(() => vi.restoreAllMocks());

test('a new record takes the place of the old one, claimed rewards included', () => {
  rechargeInfo.init({ growthFundLog: '5,2,9', rechargeLog: '3', monthcard1EndTime: 50, superFund1Days: 2 });
  expect(rechargeInfo.getGrowBuyed()).toEqual([2, 5, 9]);
  rechargeInfo.init({ growthFundLog: '5,2', rechargeLog: '', monthcard1EndTime: 0, superFund1Days: 0 });
  rechargeInfo.insertGrowLog(3);
  rechargeInfo.addItem(7);
  rechargeInfo.addItem(8);
  expect(rechargeInfo).toMatchObject({ growthFundLog: [2, 3, 5], rechargeLog: '7,8', monthcard1EndTime: 0 });
  // The 0 in the reply is a value and replaces the 2. The second fund is in neither reply, so it
  // keeps its initial -1.
  expect([rechargeInfo.superFund1Days, rechargeInfo.superFund2Days]).toEqual([0, -1]);
});

test('stages can be skipped until the privilege ends', () => {
  const clock = new HandClock(0);
  useClock(clock);
  timeUtil.initServerTime(1000);
  rechargeInfo.init({ guardianGeniusEndTime: 1010 });
  const left = () => rechargeInfo.getJumpCopyTime();
  expect(left()).toBe(10);
  clock.advance(20_000);
  // The clock is now past the end, where the plain difference would be negative; the result stops
  // at 0.
  expect(left()).toBe(0);
});

test.each([
  ['the first payment', { first: 0 }, {}, 'first'],
  ['later ones', { first: 1 }, {}, 'shop'],
  ['the gift after the first', { first: 1, firstRechargeGiftOpen: 1 }, { preferGift: true }, 'first'],
  ['later ones when the gift is over', { first: 1 }, { preferGift: true }, 'shop'],
  ['a review', { first: 0 }, { isAudit: true }, 'shop'],
  ['nobody who has paid, where only the first counts', { first: 1 }, { onlyFirst: true }, undefined],
])(
  'the button leads to the panel for %s',
  (_, body, { preferGift, onlyFirst, isAudit = false }: Flags, panel) => {
    // The request only records its callback, and the test calls that by hand with the reply. The
    // spies stay until all tests are done and their calls add up over the cases, hence `lastCall`.
    const request = vi.spyOn(serviceProxy, 'getRechargeActivityInfo').mockImplementation(() => {});
    const opened: string[] = [];
    vi.spyOn(uicreator, 'showFirstRechargeUI').mockImplementation(() => void opened.push('first'));
    vi.spyOn(uicreator, 'showRechargeUI').mockImplementation(() => void opened.push('shop'));
    config.isAudit = isAudit;
    rechargeInfo.choseRecharge(undefined, undefined, onlyFirst, preferGift);
    (request.mock.lastCall![0] as unknown as (reply: object) => void)({ head: { result: 1 }, body });
    expect(opened).toEqual(panel ? [panel] : []);
  },
);
interface Flags {
  preferGift?: boolean;
  onlyFirst?: boolean;
  isAudit?: boolean;
}
