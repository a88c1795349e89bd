import type { World } from '../world';
import { type Legion, legionsOn, powerOf, weekOf } from './legions';
import { moments } from './moments';

/** Somebody worships the first leader about so often. */
const WORSHIPPED = 1800;

/** A legion has won the war of its server: its leader is the first one from now on. */
export function crown(world: World, zone: number, id: number): void {
  const { first } = world.state.legions;
  if (first[zone]?.id === id) first[zone].hasWon = true;
  else first[zone] = { id, week: weekOf(world.seconds()), worships: 0, hasWon: true };
  world.save();
}

/**
 * The first legion of a server, whose leader all may worship: the one that won the last war, and until there was one the
 * strongest of each Monday.
 */
export function firstLegion(world: World, zone: number): Legion | undefined {
  const { all, first } = world.state.legions;
  const week = weekOf(world.seconds());
  const kept = first[zone];
  if (kept && (kept.hasWon || kept.week === week) && all[kept.id]) return all[kept.id];
  const [strongest] = legionsOn(world, zone).sort((a, b) => powerOf(world, b) - powerOf(world, a));
  if (!strongest) return undefined;
  first[zone] = { id: strongest.id, week, worships: 0 };
  world.save();
  return strongest;
}

/** How often players and the world's people have worshipped him this week. */
export function worshipsOf(world: World, zone: number): number {
  const { week, worships } = world.state.legions.first[zone] ?? { week: world.seconds(), worships: 0 };
  return worships + moments(`worship ${zone}`, WORSHIPPED, week, world.seconds()).length;
}
