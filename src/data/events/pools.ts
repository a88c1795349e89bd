/**
 * Pools that empty: each draw opens one place and takes one reward out of the pool. The server keeps them as a log,
 * "place_reward|place_reward", the places from 1 and the rewards from 0 in their order.
 */
export interface Drawn {
  place: number;
  reward: number;
}

export const readDraws = (log = ''): Drawn[] =>
  log
    .split('|')
    .filter(Boolean)
    .map(piece => {
      const [place = 0, reward = 0] = piece.split('_').map(Number);
      return { place, reward };
    });

/** The log with one more draw; a place is opened only once. */
export const addDraw = (log: string | undefined, place: number, reward: number): string => {
  const draws = readDraws(log);
  if (!draws.some(one => one.place === place)) draws.push({ place, reward });
  return draws.map(one => `${one.place}_${one.reward}`).join('|');
};

/** What lies open at each place; nothing where it is still closed. */
export const openPlaces = <Reward>(
  rewards: readonly Reward[],
  log: string | undefined,
  places = rewards.length,
): (Reward | undefined)[] => {
  const draws = readDraws(log);
  return Array.from({ length: places }, (_, i) => {
    const drawn = draws.find(({ place }) => place === i + 1);
    return drawn && rewards[drawn.reward];
  });
};

/** A reward of a pool, and whether somebody has drawn it. */
export interface Prize<Reward> {
  reward: Reward;
  isWon: boolean;
}

/** The rewards with what was won of them, by tiers of so many: what a look into the pool shows. */
export function prizesOf<Reward>(
  rewards: readonly Reward[],
  tiers: readonly number[],
  won: readonly number[] = [],
): Prize<Reward>[][] {
  let from = 0;
  return tiers.map(size => {
    const at = from;
    from += size;
    return rewards.slice(at, from).map((reward, i) => ({ reward, isWon: won.includes(at + i) }));
  });
}
