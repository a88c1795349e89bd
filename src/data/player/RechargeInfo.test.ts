import { afterAll, afterEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import { HandClock, useClock } from '~/engine/clock';
import serviceProxy from '~/net/serviceProxy';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';
import RechargeInfo from './RechargeInfo';

const blank = structuredClone({ ...RechargeInfo });
afterEach(() => {
  Object.assign(RechargeInfo, structuredClone(blank));
  config.isAudit = false;
  useClock();
});
afterAll(() => vi.restoreAllMocks());

test('a new record takes the place of the old one, claimed rewards included', () => {
  RechargeInfo.init({ growthFundLog: '5,2,9', rechargeLog: '3', monthcard1EndTime: 50, superFund1Days: 2 });
  expect(RechargeInfo.getGrowBuyed()).toEqual([2, 5, 9]);
  RechargeInfo.init({ growthFundLog: '5,2', rechargeLog: '', monthcard1EndTime: 0, superFund1Days: 0 });
  RechargeInfo.insertGrowLog(3);
  RechargeInfo.addItem(7);
  RechargeInfo.addItem(8);
  expect(RechargeInfo).toMatchObject({ growthFundLog: [2, 3, 5], rechargeLog: '7,8', monthcard1EndTime: 0 });
  expect([RechargeInfo.superFund1Days, RechargeInfo.superFund2Days]).toEqual([0, -1]);
});

test('stages can be skipped until the privilege ends', () => {
  const clock = new HandClock(0);
  useClock(clock);
  timeUtil.initServerTime(1000);
  RechargeInfo.init({ guardianGeniusEndTime: 1010 });
  const left = () => RechargeInfo.getJumpCopyTime();
  expect(left()).toBe(10);
  clock.advance(20_000);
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
    const request = vi.spyOn(serviceProxy, 'getRechargeActivityInfo').mockImplementation(() => {});
    const opened: string[] = [];
    vi.spyOn(uicreator, 'showFirstRechargeUI').mockImplementation(() => void opened.push('first'));
    vi.spyOn(uicreator, 'showRechargeUI').mockImplementation(() => void opened.push('shop'));
    config.isAudit = isAudit;
    RechargeInfo.choseRecharge(undefined, undefined, onlyFirst, preferGift);
    (request.mock.lastCall![0] as unknown as (reply: object) => void)({ head: { result: 1 }, body });
    expect(opened).toEqual(panel ? [panel] : []);
  },
);
interface Flags {
  preferGift?: boolean;
  onlyFirst?: boolean;
  isAudit?: boolean;
}
