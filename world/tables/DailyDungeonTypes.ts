import type { DailyDungeonTypeRow } from '~/data/rows';
import { table } from './kit';

/** Dungeons by the role level that opens them, with the sign of what is found there. */
const types: [level: number, sign: string][] = [
  [24, 'heroexp'],
  [26, 'money'],
  [30, 'refine'],
  [40, 'spirit'],
  [60, 'talent'],
  [78, 'magic'],
  [85, 'stance'],
  [90, 'shield'],
  [105, 'dust'],
];

export default table<DailyDungeonTypeRow>(
  types.map(([level, sign], i) => ({ id: i + 1, level, count: 2, icon: `${sign},copy_${sign}` })),
);
