import { DAY } from '~/data/kit/days';
import type { TimeLimitTaskRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const goals: [title: number, days: number][] = [
  [3, 3],
  [5, 4],
  [7, 5],
  [9, 6],
  [11, 10],
];

/** Titles to reach within some days. Who plays every day, if only in the evening, has one to spare. */
export default table<TimeLimitTaskRow>(
  goals.map(([finishNum, days], i) => ({
    id: i + 1,
    finishNum,
    icon: String(i + 1),
    timeLimit: days * DAY,
    award: items([DIAMONDS, 200 * (i + 1)], [20_016, 5]),
  })),
);
