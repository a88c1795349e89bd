import type { LanguageRow } from '~/data/rows';
import { table } from './kit';

/** Conditions of star power; the number stands at "$$". */
export default table<LanguageRow>(
  [
    '角色等级达到$$级',
    '英雄进阶达到$$阶',
    '英雄觉醒达到$$阶',
    '士兵纹章全部达到$$级',
    '英雄等级达到$$级',
    '前一颗星珠达到$$级',
    '护盾达到$$环',
  ].map((value, i) => ({ id: i + 1, value })),
);
