import type { AltarTaskRow } from '~/data/rows';
import { range, table } from './kit';
import { Counts } from './Tasks';

/** As many groups as a week has days. */
export const GROUPS = 7;

type Short = [describe: string, logicType: number, finishNum: number, castValue: number];

/** What each day asks for, and two of these in turn. All can be done by who is stuck on the road, too. */
const always: Short[] = [
  ['挑战材料副本2次', Counts.MATERIALS, 2, 10],
  ['挂机扫荡1次', Counts.IDLE, 1, 10],
];
const inTurn: Short[] = [
  ['召唤英雄2次', Counts.RECRUIT, 2, 15],
  ['强化装备5次', Counts.STRENGTHEN, 5, 15],
  ['挑战竞技场3次', Counts.ARENA, 3, 15],
  ['许愿3次', Counts.LEVY, 3, 15],
  ['挑战公会副本3次', Counts.LEGION_DUNGEON, 3, 20],
  ['寻宝2次', Counts.SEEK_EQUIPMENT, 2, 15],
];

export default table<AltarTaskRow>(
  range(1, GROUPS).flatMap(index =>
    [...always, inTurn[(index - 1) % inTurn.length]!, inTurn[index % inTurn.length]!].map(
      ([describe, logicType, finishNum, castValue], i) => ({
        id: 10 * index + i + 1,
        index,
        describe,
        logicType,
        logicParam: Number(logicType === Counts.RECRUIT),
        finishNum,
        castValue,
        recover: 2 * castValue,
      }),
    ),
  ),
);
