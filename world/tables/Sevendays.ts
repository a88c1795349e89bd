import type { SevendayRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, neat, range, table } from './kit';
import { Counts } from './Tasks';

type Short = [describe: string, logicType: number, finishNum: (day: number) => number, logicParam?: number];

/** What a diligent player of some day has by then, a little less than that. */
const powerOn = (day: number): number => neat(13_000 * day ** 0.86);
const heroLevels = [0, 25, 30, 35, 40, 44, 47, 50];

/** Two tasks on each page of a day; they ask for more from day to day. */
const pages: readonly (readonly Short[])[] = [
  [
    ['累计挂机扫荡%s次', Counts.IDLE, day => Math.max(1, day - 1)],
    ['累计许愿%s次', Counts.LEVY, day => 2 * day],
  ],
  [
    ['累计召唤%s次', Counts.RECRUIT, day => 5 * day, 2],
    ['任一英雄升到%s级', Counts.HERO_LEVEL, day => heroLevels[day]!],
  ],
  [
    ['累计强化装备%s次', Counts.STRENGTHEN, day => 20 * day],
    ['累计寻得%s件装备', Counts.SEEK_EQUIPMENT, day => 3 * day],
  ],
  [
    ['累计通关材料副本%s次', Counts.MATERIALS, day => 3 * day],
    ['战力达到%s', Counts.POWER, powerOn],
  ],
];

/** The second week: everything that was done up to then counts. Its fourth page sells a bargain. */
const later: readonly (readonly Short[])[] = [
  [
    ['累计挂机扫荡%s次', Counts.IDLE, day => day - 2],
    ['累计许愿%s次', Counts.LEVY, day => 3 * day],
  ],
  [
    ['累计召唤%s次', Counts.RECRUIT, day => 6 * day, 2],
    ['累计提升技能%s次', Counts.SKILL, day => 30 * day],
  ],
  [
    ['累计强化装备%s次', Counts.STRENGTHEN, day => 40 * day],
    ['战力达到%s', Counts.POWER, powerOn],
  ],
];

const rowsOf = (first: number, last: number, all: readonly (readonly Short[])[]): SevendayRow[] =>
  range(first, last).flatMap(days =>
    all.flatMap((tasks, page) =>
      tasks.map(([describe, logicType, finish, logicParam = 0], i) => ({
        id: 1000 * days + 10 * (page + 1) + i + 1,
        days,
        index: page + 1,
        describe: describe.replace('%s', String(finish(days))),
        logicType,
        logicParam,
        finishNum: finish(days),
        award: i
          ? items([DIAMONDS, 20 * days], [HERO_EXP, 10_000 * days])
          : items([20_016, Math.ceil(days / 3)], [COINS, 20_000 * days]),
      })),
    ),
  );

export default table<SevendayRow>([...rowsOf(1, 7, pages), ...rowsOf(8, 14, later)]);
