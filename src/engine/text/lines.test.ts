import { expect, test } from 'vitest';
import { breakLines } from './lines';
import { advance, codesOf } from './measure';

/** Breaks at so many Chinese characters. */
function lines(text: string, ems: number): string[] {
  const codes = codesOf(text);
  const widths = codes.map(code => advance('text', code));
  return breakLines(codes, widths, ems).map(line => String.fromCodePoint(...codes.slice(line.from, line.to)));
}

test.each<[string, number, string[]]>([
  ['每日登录领取好礼', 4, ['每日登录', '领取好礼']],
  ['每日登录，领取', 4, ['每日登', '录，领取']],
  ['获得《兵法》一卷', 3, ['获得', '《兵', '法》一', '卷']],
  ['一二三“四五”', 4, ['一二三', '“四五”']],
  ['共有12860点', 3, ['共有', '12860', '点']],
  ['level up now', 3, ['level', 'up', 'now']],
  ['一二 三四', 2, ['一二', '三四']],
  ['一\n\n二', 9, ['一', '', '二']],
  ['一二\n', 2, ['一二', '']],
  // A word longer than the line is cut, and so is a row of closing signs.
  ['abcdefghij', 2, ['abc', 'def', 'ghij']],
  ['！！！！！', 2, ['！！', '！！', '！']],
  ['宽', 0, ['宽']],
  ['', 5, ['']],
])('%j at %d', (text, ems, expected) => {
  expect(lines(text, ems)).toEqual(expected);
});
