import { chanceOf } from '../shared/moments';
import type { Phase } from '../shared/phases';
import type { World } from '../world';

interface Backed {
  /** The bout's name: luck follows from it. */
  bout: string;
  /** Where stakes on a bout usually end. */
  usual: number;
  /** How strong both are. */
  powers: readonly number[];
  side: 0 | 1;
  /** No more stakes are taken. */
  isOver: boolean;
}

/** So many of the world's people have a stake on one side of a bout: more by and by, and more on the stronger one. */
export function backers(
  world: World,
  { since, until }: Phase,
  { bout, usual, powers, side, isOver }: Backed,
): number {
  const time = isOver ? 1 : Math.min(1, (world.seconds() - since) / (until - since));
  const share = powers[side] / (powers[0] + powers[1] || 1);
  return Math.floor(usual * (0.5 + chanceOf(`stakes ${bout}`)()) * time * share);
}
