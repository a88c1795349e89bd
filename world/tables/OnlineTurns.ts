import type { OnlineTurnRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';

/** Minutes to be online before each turn of the day. */
const waits = [1, 5, 10, 20, 30, 45];

/** The wheel of each turn: more of the same each time. */
export default table<OnlineTurnRow>(
  waits.map((minutes, i) => ({
    id: i + 1,
    time: 60 * minutes,
    reward: items(
      [DIAMONDS, 10 * (i + 1)],
      [COINS, 20_000 * (i + 1)],
      [20_016, 1 + Math.floor(i / 2)],
      [HERO_EXP, 20_000 * (i + 1)],
      [20_102, 3 + i],
      [20_015, 1 + Math.floor(i / 3)],
    ),
  })),
);
