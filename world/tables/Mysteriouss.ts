import type { MysteriousRow } from '~/data/rows';
import { table } from './kit';

const robberies = ['20112_10', '20016_1', '20015_2', '20004_3'];
const sales: [reward: string, full: number, now: number][] = [
  ['20016_5', 1000, 700],
  ['20112_50', 500, 150],
  ['20104_1', 300, 180],
  ['20015_3', 600, 360],
];

/** Encounters on the road: bandits who give way to the stronger, and pedlars. */
export default table<MysteriousRow>([
  ...robberies.map((fixReward, i) => ({ id: 1 + i, type: 1, fixReward, showCost: '' })),
  ...sales.map(([fixReward, full, now], i) => ({
    id: 11 + i,
    type: 2,
    fixReward,
    showCost: `${full},${now}`,
  })),
]);
