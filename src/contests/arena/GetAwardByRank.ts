import { holds } from '~/data/kit/brackets';
import modelData from '~/data/modelData';
import type { ArenaRankAwardRow } from '~/data/rows';

/** What places of the arena earn each night. */
const GetAwardByRank = {
  /** The first row that holds the place; none for who has no place. */
  returnAwardList: (rank: number): ArenaRankAwardRow | undefined =>
    Object.values(modelData.getArenaRankAwards() ?? {}).find(({ ranking }) => holds(String(ranking), rank)),

  /** The row above that; false for the first place, which has none. */
  returnAwardNextList(rank: number): ArenaRankAwardRow | false | undefined {
    const row = GetAwardByRank.returnAwardList(rank);
    if (row && String(row.ranking) === '1') return false;
    return row && modelData.getArenaRankAwards()?.[row.id - 1];
  },
};

export default GetAwardByRank;
