/** A shot, moment by moment: the arrow is drawn back and flies off, many come down, and one of them hits. */

interface Falling {
  /** When it begins to fall. */
  at: number;
  x: number;
  far: number;
  opacity: number;
}

/** What can be seen of an arrow; 0 is none of it. */
export interface Arrow {
  x: number;
  y: number;
  opacity: number;
  isDown?: boolean;
}
type Spot = Pick<Arrow, 'x' | 'y'>;

const ABOVE = 1000;
const DRAWN = 1;
const GONE = 1.2;
const COUNT = 50;
const BETWEEN = 0.06;
const WAITS = 1;
const FALLS = 0.2;
const FADES = 0.1;
/** When the one that hits begins to fall, how long it takes, and how long it is looked at. */
const COMES = GONE + COUNT * BETWEEN + 1.7;
const LANDS = COMES + 0.4;
export const SHOT = LANDS + 0.5;
export const Moment = { FLIES: DRAWN, HITS: LANDS } as const;

const whole = (from: number, to: number, chance: () => number): number =>
  from + Math.round(chance() * (to - from));
const part = (time: number, from: number, seconds: number): number =>
  Math.max(0, Math.min(1, (time - from) / seconds));

/** The rain: how far each falls says how near it is. */
export const rain = (chance: () => number): Falling[] =>
  Array.from({ length: COUNT }, (_, i) => {
    const x = whole(-260, 270, chance);
    const far = whole(530, 950, chance);
    const [dim, bright] = far >= 800 ? [255, 255] : far >= 700 ? [160, 200] : [130, 160];
    return { at: GONE + i * BETWEEN + WAITS, x, far, opacity: whole(dim, bright, chance) };
  });

/** One of the rain. */
export function fallingAt(time: number, { at, x, far, opacity }: Falling): Arrow {
  const isThere = time >= at && time < at + FALLS + FADES;
  return {
    x,
    y: ABOVE - far * part(time, at, FALLS),
    opacity: isThere ? opacity * (1 - part(time, at + FALLS, FADES)) : 0,
    isDown: true,
  };
}

/** The player's own arrow between its rest and the target. */
export function arrowAt(time: number, rest: Spot, target: Spot): Arrow {
  if (time < GONE) {
    const leaves = part(time, DRAWN, GONE - DRAWN);
    return { x: rest.x, y: rest.y - 18 * part(time, 0, DRAWN) + 1200 * leaves, opacity: 255 * (1 - leaves) };
  }
  const falls = part(time, COMES, LANDS - COMES);
  return {
    x: target.x,
    y: ABOVE + (target.y - ABOVE) * falls,
    opacity: 255 * part(time, COMES, 0.3),
    isDown: true,
  };
}
