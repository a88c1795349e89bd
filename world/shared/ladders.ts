import type { Player } from '../player';
import type { World } from '../world';

/** A contest's places: ids of players, the best in front. Who stands there at first is asked for once. */
export function ladderOf(world: World, name: string, first: () => readonly Player[]): number[] {
  const { ladders } = world.state;
  ladders[name] ??= first().map(({ userId }) => userId);
  return ladders[name];
}

/** A player's place, from 1 on; 0 for none. */
export const placeOn = (ladder: readonly number[], userId: number): number => ladder.indexOf(userId) + 1;

/** Who beats somebody in front changes places; who has none yet steps in before the loser. */
export function overtake(ladder: number[], winner: number, loser: number): void {
  const [from, to] = [winner, loser].map(id => ladder.indexOf(id));
  if (to < 0 || (from >= 0 && from < to)) return;
  if (from < 0) ladder.splice(to, 0, winner);
  else [ladder[from], ladder[to]] = [loser, winner];
}

/** Scores or damage by ids, the greatest first. */
export const ranked = (values: Record<number, number>): [id: number, value: number][] =>
  Object.entries(values)
    .map(([id, value]): [number, number] => [Number(id), value])
    .sort((a, b) => b[1] - a[1]);
