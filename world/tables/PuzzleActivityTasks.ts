/*
 * Builds a picture puzzle: nine cards, each with a task, and seven boxes for its rows, its columns
 * and the whole. The cards are shared under group 0, while forRuns makes the boxes for each run,
 * with gifts that depend on the run. A box names the cards it needs by their num.
 */
import type { PuzzleActivityTaskRow } from '~/data/rows';
import { CANNON, FAIR_COIN, FIRECRACKER, forRuns } from './festival';
import { DIAMONDS, items, range, table } from './kit';
import { Counts } from './Tasks';

const CARD = 1;
const BOX = 2;

/** A day's cards, in three rows of three. */
const cards: [describe: string, logicType: number, finishNum: number, logicParam?: number][] = [
  ['召唤英雄2次', Counts.RECRUIT, 2, 1],
  ['许愿3次', Counts.LEVY, 3],
  ['挂机扫荡1次', Counts.IDLE, 1],
  ['挑战关卡3次', Counts.ANY_STAGE, 3],
  ['寻宝2次', Counts.SEEK_EQUIPMENT, 2],
  ['强化装备5次', Counts.STRENGTHEN, 5],
  ['挑战竞技场3次', Counts.ARENA, 3],
  ['材料副本2次', Counts.MATERIALS, 2],
  ['召唤英雄10次', Counts.RECRUIT, 10, 1],
];

/** What its boxes ask for: rows, columns, the whole picture. */
const lines = [
  ...range(0, 2).map(row => range(1, 3).map(n => 3 * row + n)),
  ...range(1, 3).map(column => range(0, 2).map(n => 3 * n + column)),
  range(1, 9),
];

/** A box holds one thing: the last one what is worth most. */
const gift = (run: number, isLast: boolean, isRow: boolean): string => {
  // The first run gives coins, the others festival supplies.
  if (run === 1) return items([FAIR_COIN, isLast ? 100 : 20]);
  return items(isLast ? [CANNON, 5] : isRow ? [FIRECRACKER, 5] : [CANNON, 1]);
};

/**
 * Box texts and gifts go by position in lines: 0 to 2 are rows, 3 to 5 columns, 6 the whole. The
 * first column asks for 1|4|7, so the order of lines must stay.
 */
export default table<PuzzleActivityTaskRow>([
  ...cards.map(([describe, logicType, finishNum, logicParam = 0], i) => ({
    id: 30_701 + i,
    groupId: 0,
    type: CARD,
    describe,
    finishNum,
    num: i + 1,
    logicType,
    logicParam,
    award: items([DIAMONDS, 20]),
  })),
  ...forRuns(30_801, lines.length, (groupId, i, id) => ({
    id,
    groupId,
    type: BOX,
    describe: i < 3 ? `第${i + 1}行` : i < 6 ? `第${i - 2}列` : '全部',
    finishNum: lines[i]!.length,
    num: 0,
    logicType: 0,
    logicParam: lines[i]!.join('|'),
    award: gift(groupId, i === 6, i < 3),
  })),
]);
