import { Season } from '~/data/events/seasons';
import type { SeasonRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, range, things } from './kit';
import { Counts } from './Tasks';

/** Rows of the events that fill a week with rewards. */

const DAYS = 7;

/** Prices of the holiday's gifts; each is a charge of its own. */
export const holidayPrices = [6, 30, 98];

/** What stands out on each day: something rare, day after day another. */
const rare = [20_171, 20_170, 20_106, 20_183, 20_176, 20_178, 20_163];

/** A day's gift for money: the hero, or whatever is the day's face, and what comes with it. */
const faces = [
  things([4, 22, 1]),
  things([4, 9, 1]),
  things([4, 24, 1]),
  things([2, 20_926, 1]),
  things([4, 16, 1]),
  things([4, 8, 1]),
  things([2, 20_923, 1]),
];
export const heroGifts = faces.map((face, i) => ({
  price: 198,
  order: i + 1,
  monthCardRewards: `${face},${things([2, DIAMONDS, 1980], [2, 20_102, 30])}`,
}));
/** Its neighbour can be bought several times. */
export const plainGifts = rare.map((id, i) => ({
  price: 30,
  oldPrice: 98,
  type2: 3,
  order: i + 1,
  monthCardRewards: things([2, id, 20], [2, DIAMONDS, 300], [2, 20_016, 3]),
}));

/** The holiday's own token; it comes with what is done each day. */
export const HOLIDAY_TOKEN = 20_931;

type Short = Partial<Omit<SeasonRow, 'id' | 'type'>> & { id?: number };

/** What can be done in a week. Where it leads is what it counts; the shop for diamonds, and recharging, too. */
const tasks: readonly (readonly [
  name: string,
  desc: string,
  counts: number,
  target: number,
  days: number,
])[] = [
  ['广纳贤才', '召唤英雄%s次', Counts.RECRUIT, 20, 7],
  ['寻宝之旅', '寻得%s件装备', Counts.SEEK_EQUIPMENT, 20, 7],
  ['节日采购', '消费%s钻石', 3, 3000, 7],
  ['百炼成钢', '强化装备%s次', Counts.STRENGTHEN, 50, 3],
  ['竞技之王', '竞技场挑战%s次', Counts.ARENA, 15, 5],
  ['节日充值', '充值%s元', 0, 500, 7],
  ['满载而归', '挂机扫荡%s次', Counts.IDLE, 2, 3],
];
/** Money stands in hundredths. */
const PAYING = 0;

const places: readonly (readonly [first: number, last: number, needs: number])[] = [
  [1, 0, 100_000],
  [2, 0, 60_000],
  [3, 0, 40_000],
  [4, 10, 20_000],
  [11, 20, 10_000],
  [21, 50, 5000],
];

const blank = { param: 0, param1: 0, param2: 0, reward: '', taskname: '', desc: '', chargeType2: 0 };

/** The holiday's gifts: others on each day. */
export const holidayGifts = range(1, DAYS).flatMap(day =>
  holidayPrices.map((param, i) => ({
    param,
    param1: [300, 100, 30][i]!,
    param2: day,
    chargeType2: i + 1,
    reward: items([rare[(day - 1 + i) % DAYS]!, [3, 15, 50][i]!], [DIAMONDS, 12 * param]),
  })),
);

/** Those of a merge, with the price before: no two cost the same. */
export const mergeGifts = [6, 30, 68, 98, 198].map((param, i) => ({
  param,
  param1: [500, 300, 100, 50, 20][i]!,
  param2: 2 * param,
  reward: items([rare[i]!, 5 * (i + 1)], [DIAMONDS, 14 * param], [20_016, 1 + i]),
}));

/** All rows of such an event; tasks are known by their ids, which count from `base`. `token` is what it exchanges. */
export function seasonRows(base: number, gifts: readonly Short[], token?: number): SeasonRow[] {
  const tokens = (count: number): [number, number][] => (token ? [[token, count]] : []);
  const rows: Record<number, readonly Short[]> = {
    [Season.LOGIN]: range(1, DAYS).map(day => ({
      param: day,
      reward: items([DIAMONDS, 50 * day], [20_016, Math.ceil(day / 2)], [COINS, 50_000 * day], ...tokens(10)),
    })),
    [Season.RANKS]: places.map(([param, param1, param2], i) => ({
      param,
      param1,
      param2,
      reward: items([DIAMONDS, 3000 / (i + 1)], [20_016, 20 - 3 * i], [HERO_EXP, 1_200_000 / (i + 1)]),
    })),
    [Season.GIFTS]: gifts,
    [Season.TASKS]: tasks.map(([taskname, desc, counts, target, days], i) => ({
      id: base + i + 1,
      taskname,
      desc: desc.replace('%s', String(target)),
      param: counts === PAYING ? 100 * target : target,
      param1: 24 * days,
      param2: counts,
      reward: items([DIAMONDS, 100 + 20 * i], [20_016, 1 + (i % 3)], ...tokens(10)),
    })),
    [Season.PAID]: [6, 30, 98, 328, 648, 1298].map((param, i) => ({
      param,
      reward: items(
        [20_183, 3 * (i + 1)],
        [20_016, 2 * (i + 1)],
        [COINS, 100_000 * (i + 1)],
        ...tokens(5 * (i + 1)),
      ),
    })),
  };
  return Object.entries(rows).flatMap(([type, list]) =>
    list.map((row, i) => ({ ...blank, id: base + 100 * Number(type) + i + 1, type: Number(type), ...row })),
  );
}
