import { neat } from './kit';

/** How far along the road a role of some level is: the measure behind stages, levels and rewards. */
export const LAST_LEVEL = 200;
export const STAGES = 5500;
/** Stages are numbered on from this one, five to a chapter and five chapters to a region. */
export const BEFORE_FIRST = 400_100;
export const PER_CHAPTER = 5;
export const PER_REGION = 25;
const BEND = 2.4;

/** The first levels come by the stage; later ones take longer and longer. */
const START = 0.8;

/** Role level at which the n-th stage (from 1) is meant to be won. */
export const levelAt = (stage: number): number =>
  Math.min(1 + START * (stage - 1), LAST_LEVEL * (stage / STAGES) ** (1 / BEND));

/** Stages won while a role stays at a level. */
export const stagesOfLevel = (level: number): number =>
  Math.max(1 / START, ((STAGES * BEND) / LAST_LEVEL) * (level / LAST_LEVEL) ** (BEND - 1));

/** What an hour of idling brings has so many figures: each chapter adds a little, and says so. */
const INCOME = 4;

const expAt = (level: number): number => 50 * level ** 1.4;
/** Role experience for a stage won at a level. */
export const bossExp = (level: number): number => neat(expAt(level));
/** The same for an hour of idling: quick at first, and a day of it is a part of a level from 50 on. */
export const idleExp = (level: number): number => neat(expAt(level) * Math.min(3, 24 / level), INCOME);
/** Coins an hour at a level. */
export const idleCoins = (level: number): number => neat(400 * level ** 1.5, INCOME);

/** Combat power of a team that keeps pace, at some levels. */
const paces = [
  [1, 2000],
  [5, 4000],
  [10, 7500],
  [34, 40_000],
  [60, 200_000],
  [100, 900_000],
  [150, 4_000_000],
  [200, 30_000_000],
];

/** The same at any level: what foes of a stage are measured by. */
export function powerAt(level: number): number {
  const next = Math.max(
    1,
    paces.findIndex(([at]) => at >= level),
  );
  const [from, low] = paces[next - 1];
  const [to, high] = paces[next];
  return neat(low * (high / low) ** ((level - from) / (to - from)));
}
