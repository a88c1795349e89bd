import { DAY } from '~/data/kit/days';
import type { GeneralKingGiftRow } from '~/data/rows';
import { COINS, DIAMONDS, items, range, table } from './kit';

/** Makes stronger in the tournament. */
const CHARM = 20_244;

/** What is offered whenever half of a group goes, better each time: name, words, price, how often, things. */
type Gift = readonly [
  name: string,
  describe: string,
  discount: number,
  price: number,
  times: number,
  gives: string,
];

const gifts = (rise: number): readonly Gift[] => [
  [
    '晋级庆功宴',
    '为并肩作战的英雄们<color=#ffdf86>接风洗尘</c>',
    5,
    60 * rise,
    3,
    items([20_016, rise], [COINS, 100_000 * rise]),
  ],
  [
    '备战行囊',
    '下一轮的对手<color=#ffdf86>更加强大</c>，早做准备',
    4,
    120 * rise,
    2,
    items([20_102, 5 * rise], [20_104, 2 * rise], [20_112, 10 * rise], [CHARM, rise]),
  ],
  [
    '王者之礼',
    '只为登上这一级台阶的人而备',
    0,
    300 * rise,
    1,
    items([20_106, rise], [20_103, Math.ceil(rise / 2)], [20_181, 2 * rise]),
  ],
];

/** Offers for who rises in the tournament of kings: three for each time that half of a group go. */
export default table<GeneralKingGiftRow>(
  range(1, 6).flatMap(rise =>
    gifts(rise).map(([name, describe, discount, price, times, rewardItem], i) => ({
      id: 10 * rise + i + 1,
      time: DAY,
      name,
      describe,
      type: i + 1,
      discount,
      price: items([DIAMONDS, price]),
      times,
      rewardItem,
    })),
  ),
);

/** The offers for somebody who has risen so many times. */
export const giftsFor = (rise: number): number[] => [1, 2, 3].map(i => 10 * rise + i);
