import type { LookforShowRow } from '~/data/rows';
import { table } from './kit';
import Titles from './Titles';

/** Places to explore: from which title on, and what is found there at once. */
const places: [titleLimit: number, show: string][] = [
  [1, '10001_20000,10004_10000,20112_3,20094_2'],
  [10, '10001_60000,20401_3,20095_2,20179_5'],
  [20, '10001_150000,20164_3,20181_2,20110_5'],
  [30, '10004_200000,20155_3,20182_2,20115_1'],
];

export default table<LookforShowRow>(
  places.map(([titleLimit, show], i) => ({
    id: i + 1,
    type: i + 1,
    titleLimit,
    title: `${Titles[titleLimit].name}开启`,
    show,
  })),
);
