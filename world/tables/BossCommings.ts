import type { BossCommingRow } from '~/data/rows';
import { table } from './kit';

/** The boss of the holiday, a stage a day. */
export const HOLIDAY_BOSS = 100;

/** Heroes who come to the land, one each time; whoever beats them is paid. */
export default table<BossCommingRow>([
  ...[22, 24, 9].map((show, i) => ({ id: 1 + i, show })),
  // The holiday has its own, who comes with it
  { id: HOLIDAY_BOSS, show: 15 },
]);
