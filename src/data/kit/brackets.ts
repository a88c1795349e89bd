/** Places that are paid alike, as the award tables write them: `3`, `4:10`, or `501:-` for all from 501 on. */
export function holds(ranking: string, rank: number): boolean {
  const [first, last = first] = ranking.split(':');
  return rank >= Number(first) && (last === '-' || rank <= Number(last));
}

/** As a player reads them: `3`, `4-10`, `501+`. */
export function bracketText(ranking: string): string {
  const [first = '', last = first] = ranking.split(':');
  return last === '-' ? `${first}+` : last === first ? first : `${first}-${last}`;
}

/** Award tables with a row for each of the first ten places go on with these. */
const wide: { readonly [id: number]: string | undefined } = { 11: '11:20', 12: '21:50', 13: '51:1000' };

/** What the places of a ranking earn, from such a table. */
export const tierAwards = (
  rows: Readonly<Record<number, { id: number; award: string; fixReward?: string }>> = {},
): { ranking: string; award: string }[] =>
  Object.values(rows).map(({ id, award, fixReward = '' }) => ({
    ranking: wide[id] ?? String(id),
    award: award || fixReward,
  }));
