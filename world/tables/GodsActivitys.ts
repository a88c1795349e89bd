import type { GodsActivityRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, range, table } from './kit';

/** Earned in the race and by quick sweeps while it runs, and exchanged there. */
export const RACE_TOKEN = 20_304;

/** What a race's theme grows with: enchanted gear, runes, magic patterns. */
const themes = [
  { small: 20_174, large: 20_176, rare: 20_171 },
  { small: 20_177, large: 20_178, rare: 20_170 },
  { small: 20_161, large: 20_163, rare: 20_106 },
];

/** Kinds of rows. */
const Type = { POINTS: 1, SHOP: 2, PAID: 3, SPENT: 4, SETS: 5, PREVIEW: 6, BOXES: 7, DAYS: 8 } as const;

/** Gifts of a day: price, price before, and how many all players can have. */
export const dayGifts = [
  [6, 12, 300],
  [30, 68, 100],
  [98, 198, 30],
] as const;
/** Sets for money by price; each is a charge of its own. */
export const raceSets = [6, 30, 68, 98, 198];
const setNames = ['起跑礼包', '加速礼包', '领跑礼包', '冲刺礼包', '夺冠礼包'];

type Row = Omit<GodsActivityRow, 'id' | 'type' | 'date' | 'activityType'>;

/** All rows of a phase, by kind. */
function rowsOf({ small, large, rare }: (typeof themes)[number]): Record<number, readonly Row[]> {
  return {
    [Type.POINTS]: [10, 50, 150, 400, 1000].map((param, i) => ({
      param,
      reward: items([small, 20 * (i + 1)], [RACE_TOKEN, 2 * (i + 1)], [COINS, 50_000 * (i + 1)]),
    })),
    [Type.SHOP]: [
      { param: 10, vip: 0, price: 50, oldPrice: 100, disCount: 5, reward: items([small, 20]) },
      { param: 5, vip: 0, price: 160, oldPrice: 200, disCount: 8, reward: items([20_016, 1]) },
      { param: 5, vip: 2, price: 210, oldPrice: 300, disCount: 7, reward: items([large, 2]) },
      { param: 3, vip: 4, price: 300, oldPrice: 500, disCount: 6, reward: items([RACE_TOKEN, 10]) },
      { param: 2, vip: 6, price: 500, oldPrice: 1000, disCount: 5, reward: items([rare, 5]) },
      { param: 1, vip: 10, price: 1500, oldPrice: 3000, disCount: 5, reward: items([rare, 20]) },
    ],
    [Type.PAID]: [6, 30, 98, 328, 648, 1298].map((param, i) => ({
      param,
      reward: items([RACE_TOKEN, 5 * (i + 1)], [large, 2 * (i + 1)], [20_016, i + 1]),
    })),
    [Type.SPENT]: [300, 1000, 3000, 8000, 20_000, 50_000].map((param, i) => ({
      param,
      reward: items([RACE_TOKEN, 3 * (i + 1)], [small, 15 * (i + 1)], [HERO_EXP, 50_000 * (i + 1)]),
    })),
    [Type.SETS]: raceSets.map((price, i) => ({
      param: i + 1,
      name: setNames[i],
      price,
      reward: items([DIAMONDS, 12 * price], [RACE_TOKEN, 3 * (i + 1)], [i > 2 ? rare : large, 2 * (i + 1)]),
    })),
    [Type.PREVIEW]: [
      {
        param: 0,
        // One great thing, three good ones, and what comes with them
        reward: items(
          [rare, 10],
          [rare, 8],
          [large, 10],
          [large, 8],
          [RACE_TOKEN, 15],
          [RACE_TOKEN, 9],
          [DIAMONDS, 2376],
          [DIAMONDS, 1176],
        ),
      },
    ],
    [Type.BOXES]: [1, 3, 6, 10].map((param, i) => ({
      param,
      reward: items([20_306, i + 1], [RACE_TOKEN, 5 * (i + 1)], [large, 2 * (i + 1)]),
    })),
    [Type.DAYS]: range(1, 3).flatMap(day =>
      dayGifts.map(([price, oldPrice, vip], i) => ({
        param: day,
        price,
        oldPrice,
        vip,
        reward: items([[large, rare, 20_306][(day + i) % 3]!, day + i], [DIAMONDS, 12 * price]),
      })),
    ),
  };
}

/** All that the gods race rewards and sells, by phase; each phase has its theme. */
export default table<GodsActivityRow>(
  themes.flatMap((theme, t) =>
    Object.entries(rowsOf(theme)).flatMap(([type, rows]) =>
      rows.map((row, i) => ({
        id: 1000 * (t + 1) + 100 * Number(type) + i + 1,
        type: Number(type),
        date: t + 1,
        activityType: t + 1,
        ...row,
      })),
    ),
  ),
);
