import type { OpenRankRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, neat, table } from './kit';
import { BEFORE_FIRST } from './road';

/**
 * What is contested on each day of a new server: the contest's number and name, what the first place asks for, and the
 * least that counts. A diligent newcomer has the first on that day, and who comes once a day the least.
 */
export const contests: readonly (readonly [type: number, name: string, first: number, least: number])[] = [
  [1, '召唤', 25, 3],
  [4, '闯关', BEFORE_FIRST + 75, BEFORE_FIRST + 20],
  [2, '寻宝', 15, 1],
  [1, '召唤', 40, 5],
  [7, '消费', 3000, 200],
  [3, '宝石', 45, 4],
  [4, '闯关', BEFORE_FIRST + 175, BEFORE_FIRST + 50],
  [1, '召唤', 30, 5],
  [2, '寻宝', 12, 1],
  [7, '消费', 2000, 200],
  [10, '战宠', 200, 4],
  [5, '助战', 200, 40],
  [12, '天赋', 25, 1],
  [4, '闯关', BEFORE_FIRST + 260, BEFORE_FIRST + 90],
];
/** Places of their own; the last row is for all others who take part. */
const PLACES = 10;

const gifts = (place: number): string =>
  items([DIAMONDS, neat(1000 / place)], [20_016, Math.max(1, 11 - place)], [HERO_EXP, neat(100_000 / place)]);

export default table<OpenRankRow>(
  contests.flatMap(([logicType, , first, least], day) =>
    Array.from({ length: PLACES + 1 }, (_, i) => ({
      id: 100 * (day + 1) + i + 1,
      days: day + 1,
      rank: i < PLACES ? i + 1 : -1,
      minValue: i < PLACES ? Math.round(first - ((first - least) * i) / PLACES) : least,
      logicType,
      award: gifts(i + 1),
    })),
  ),
);
