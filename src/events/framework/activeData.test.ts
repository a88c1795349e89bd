/*
 * Checks the store of open events against a clock held at NOW, and clears its list and the mocks
 * afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest';
import timeUtil from '~/ui/timeUtil';
import activeData from './activeData';

const NOW = 1_000_000;
const open = (type: number, left: number, param = 0) => ({
  type,
  beginTime: NOW - 100,
  endTime: NOW + left,
  param,
});

afterEach(() => {
  activeData.initDataList();
  vi.restoreAllMocks();
});

test("the server's list alone decides what is open", () => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(NOW);
  // Of the two entries for 30 the first stays, hence `param` 1. The one for 51 ended 5 seconds
  // ago, yet counts as open with 0 seconds left.
  activeData.initDataList([open(30, 90.5, 1), open(30, 5, 2), open(51, -5)]);
  expect(activeData.getInfoByType(30)).toMatchObject({ param: 1, downTime: 90.5 });
  expect(activeData.getInfoByType(51)?.downTime).toBe(0);
  expect(activeData.judgeActiveOnByType(51)).toBe(true);

  activeData.updateInfo(open(64, 10));
  expect(activeData.judgeActiveOnByType(64)).toBe(true);
  expect(activeData.getActiveList().map(info => info.type)).toEqual([30, 51]);

  activeData.initDataList();
  expect([activeData.getInfoByType(30), activeData.getActiveList()]).toEqual([undefined, []]);
});
