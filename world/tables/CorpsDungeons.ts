import type { CorpsDungeonRow } from '~/data/rows';
import { COINS, CONTRIBUTION, items, table } from './kit';
import { DUNGEON, dungeonBosses } from './TeamNPCs';

/** All members fight the same boss of these. */
export default table<CorpsDungeonRow>(
  dungeonBosses.map(([name], i) => ({
    id: i + 1,
    name,
    bossTeamId: DUNGEON + i + 1,
    fixReward: items([CONTRIBUTION, 100 + 40 * i], [COINS, 15_000 * (i + 1)], [20_112, 3 + 2 * i]),
  })),
);
