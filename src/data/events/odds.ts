/** A row that can be drawn: the heavier, the more often. */
export interface Weighted {
  weight: number;
}

/** Rows with their chances in percent, as the rules tell them: two decimals at most. */
export function chances<R extends Weighted>(rows: readonly R[]): (R & { chance: number })[] {
  const all = rows.reduce((sum, { weight }) => sum + weight, 0);
  return rows.map(row => ({ ...row, chance: Math.round((10_000 * row.weight) / all) / 100 }));
}
