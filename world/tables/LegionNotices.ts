/*
 * Gives each ready text a row with its type and the server day it starts from.
 */
import type { LegionNoticeRow } from '~/data/rows';
import { table } from './kit';

const NOTICE = 1;
const DECLARATION = 2;

/** Ready words by the day of the server from which they are offered. */
const words: [type: number, serviceDay: number, value: string][] = [
  [NOTICE, 1, '欢迎回家！每天别忘了捐献。'],
  [NOTICE, 1, '有问题就在公会频道里问，大家都很热心。'],
  [NOTICE, 3, '本周目标：打开全部捐献宝箱！'],
  [NOTICE, 7, '领地战就要开始，请各位调整好阵容。'],
  [NOTICE, 30, '老朋友，常回来看看。'],
  [DECLARATION, 1, '新公会，一起从头走！'],
  [DECLARATION, 1, '每天来坐坐就好，不勉强。'],
  [DECLARATION, 3, '活跃公会，天天捐献，欢迎加入。'],
  [DECLARATION, 7, '招募强者，共战四方。'],
  [DECLARATION, 30, '同行多年，仍在路上。'],
];

/**
 * Ids count places in the list from 1, so a text put in anywhere but at the end renumbers those
 * after it.
 */
export default table<LegionNoticeRow>(
  words.map(([type, serviceDay, value], i) => ({ id: i + 1, type, serviceDay, value })),
);
