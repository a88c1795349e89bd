/*
 * Tries the small helpers of `utils`, and the time texts from the data folder, mostly as tables of
 * input and expected text. Random draws are made predictable by putting in a source of fixed
 * values, which is taken out again after each test.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { DAY } from '~/data/kit/days';
import {
  activeUseTime,
  getlesstime,
  levelGiftuse,
  nianUse,
  offlineText,
  second2Str,
  toStr,
} from '~/data/timeTexts';
import { useRandom } from '~/engine/random';
import utils from './utils';

afterEach(() => useRandom());

it.each<[Parameters<typeof utils.convertMainTopNum2Str>, string]>([
  [[9_999, 5], '9999'],
  [[12_345, 5], '1.23万'],
  [[10_000, 5], '1万'],
  [[123_456_789, 5], '12345.68万'],
  [[1_234_567_890, 5], '12.35亿'],
  [[-5, 5], '0'],
  [[-12_345, 5], '-1.23万'],
  [[-1_234, 5], '-0.12万'],
  [['12345', 5, true, 0], '1.23万'],
  [[12_345, 5, true, 3], '1.234万'],
  [[1_234_567_890, 9], '123456.79万'],
  [[123_456_789, 9, false], '12345.6789w'],
  [[1_234.5, 6], '0.12万'],
  [[undefined, 5], '0'],
])('shortens %j to %s', (args, text) => {
  expect(utils.convertMainTopNum2Str(...args)).toBe(text);
  // The money variant has no second argument and must agree with the other one at 5. It takes the
  // last two arguments in the opposite order.
  if (args[1] === 5) expect(utils.convertMoneyNum2Str(args[0], args[3], args[2])).toBe(text);
});

// The dates are built from local parts, so their texts hold in any time zone. In 3909 seconds
// there are 65 minutes and 9 seconds; `timeFormatMinSec` drops the full hour and leaves "05:09".
it.each([
  [second2Str(59), '00:59'],
  [second2Str(59, true), '00:00:59'],
  [second2Str(0), '00:00:00'],
  [second2Str(-5), '00:00:00'],
  [second2Str(Number.NaN), '00:00:00'],
  [second2Str(3_600), '01:00:00'],
  [second2Str(360_000), '100:00:00'],
  [nianUse(3_909.5), '01-05-09'],
  [nianUse(0), '00:00:00'],
  [toStr(1_800), '0小时'],
  [toStr(90_000), '1天1小时'],
  [getlesstime(30), ''],
  [getlesstime(90), '1分钟'],
  [getlesstime(7 * DAY), '7天'],
  [offlineText(59), '离线不足1分钟'],
  [offlineText(DAY), '离线1天'],
  [offlineText(7 * DAY), '离线超过一周'],
  [levelGiftuse(90_060), '25小时1分钟'],
  [activeUseTime(new Date(2024, 0, 1, 9, 5).getTime() / 1000), '1月1日09时05分'],
  [activeUseTime(new Date(2024, 0, 1, 9, 5).getTime() / 1000, false, true), '2024年1月1日  09时05分'],
  [activeUseTime(new Date(2024, 0, 1, 9, 5).getTime() / 1000, true), '09:05'],
  [utils.timeFormatMinSec(3_909), '05:09'],
])('writes a time as %s', (text, expected) => {
  expect(text).toBe(expected);
});

describe('small helpers', () => {
  it('finds numbers among texts, and drops what reads the same', () => {
    expect([utils.inArray(3, ['1', '3']), utils.inArray(3, ['33']), utils.inArray(3, undefined)]).toEqual([
      true,
      false,
      false,
    ]);
    // Objects are compared by their JSON, and the first of equal entries stays: the number 1, not
    // the text.
    expect(utils.distinct([1, '1', { x: 1, y: 2 }, { x: 1, y: 2 }, { x: 2, y: 2 }])).toEqual([
      1,
      { x: 1, y: 2 },
      { x: 2, y: 2 },
    ]);
  });

  it('draws whole numbers with both ends', () => {
    // The draw is stretched over the distance 3 and rounded: 0.2 gives 0.6, thus 1 + 1 = 2, and
    // 0.9 gives 2.7, thus 1 + 3 = 4.
    const drawn = [0, 0.2, 0.5, 0.9].map(value => {
      useRandom(() => value);
      return utils.randomInt('1', 4);
    });
    expect(drawn).toEqual([1, 2, 3, 4]);
  });

  // Digits go only with the keycap sign behind them, and marks such as "《" only with a variation
  // selector, so ordinary names keep both.
  it.each([
    ['龙😀王👨‍👩‍👧', '龙王'],
    ['1️⃣号☀️城', '号城'],
    ['Abc123《王》、“”', 'Abc123《王》、“”'],
    ['©®™', ''],
  ])('clears %s of small pictures', (name, clean) => {
    expect(utils.filterSpecialChar(name)).toBe(clean);
  });
});
