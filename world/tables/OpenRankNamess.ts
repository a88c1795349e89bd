import type { OpenRankNamesRow } from '~/data/rows';
import { range, table } from './kit';
import { Counts } from './Tasks';

interface Contest {
  name: string;
  desc: string;
  /** What is counted, and how much of it the keenest has in the end. */
  counts: number | 'spent';
  most: number;
  step: number;
}

/** What the players of a new server compete in, a day each, twice in a row. */
const contests: readonly Contest[] = [
  { name: '招募', desc: '今日招募英雄次数排行', counts: Counts.RECRUIT, most: 60, step: 1 },
  { name: '闯关', desc: '今日挑战关卡次数排行', counts: Counts.ANY_STAGE, most: 80, step: 1 },
  { name: '寻宝', desc: '今日寻得装备次数排行', counts: Counts.SEEK_EQUIPMENT, most: 60, step: 1 },
  { name: '消费', desc: '今日消耗钻石排行', counts: 'spent', most: 12_000, step: 10 },
  { name: '强化', desc: '今日强化装备次数排行', counts: Counts.STRENGTHEN, most: 120, step: 1 },
  { name: '竞技', desc: '今日竞技场挑战次数排行', counts: Counts.ARENA, most: 20, step: 1 },
  { name: '征收', desc: '今日征收次数排行', counts: Counts.LEVY, most: 20, step: 1 },
];

export const contestOf = (day: number): Contest => contests[(day - 1) % contests.length]!;

export default table<OpenRankNamesRow>(
  range(1, 14).map(day => {
    const { name, desc } = contestOf(day);
    return { id: day, name, desc };
  }),
);
