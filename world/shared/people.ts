import type { Player } from '../player';
import type { World } from '../world';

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
