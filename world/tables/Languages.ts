import type { LanguageRow } from '~/data/rows';
import { table } from './kit';

/** Conditions of star power; the number stands at "$$". */
const conditions = [
  '角色等级达到$$级',
  '英雄进阶达到$$阶',
  '英雄觉醒达到$$阶',
  '士兵纹章全部达到$$级',
  '英雄等级达到$$级',
  '前一颗星珠达到$$级',
  '护盾达到$$环',
];

/** What a VIP level brings, from which level on; the number is the column of its row in braces. */
const vip: [from: number, text: string][] = [
  [1, '累计充值{rexp}元即可享有：'],
  [0, '每日可挂机扫荡{buyMoppingTimes}次'],
  [0, '每日可购买许愿令{buyLevyTokenTimes}个'],
  [0, '每日可购买{buyArenaTimes}次竞技场挑战'],
  [0, '每日每个材料副本可购买{dailyDungeon1}次'],
  [1, '纹章背包增加{emblemBackpack}格'],
  [4, '每日可重置秘境{secretAreaResetTimes}次'],
  [8, '钻石商城购物享受折扣'],
];
const FIRST = 101;

/** Ids of a VIP level's privileges, as its row names them. */
export const privileges = (level: number): string =>
  vip.flatMap(([from], i) => (level >= from ? FIRST + i : [])).join('|');

export default table<LanguageRow>([
  ...conditions.map((value, i) => ({ id: i + 1, value })),
  ...vip.map(([, value], i) => ({ id: FIRST + i, value })),
  { id: 10_204, value: '购买失败' },
]);
