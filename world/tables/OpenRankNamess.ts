import type { OpenRankNamesRow } from '~/data/rows';
import { table } from './kit';

/** What is contested on each of a new server's first fourteen days. */
const names = [
  '招募',
  '寻宝',
  '宝石',
  '闯关',
  '助战',
  '精炼',
  '消费',
  '护盾',
  '星力',
  '战宠',
  '神器',
  '天赋',
  '阵法石',
  '附魔',
];

export default table<OpenRankNamesRow>(
  names.map((name, i) => ({ id: i + 1, name, desc: `今日比拼：${name}` })),
);
