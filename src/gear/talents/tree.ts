/** Where the seven talents of a page hang: the roots below, three tiers above them. Heights from the roots' middles. */
export const TREE = { width: 600, height: 490 };
/** Side of a talent, and the distance between two tiers. */
export const SIDE = 84;
const TIER = 124;
/** Height of the roots' middles above the lower edge: their levels stand below them. */
export const ROOTS = 68;

const places = [
  [-190, 0],
  [0, 0],
  [190, 0],
  [-108, 1],
  [108, 1],
  [0, 2],
  [0, 3],
] as const;

/** Middles of the places, from the middle of the lower edge. */
export const hanging = places.map(([right, tier]) => ({ right, up: ROOTS + TIER * tier }));

/** Branches from a place to one of the next tier. */
export const branches = [
  [0, 3],
  [1, 3],
  [1, 4],
  [2, 4],
  [3, 5],
  [4, 5],
  [5, 6],
] as const;

/** How far the branches shine from the roots on, by the number of talents that are learned. */
const shining = [120, 120, 120, 120, 120, 270, 372, 372];
export const shineOf = (learned: number): number => shining[Math.min(learned, shining.length - 1)]!;
