import type { ActivityPermitRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, range, table, things } from './kit';

const LAST = 30;

/** What everybody gets, in turns; and what comes besides for who has paid, rarer on each fifth level. */
const free: readonly (readonly [itemId: number, count: number])[] = [
  [COINS, 100_000],
  [HERO_EXP, 80_000],
  [20_112, 5],
  [DIAMONDS, 50],
  [20_016, 2],
];
const paid: readonly (readonly [itemId: number, count: number])[] = [
  [20_102, 10],
  [DIAMONDS, 200],
  [20_155, 30],
  [20_016, 5],
  [20_104, 3],
];
const rare: readonly (readonly [itemId: number, count: number])[] = [
  [20_103, 5],
  [20_815, 1],
  [20_106, 3],
  [20_170, 5],
  [20_233, 30],
  [20_816, 1],
];

const list = ([itemId, count]: readonly [number, number]) => things([2, itemId, count]);

/** Levels of the pass; who has paid begins with a present. */
export default table<ActivityPermitRow>(
  range(0, LAST).map(level => ({
    id: level + 1,
    level,
    exp: level < LAST ? 100 + 10 * Math.floor(level / 5) : 0,
    small: level ? list(free[level % free.length]!) : '',
    big: [list(paid[level % paid.length]!), level && !(level % 5) ? list(rare[level / 5 - 1]!) : '']
      .filter(Boolean)
      .join(','),
  })),
);
