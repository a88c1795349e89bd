import type { RecruitActivityRow } from '~/data/rows';
import { table } from './kit';
import { ringDraws } from './ringDraws';

/** Events for draws: 10 equipment, 11 heroes, 12 gems, 13 runes; and those from a ring. */
export default table<RecruitActivityRow>([
  { id: 10, desc: '装备召唤', costTen: 2980 },
  { id: 11, desc: '英雄召唤', costTen: 3980 },
  { id: 12, desc: '宝石召唤', costTen: 1980 },
  { id: 13, desc: '符文召唤', costTen: 1980 },
  ...ringDraws.map(({ type, name, costTen }) => ({ id: type, desc: name, costTen })),
]);
