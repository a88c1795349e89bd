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
