/*
 * Checks the texts for what a grade gains and what giving it up loses, and how many grades are
 * shown.
 */
import { expect, it } from 'vitest';
import { gainText, lossText, shownGrades } from './awakened';

const grade = (type: string, value: string, allEffect = 0) => ({ type, value, allEffect });
/**
 * Id 99 has no name in the tables, so its 7 appears in neither text; nor does the 0.02, as no
 * grade comes before.
 */
const first = grade('10022,10041,10039,99', '90,1000,0.015,7', 0.02);

it.each([
  [
    'the first grade gives all that it has',
    first,
    undefined,
    '攻击 + 90 生命 + 1000 命中 + 1.50%',
    '攻击 - 90 生命 - 1000 命中：-1.5%',
  ],
  [
    'a later one what it adds, compared as numbers',
    grade('10041,10022,10039', '2000,100,0.015', 0.05),
    first,
    '生命 + 1000 攻击 + 10 全属性 + 3.00%',
    '生命 - 1000 攻击 - 10 全属性：-3%',
  ],
  [
    'or all of an attribute that is new',
    grade('10028,10034', '5,0.29', 0.02),
    first,
    '攻击 + 5 增伤 + 29.00%',
    '攻击 - 5 增伤：-29%',
  ],
])('%s', (_, now, before, gains, losses) => {
  // Trimming drops the gap that a gain text ends with when no share for all attributes follows.
  const plain = (text: string) => text.trim().replace(/ +/g, ' ');
  expect([gainText(now, before), lossText(now, before)].map(plain)).toEqual([gains, losses]);
});

it('grades beyond the tenth come with the tenth', () => {
  const rows = Array.from({ length: 15 }, (_, i) => i);
  expect([0, 9, 10, 15].map(reached => shownGrades(rows, reached).length)).toEqual([10, 10, 15, 15]);
});
