import type { ExperienceRow } from '~/data/rows';
import { table } from './kit';

/** Entries of the contest hub: its number, the tab it stands on and the function that opens it. */
// biome-ignore format: a tab a row
const entries: [id: number, type: number, functionOpenId: number][] = [
  [2, 1, 2], [6, 1, 10], [9, 1, 14],
  [4, 2, 4], [15, 2, 30], [17, 2, 33], [18, 2, 36], [19, 2, 38], [22, 2, 54], [23, 2, 63],
  [1, 3, 1], [3, 3, 3], [7, 3, 11], [13, 3, 24], [14, 3, 28],
  [5, 4, 8], [8, 4, 12], [11, 4, 15], [12, 4, 22], [16, 4, 35], [20, 4, 39], [21, 4, 53],
];

export default table<ExperienceRow>(
  entries.map(([id, type, functionOpenId]) => ({ id, type, icon: String(id), functionOpenId })),
);
