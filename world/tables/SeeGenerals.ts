import type { SeeGeneralRow } from '~/data/rows';
import { table } from './kit';

/** Heroes who are on their way to a young server, and the days between which they are news. Nobody draws them before. */
export default table<SeeGeneralRow>([
  {
    id: 1,
    openDays: [1, 2],
    heroIds: [216, 221],
    getList: [
      [3, 7],
      [3, 7],
    ],
  },
  {
    id: 2,
    openDays: [3, 4, 5],
    heroIds: [208, 224],
    getList: [
      [6, 10],
      [6, 10],
    ],
  },
  { id: 3, openDays: [6, 7], heroIds: [209], getList: [[8, 14]] },
]);
