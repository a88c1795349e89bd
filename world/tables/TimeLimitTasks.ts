import { DAY } from '~/data/kit/days';
import type { TimeLimitTaskRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/** Titles to reach within some days. Who plays every day has one to spare. */
export default table<TimeLimitTaskRow>(
  [3, 5, 7, 9, 11].map((finishNum, i) => ({
    id: i + 1,
    finishNum,
    icon: String(i + 1),
    timeLimit: (i + 3) * DAY,
    award: items([DIAMONDS, 200 * (i + 1)], [20_016, 5]),
  })),
);
