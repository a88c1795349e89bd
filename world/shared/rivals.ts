import type { PVPPlayerVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Player } from '../player';
import type { World } from '../world';
import { anyOf } from './odds';

/** Somebody whom a player can challenge, as the player's notes keep it. */
export interface Rival {
  id: number;
  isBeaten: boolean;
}

/** Those players, the nearest to a strength first. */
export function byStrength(players: readonly Player[], strength: number): Player[] {
  const distance = ({ capacity }: Player) =>
    Math.abs(Math.log(Math.max(1, capacity) / Math.max(1, strength)));
  return players.toSorted((a, b) => distance(a) - distance(b));
}

const ATTACKERS = 8;

/** Those who attack a player while he is away: they feel `daring` times as strong as he is, and are near it. */
export const attackersOf = ({ capacity }: Player, players: readonly Player[], daring = 1.1): Player[] =>
  byStrength(players, daring * capacity).slice(0, ATTACKERS);

/** How many of those who fit may be the one. */
const FITTING = 4;

/** Others to challenge, one for each share of the player's own strength; another time they are others. */
export function findRivals(me: Player, world: World, shares: readonly number[]): Rival[] {
  const others = world.players().filter(one => one.userId !== me.userId && one.capacity > 0);
  const found: Player[] = [];
  for (const share of shares) {
    const left = others.filter(one => !found.includes(one));
    const fitting = byStrength(left, share * me.capacity);
    const one = anyOf(fitting.slice(0, FITTING));
    if (one) found.push(one);
  }
  return found.map(({ userId }) => ({ id: userId, isBeaten: false }));
}

/** The rivals as the game is told of them. */
export const shownRivals = (rivals: readonly Rival[], world: World): PVPPlayerVo[] =>
  rivals.flatMap(({ id, isBeaten }) => {
    const rival = world.state.players[id];
    return rival ? { ...cardOf('PVPPlayerVo', rival, world), status: Number(isBeaten) } : [];
  });
