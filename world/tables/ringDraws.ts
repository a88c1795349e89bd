/** Draws from a ring of twelve prizes: each with how often it is drawn, its token, and what that is good for. */

export type RingGoods = readonly [kind: number, id: number, count: number, price: number, times: number];

/**
 * One ring: its prizes, and the goods its token pays for. Things in `prizes` are texts of kind, id
 * and count, so '2_20233_5' is five of 20233 of kind 2, while `goods` keeps the same three as
 * separate numbers.
 */
interface RingTable {
  type: number;
  name: string;
  costTen: number;
  /** Comes with each draw. */
  token: number;
  /**
   * In both rings the weights add up to 100, so one reads as a percentage: 26 is about every
   * fourth draw, 0.01 one in ten thousand. Changing one means balancing the others to keep that
   * reading.
   */
  prizes: readonly (readonly [thing: string, weight: number])[];
  goods: readonly RingGoods[];
}

/**
 * In both rings 20_926 has the smallest weight and the highest price.
 */
export const ringDraws: readonly RingTable[] = [
  {
    type: 78,
    name: '节日寻宝',
    costTen: 2680,
    token: 20_932,
    prizes: [
      ['2_20233_5', 26],
      ['2_20035_1', 26],
      ['2_20234_10', 23],
      ['2_20235_3', 18],
      ['2_20921_1', 1.4],
      ['2_20922_1', 1.3],
      ['2_20924_1', 1.3],
      ['2_20825_1', 1.3],
      ['2_20923_1', 1],
      ['2_20925_1', 0.3],
      ['2_20826_1', 0.3],
      ['2_20926_1', 0.1],
    ],
    goods: [
      [2, 20_926, 1, 300, 1],
      [2, 20_923, 1, 120, 1],
      [2, 20_924, 1, 60, 2],
      [2, 20_921, 1, 40, 3],
      [2, 20_235, 2, 10, 20],
      [2, 20_035, 1, 5, 30],
    ],
  },
  {
    type: 76,
    name: '合服寻宝',
    costTen: 2680,
    token: 20_933,
    prizes: [
      ['2_20923_1', 4.95],
      ['2_20922_1', 1.9],
      ['2_20235_3', 11.87],
      ['2_20927_1', 4.95],
      ['2_20928_1', 1.26],
      ['2_20161_5', 20.38],
      ['11_85008_1', 4.59],
      ['11_85106_1', 9.5],
      ['2_20163_10', 21.59],
      ['2_20926_1', 0.01],
      ['2_20176_5', 9.5],
      ['2_20178_5', 9.5],
    ],
    goods: [
      [2, 20_926, 1, 300, 1],
      [2, 20_927, 1, 120, 2],
      [11, 85_308, 1, 80, 2],
      [2, 20_161, 5, 10, 20],
      [2, 20_163, 10, 10, 20],
      [2, 20_176, 2, 5, 30],
    ],
  },
];
