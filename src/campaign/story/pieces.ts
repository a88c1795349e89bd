import {
  type Action,
  ease,
  elasticOut,
  fadeIn,
  moveBy,
  moveTo,
  place,
  quintOut,
  repeat,
  rotateBy,
  scaleTo,
  sequence,
  together,
} from '~/engine';

/** How a piece stands there while it waits for its turn. */
interface Looks {
  x: number;
  y: number;
  rotation: number;
  opacity: number;
  scaleX: number;
  scaleY: number;
}

/** Words in a bubble: whose voice, how large, and where its tail points (0 to the right, clockwise). */
export interface Speech {
  voice: 'folk' | 'shade' | 'shout';
  text: string;
  width: number;
  height: number;
  tail?: number;
  size?: number;
}

/** A picture or a text of an act. When all is over, or cut short, it stands straight and fully seen at its place. */
export interface Piece {
  /** Its picture is "plot/name", unless it speaks. */
  name: string;
  x: number;
  y: number;
  waits: Partial<Looks>;
  /** Second of its turn, and what it does then. */
  at: number;
  moves: readonly Action[];
  speech?: Speech;
  verse?: string;
  /** Pieces inside this one, seen from its middle and only within its frame. */
  inside?: readonly Piece[];
}

export interface Act {
  pieces: readonly Piece[];
  /** Seconds until everything has been seen. */
  seconds: number;
  /** Shakes everything from a second on. */
  shakes?: number;
}

type Spot = readonly [x: number, y: number];

const ENTRY = 0.22;

/** A picture that flies in. */
export function picture(
  name: string,
  at: number,
  [x, y]: Spot,
  waits: Partial<Looks> & { scale?: number },
  { seconds = ENTRY, after = [] as readonly Action[], inside = [] as readonly Piece[], tilt = 0 } = {},
): Piece {
  const { scale = 1, ...looks } = waits;
  const turn = rotateBy(seconds, tilt - (looks.rotation ?? 0));
  const enter = together(turn, fadeIn(seconds), scaleTo(seconds, 1), moveTo(seconds, x, y));
  return {
    name,
    x,
    y,
    waits: { opacity: 0, scaleX: scale, scaleY: scale, ...looks },
    at,
    moves: [enter, ...after],
    inside,
  };
}

/** It goes on a little, ever slower. */
export const drift = (x: number) => ({ after: [ease(moveBy(5, x, 0), quintOut)] });

/** How words come: they spring up, are stamped on the page, or unfold. */
const manners = {
  pop: {
    waits: { scaleX: 0.4, scaleY: 0.4 },
    moves: [fadeIn(0.1), ease(scaleTo(2, 1), elasticOut())],
  },
  stamp: {
    waits: { scaleX: 1.5, scaleY: 1.5 },
    moves: [together(fadeIn(0.2), scaleTo(0.22, 0.9)), scaleTo(0.08, 1)],
  },
  unfold: {
    waits: { scaleX: 0.5, scaleY: 0.1 },
    moves: [fadeIn(0.05), ease(scaleTo(2, 1), elasticOut())],
  },
} satisfies Record<string, Pick<Piece, 'waits' | 'moves'>>;

export const say = (
  name: string,
  at: number,
  [x, y]: Spot,
  manner: keyof typeof manners,
  speech: Speech,
): Piece => ({
  name,
  x,
  y,
  at,
  speech,
  ...manners[manner],
  waits: { opacity: 0, ...manners[manner].waits },
});

const tremble = [
  [5, 7],
  [-6, 7],
  [-13, 3],
  [3, -6],
  [-5, 5],
  [2, -8],
  [-8, -10],
  [3, 10],
  [0, 0],
] as const;

/** The screen shakes for a second. */
export const shake: Action = sequence(
  repeat(5, sequence(...tremble.map(([x, y]) => moveTo(0.02, x, y)))),
  place(0, 0),
);
