import type { CommandName } from '~/net/cmdConfig';
import type { Amount } from '../kit/costs';
import { readItems } from '../kit/textLists';

/**
 * Pools that empty: each draw takes one reward out of the pool, so that the great prize comes nearer. The server keeps
 * them as a log, "place_reward|place_reward", the places from 1 and the rewards from 0 in their order; where nobody
 * chooses a place, only the rewards stand there.
 */
export interface Drawn {
  /** 0 without places. */
  place: number;
  reward: number;
}

export const readDraws = (log = ''): Drawn[] =>
  log
    .split('|')
    .filter(Boolean)
    .map(piece => {
      const numbers = piece.split('_').map(Number);
      return { place: numbers.length > 1 ? numbers[0]! : 0, reward: numbers.at(-1)! };
    });

/** The log with one more draw; a reward is drawn only once. Place 0 stands for none. */
export const addDraw = (log: string | undefined, place: number, reward: number): string => {
  const draws = readDraws(log);
  if (!draws.some(one => one.reward === reward)) draws.push({ place, reward });
  return draws.map(one => (one.place ? `${one.place}_${one.reward}` : one.reward)).join('|');
};

/** What a pool holds, and the price of each draw in turn. */
interface Filled {
  rewards: string;
  costs: string;
}

/** A pool as it stands. */
export interface Pool {
  /** The great prizes come first. */
  rewards: readonly string[];
  /** Which of them were won, and which still stand. */
  won: readonly number[];
  left: readonly number[];
  /** What lies open at each place, the first being 1; a closed one is missing. */
  open: ReadonlyMap<number, string>;
  /** The first place that is closed; 0 once all are open. */
  next: number;
  /** The price of the next draw; of the last one when nothing is left. */
  price: Amount;
  /** What late draws are paid with. */
  key: number;
}

const FREE: Amount = { id: 0, num: 0 };

export function poolOf({ rewards: list, costs }: Filled = { rewards: '', costs: '' }, log?: string): Pool {
  const rewards = list ? list.split(',') : [];
  const draws = readDraws(log).filter(({ reward }) => reward in rewards);
  const prices = readItems(costs);
  const won = draws.map(({ reward }) => reward);
  const open = new Map(draws.map(({ place, reward }) => [place, rewards[reward]!]));
  return {
    rewards,
    won,
    left: [...rewards.keys()].filter(reward => !won.includes(reward)),
    open,
    next: rewards.findIndex((_, i) => !open.has(i + 1)) + 1,
    price: prices[Math.min(draws.length, prices.length - 1)] ?? FREE,
    key: prices.at(-1)?.id ?? 0,
  };
}

/** An event with such a pool, as page, preview and world read it. */
export interface PoolEvent {
  event: number;
  /** The answer that tells of it, and its fields with the row of `FlipCards` that runs and with the log. */
  record: CommandName;
  row?: string;
  log: string;
  /** How many rewards each tier has, and the chance of the first draw to bring one of them, in percent. */
  tiers: readonly (readonly [size: number, chance: number])[];
}

const GREAT = [
  [2, 5],
  [3, 20],
  [4, 75],
] as const;

export const pools = {
  arrows: {
    event: 19,
    record: 'getActivityData',
    row: 'shootArrowModelIndex',
    log: 'shootArrowLog',
    tiers: [
      [1, 2],
      [3, 6],
      [4, 92],
    ],
  },
  cards: {
    event: 20,
    record: 'getActivityFlipCardInfo',
    log: 'flipLog',
    tiers: [
      [2, 5],
      [3, 20],
      [5, 75],
    ],
  },
  stars: {
    event: 70,
    record: 'getActivityData2',
    row: 'sixstarBoxIndex',
    log: 'sixstarBoxLog',
    tiers: GREAT,
  },
  lucky: {
    event: 71,
    record: 'getActivityData2',
    row: 'luckBoxIndex',
    log: 'luckBoxLog',
    tiers: GREAT,
  },
  gold: {
    event: 72,
    record: 'getActivityData2',
    row: 'dragonBoxIndex',
    log: 'dragonBoxLog',
    tiers: GREAT,
  },
} satisfies Record<string, PoolEvent>;

export const poolEvents: readonly PoolEvent[] = Object.values(pools);

/** The row that holds an event's pool: what the server names, else the one with the event's number. */
export const rowOfPool = ({ event, row }: PoolEvent, told?: object): number =>
  (row && (told as Readonly<Record<string, number>>)?.[row]) || event;

/** How likely each reward is while it stands: those of a tier equally. */
export const poolOdds = ({ tiers }: PoolEvent): { id: number; weight: number }[] =>
  tiers
    .flatMap(([size, chance]) => Array.from({ length: size }, () => chance / size))
    .map((weight, id) => ({ id, weight }));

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
