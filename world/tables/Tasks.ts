import type { TaskRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, LIVENESS, neat, range, table } from './kit';
import { BEFORE_FIRST, levelAt } from './road';
import Titles from './Titles';

/** What tasks count. The game jumps by these numbers to the panel where the task is done. */
export const Counts = {
  RECRUIT: 1,
  HERO_LEVEL: 5,
  WEAR: 8,
  SEEK_EQUIPMENT: 9,
  POWER: 11,
  ARENA: 12,
  DEPLOY: 14,
  STRENGTHEN: 16,
  TITLE: 18,
  LEVY: 21,
  /** `logicParam` is the stage to have won. */
  STAGE: 24,
  SKILL: 25,
  MATERIALS: 30,
  IDLE: 31,
  /** Stars of the best rune. */
  BEST_RUNE: 36,
  LEGION_DUNGEON: 43,
  /** Fights for a stage, also lost ones. */
  ANY_STAGE: 51,
  /** Fights in the contest of dans. */
  CONTEST: 59,
} as const;

type Short = [describe: string, logicType: number, finishNum: number, award: string, logicParam?: number];

const task = (
  id: number,
  type: number,
  [describe, logicType, finishNum, award, logicParam = 0]: Short,
): TaskRow => ({
  id,
  type,
  logicType,
  logicParam,
  finishNum,
  describe,
  award,
  activityValue: 0,
  icon: 'task',
  order: id,
  officerMidHint: logicType === Counts.TITLE ? String(finishNum) : '',
});

const stage = (n: number, award: string): Short => [
  `通关第${Math.ceil(n / 5)}章第${((n - 1) % 5) + 1}关`,
  Counts.STAGE,
  1,
  award,
  BEFORE_FIRST + n,
];

/** The first twelve lead a new player by the hand; their meaning is fixed. */
const first: Short[] = [
  ['召唤一位英雄', Counts.RECRUIT, 1, '20016_1', 1],
  ['让三位英雄上阵', Counts.DEPLOY, 3, items([COINS, 5000])],
  stage(1, items([HERO_EXP, 2000])),
  ['寻得一件装备', Counts.SEEK_EQUIPMENT, 1, '20015_1'],
  ['为英雄穿上装备', Counts.WEAR, 1, items([COINS, 5000])],
  stage(3, items([COINS, 10_000])),
  ['强化一次装备', Counts.STRENGTHEN, 1, items([COINS, 10_000])],
  stage(5, items([DIAMONDS, 50])),
  ['任一英雄升到5级', Counts.HERO_LEVEL, 5, items([HERO_EXP, 5000])],
  // Pays for the draw that the first title asks for
  stage(8, items([DIAMONDS, 200])),
  ['在王者之路上晋升一次', Counts.TITLE, 2, '20016_2'],
  stage(10, items([DIAMONDS, 100])),
];

/** The main line goes on with every third stage, later more seldom. */
const onward = range(1, 500).map(i => {
  const n = 10 + Math.round(3 * i ** 1.2);
  return stage(n, items([DIAMONDS, 20], [COINS, neat(2000 * levelAt(n))]));
});

const daily: [...Short, liveness: number][] = [
  ['挑战任意关卡5次', Counts.ANY_STAGE, 5, items([COINS, 10_000]), 0, 60],
  // Who never paid has one a day
  ['挂机扫荡1次', Counts.IDLE, 1, items([HERO_EXP, 5000]), 0, 40],
  ['召唤英雄2次', Counts.RECRUIT, 2, items([DIAMONDS, 20]), 1, 60],
  ['寻宝2次', Counts.SEEK_EQUIPMENT, 2, items([DIAMONDS, 20]), 0, 60],
  ['强化装备5次', Counts.STRENGTHEN, 5, items([COINS, 20_000]), 0, 40],
  ['提升英雄等级5次', Counts.HERO_LEVEL, 5, items([HERO_EXP, 10_000]), 0, 40],
  ['许愿3次', Counts.LEVY, 3, items([COINS, 20_000], [20_068, 1]), 0, 40],
  ['挑战竞技场3次', Counts.ARENA, 3, items([DIAMONDS, 20], [20_162, 1]), 0, 60],
  ['挑战材料副本2次', Counts.MATERIALS, 2, items([20_112, 5], [20_086, 1]), 0, 40],
];

/** Above it lie the chests with cards of contracts, by star. */
const CARD = 20_849;

/** Boxes of the day's liveness; the last reward is an event's. */
const boxes: [liveness: number, award: string][] = [
  [90, items([COINS, 20_000], [DIAMONDS, 10], [20_112, 2])],
  [160, items([HERO_EXP, 20_000], [DIAMONDS, 20], [20_112, 3])],
  [240, items([20_016, 1], [CARD + 3, 1], [DIAMONDS, 30], [20_112, 4])],
  [320, items([20_015, 1], [CARD + 4, 1], [DIAMONDS, 50], [20_112, 5])],
];

const achievements: Short[] = [
  ...[50, 200, 500, 1000, 2000].map(n => stage(n, items([DIAMONDS, neat(10 * n ** 0.5)]))),
  ...[10, 50, 200, 1000].map(
    (n): Short => [`累计召唤英雄${n}次`, Counts.RECRUIT, n, items([20_016, neat(n / 10)]), 1],
  ),
  ...[10_000, 100_000, 1_000_000, 10_000_000].map(
    (n, i): Short => [`战斗力达到${n / 10_000}万`, Counts.POWER, n, items([DIAMONDS, 100 * (i + 1)])],
  ),
  ...[10, 100].map((n): Short => [`累计挑战跨服排位赛${n}次`, Counts.CONTEST, n, items([10_020, 20 * n])]),
];

/** What some titles ask for in place of the usual tasks, by the task's place. */
const special: Record<number, Record<number, Short>> = {
  1: { 2: ['累计召唤英雄2次', Counts.RECRUIT, 2, items([COINS, 10_000]), 1] },
  2: { 1: ['提升英雄技能3次', Counts.SKILL, 3, items([COINS, 10_000])] },
  25: { 1: ['获得一枚6星符文', Counts.BEST_RUNE, 6, items([COINS, 100_000])] },
};

/** Three tasks lead from each title to the next. */
const promotions = Object.values(Titles).flatMap(({ id, taskCondition }) => {
  const award = items([COINS, 5000 * (id + 1)]);
  const level = 3 * (id + 1);
  const usual: Short[] = [
    stage(neat(8 * id ** 1.5), award),
    [`强化装备${5 * id}次`, Counts.STRENGTHEN, 5 * id, award],
    [`任一英雄升到${level}级`, Counts.HERO_LEVEL, level, award],
  ];
  return taskCondition.split('|').map((task_, i) => task(Number(task_), 4, special[id]?.[i + 1] ?? usual[i]));
});

export default table([
  ...[...first, ...onward].map((short, i) => task(1001 + i, 0, short)),
  ...daily.map(([describe, logic, num, award, param, activityValue], i) => ({
    ...task(2001 + i, 1, [describe, logic, num, award, param]),
    activityValue,
  })),
  ...boxes.map(([liveness, award], i) => task(3001 + i, 2, ['活跃宝箱', LIVENESS, liveness, award])),
  ...promotions,
  ...achievements.map((short, i) => task(5001 + i, 5, short)),
]);
