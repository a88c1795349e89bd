import type { SeeGeneralRow } from '~/data/rows';
import { table } from './kit';

/** Heroes who are on their way to a young server. */
export default table<SeeGeneralRow>([
  {
    id: 1,
    openDays: [1, 2],
    heroIds: [22, 9],
    getList: [
      [3, 7],
      [3, 7],
    ],
  },
  {
    id: 2,
    openDays: [3, 4, 5],
    heroIds: [24, 16],
    getList: [
      [6, 10],
      [6, 10],
    ],
  },
  { id: 3, openDays: [6, 7], heroIds: [209], getList: [[8, 14]] },
]);
