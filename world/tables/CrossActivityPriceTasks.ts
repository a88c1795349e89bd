/*
 * Lists twelve festival tasks with what they count, how often and for how many points, numbered
 * from 30501. The scores add up to 1420, while the last box and the last discount stand at 1000,
 * so a player can leave out 420 points' worth and still reach both.
 */
import { VIP_BOSS } from '~/data/events/festival';
import type { CrossActivityPriceTaskRow } from '~/data/rows';
import { table } from './kit';
import { Counts } from './Tasks';

/** What brings points in the festival; each counts for all of it. */
const tasks: [describe: string, logicType: number, finishNum: number, score: number, logicParam?: number][] =
  [
    ['召唤英雄10次', Counts.RECRUIT, 10, 80, 1],
    ['召唤英雄30次', Counts.RECRUIT, 30, 160, 1],
    ['寻宝10次', Counts.SEEK_EQUIPMENT, 10, 80],
    ['寻宝30次', Counts.SEEK_EQUIPMENT, 30, 160],
    ['许愿20次', Counts.LEVY, 20, 100],
    ['挑战任意关卡20次', Counts.ANY_STAGE, 20, 110],
    ['挑战材料副本10次', Counts.MATERIALS, 10, 110],
    ['挑战竞技场15次', Counts.ARENA, 15, 110],
    ['强化装备30次', Counts.STRENGTHEN, 30, 90],
    ['挂机扫荡5次', Counts.IDLE, 5, 100],
    ['击败1次至尊BOSS', VIP_BOSS, 1, 120],
    ['击败5次至尊BOSS', VIP_BOSS, 5, 200],
  ];

/**
 * A task without a logicParam gets 0. The number inside describe is typed by hand, so it must
 * change together with finishNum.
 */
export default table<CrossActivityPriceTaskRow>(
  tasks.map(([describe, logicType, finishNum, score, logicParam = 0], i) => ({
    id: 30_501 + i,
    describe,
    score,
    finishNum,
    logicType,
    logicParam,
  })),
);
