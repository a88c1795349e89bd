import type { RandomSource } from '~/engine/random';
import { nameOf } from '../accounts/names';
import type { Player } from '../player';
import { HOME } from '../servers';
import type { World } from '../world';
import { chanceOf } from './moments';
import { anyOf } from './odds';

/**
 * Whoever can stand in a contest, the strongest first: of one server, or of all. With `folk` only the world's own
 * people, without the roles that somebody plays.
 */
export const strongest = (world: World, { zone, folk }: { zone?: number; folk?: boolean } = {}): Player[] =>
  world
    .players()
    .filter(
      ({ own, userName, capacity }) =>
        userName && capacity && (!zone || own.zone === zone) && !(folk && own.login),
    )
    .sort((a, b) => b.capacity - a.capacity);

/** The name of one of the world's own people, as chance will have it. */
export function somebody(world: World, chance: RandomSource, zone?: number): string {
  const others = world.players().filter(({ own }) => !own.login && (!zone || own.zone === zone));
  return anyOf(others, chance)?.userName ?? '路过的旅人';
}

/** Ids from here on are people of far servers: each has the team of somebody near. */
const FAR = 10_000_000;
const FAR_SERVERS = 100;
/** Tells the names of those apart who are alike. */
const NAMES = 211;

/** The id of somebody far away who is like that one; the number tells several of them apart. */
export const farId = (like: number, number: number): number => FAR * number + like;

/** Anybody whom others can see, near or far. */
export function personOf(world: World, userId: number): Player | undefined {
  const model = world.state.players[userId % FAR] as Player | undefined;
  const number = Math.floor(userId / FAR);
  if (!model || !number) return model;
  const seed = (model.userId % NAMES) + NAMES * number;
  return {
    ...model,
    userId,
    userName: nameOf(seed),
    capacity: Math.round(model.capacity * (0.8 + 0.19 * chanceOf(`far ${userId}`)())),
    headIcon: 1 + (seed % 24),
    heroKingEndTime: 0,
    own: { ...model.own, zone: HOME - 5 - (seed % FAR_SERVERS) },
  };
}
