/*
 * Lets the world's own people overtake one another on the ladder from placesOf and on the arena
 * ladder of each inhabited zone. For the span asked for, bouts turns the moments of every ladder
 * into calls that run later, and dare plays one bout, changing the ladder in place.
 */
import { placesOf } from '../commands/integral';
import { inhabited } from '../servers';
import { arenaLadder } from '../shared/arena';
import { overtake } from '../shared/ladders';
import { type Doing, moments } from '../shared/moments';
import type { World } from '../world';

/** The world's own people fight one another for their places. Those of players are won and lost elsewhere. */

const EVERY = 3600;
const REACH = 3;
/** By so much luck decides. */
const LUCK = 0.2;

function dare(world: World, ladder: number[], chance: () => number): void {
  const place = 1 + Math.floor((ladder.length - 1) * chance());
  // Place 5 with a roll of 0.5 meets place 3. The minimum keeps place 1 from reaching above 0.
  const above = place - 1 - Math.floor(Math.min(REACH, place) * chance());
  const [rival, holder] = [place, above].map(at => world.state.players[ladder[at]]);
  if (!rival || !holder || rival.own.login || holder.own.login) return;
  // Luck shifts the rival's strength by up to a tenth either way.
  if (rival.capacity * (1 + LUCK * (chance() - 0.5)) > holder.capacity)
    overtake(ladder, rival.userId, holder.userId);
}

export function bouts(world: World, from: number, to: number): Doing[] {
  const ladders = [placesOf(world), ...inhabited.map(zone => arenaLadder(world, zone))];
  return ladders.flatMap((ladder, i) =>
    moments(`bouts ${i}`, EVERY, from, to).map(({ at, chance }) => ({
      at,
      does: () => dare(world, ladder, chance),
    })),
  );
}
