import { tierAwards } from '~/data/kit/brackets';
import type { RankVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Player } from '../player';
import { HOME } from '../servers';
import type { World } from '../world';
import { ranked } from './ladders';
import { sendPrizes } from './letters';
import { moments } from './moments';
import { anyOf } from './odds';
import { strongest } from './people';

/** A boss that everybody fights: its life, and who did what damage. */
export interface Giant {
  life: number;
  most: number;
  /** Second of its round up to which the others have struck. */
  seen: number;
  damage: Record<number, number>;
}

/** Others strike once in so many seconds, as the name decides. */
interface Strikes {
  name: string;
  every: number;
  /** Who strikes; all of the own server where it isn't told. */
  people?: readonly Player[];
}

/** Damage in a battle against a giant, for each point of the attacker's strength. */
const FORCE = { least: 3, more: 3 };

/** The blows of the world's people between two seconds of a round. */
export function blowsOf(
  world: World,
  { name, every, people = strongest(world, { zone: HOME, folk: true }) }: Strikes,
  from: number,
  to: number,
) {
  if (!people.length) return [];
  return moments(name, every, from, to).map(({ at, chance }) => {
    const { userId, capacity } = anyOf(people, chance)!;
    return { at, userId, damage: Math.round(capacity * (FORCE.least + FORCE.more * chance())) };
  });
}

/** Takes damage off a giant. Answers how much life that really was. */
export function strike(giant: Giant, userId: number, damage: number): number {
  const lost = Math.min(giant.life, Math.round(damage));
  giant.life -= lost;
  giant.damage[userId] = (giant.damage[userId] ?? 0) + lost;
  return lost;
}

/** Lets the others strike up to a second of the round. `fell` may raise the next giant. */
export function goOn(world: World, giant: Giant, strikes: Strikes, to: number, fell?: () => void): void {
  if (to <= giant.seen) return;
  for (const { userId, damage } of blowsOf(world, strikes, giant.seen, to)) {
    if (!giant.life) break;
    strike(giant, userId, damage);
    if (!giant.life) fell?.();
  }
  giant.seen = to;
}

/** The ranking as the game is told of it, and a player's place in it; 0 for none. */
export function rankingOf(world: World, giant: Giant, me: number, most: number) {
  const all = ranked(giant.damage).filter(([id]) => world.state.players[id]);
  const rankList: RankVo[] = all.slice(0, most).map(([id, rankValue], i) => ({
    ...cardOf('RankVo', world.state.players[id], world),
    rank: i + 1,
    rankValue,
  }));
  return { rankList, rank: all.findIndex(([id]) => id === me) + 1 };
}

/** Sends the rewards of the ranking to whoever can read letters. */
export function payRanks(
  world: World,
  { damage }: Pick<Giant, 'damage'>,
  rows: Parameters<typeof tierAwards>[0],
  letter: { mail: number; time: number },
): void {
  const fighters = ranked(damage).map(([id]) => id);
  sendPrizes(world, letter, fighters, tierAwards(rows));
}
