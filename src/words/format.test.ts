/*
 * Checks how `format` places values, and that the texts keep blanks, line breaks and look-alike
 * dots.
 */
import { expect, it } from 'vitest';
import { format } from './format';
import Lang from './Lang';

// A value of '%s' isn't filled by the next one, and '$&' and '$1' stay as written, which a plain
// `String.replace` would expand.
it.each<[string, (string | number)[], string]>([
  [Lang[100052], [12.5], '全属性：12.5%'],
  [Lang[105114], [3, 10], '3/10'],
  [Lang[105430], [35], '经验值： 35'],
  [Lang[101053], [], '今日还可购买%s次'],
  [Lang[105114], [3], '3/%s'],
  ['%s攻击了%s', ['%s', '你'], '%s攻击了你'],
  ['$&%s', ['$1'], '$&$1'],
  ['', [1, 2], ' 1 2'],
])('fills %j with %j', (text, values, filled) => {
  expect(format(text, ...values)).toBe(filled);
});

it('keeps blanks, line breaks and both middle dots', () => {
  expect(Lang[100319]).toBe('%s年%s月%s日  %s时%s分');
  expect(Lang[101530]).toMatch(/ $/);
  expect(Object.values(Lang).filter(text => text.includes('\n')).length).toBeGreaterThan(30);
  expect([Lang[102229], Lang[102269]]).toEqual(['入魔\u00b7', '真\u2022']);
});

it('refuses a number without a text', () => {
  // @ts-expect-error no such text
  expect(Lang[109999]).toBeUndefined();
});
