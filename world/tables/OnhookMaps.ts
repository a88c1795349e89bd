import type { OnhookMapRow } from '~/data/rows';
import { table } from './kit';

const bandits = ['1001,1002', '1003'];
const marauders = ['1004,1005,1006', '1007'];
const stonemen = ['1008,1009', '1010'];
const shades = ['1011,1012,1013', '1014'];

/** Who stands in the way in each region, from the plain to the ruins: ordinary foes and their chief. */
const folks = [
  bandits,
  marauders,
  bandits,
  stonemen,
  stonemen,
  marauders,
  stonemen,
  shades,
  marauders,
  shades,
  shades,
];

/** Boards of eight by eleven cells: the own heroes start below, the foes above. */
export default table<OnhookMapRow>(
  folks.map(([monsterIds, seniorMonsterIds], i) => ({
    id: 10_101 + i,
    mapName: String(10_001 + i),
    selfBorns: '1,3-3,3-5,3-2,2-4,2',
    littleMonterBorns: '2,7-5,7-3,6',
    seniorMonterBorns: '4,8',
    monsterIds,
    seniorMonsterIds,
  })),
);
