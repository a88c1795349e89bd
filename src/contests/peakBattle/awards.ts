import modelData from '~/data/modelData';
import type { TopBattlefieldRankAwardRow } from '~/data/rows';

/** Kinds of rows in the one table of the peak battle's rewards. */
export const Kind = { SCORE: 1, KNOCKOUT: 2, TASK: 3 } as const;

/** The rows of a kind, by their ids. */
export const awards = (kind: number): TopBattlefieldRankAwardRow[] =>
  Object.values(modelData.getAllTopBattlefieldRankAwards() ?? {})
    .filter(({ type }) => type === kind)
    .sort((a, b) => a.id - b.id);
