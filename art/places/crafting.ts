// Circles in which spare things are joined or broken up: a place in each corner of the star.
import { LOWERED, RING, ringOf } from '~/gear/spare/ring';
import { recipe } from '../provider';
import { ball, type Ctx, clear, fall, glow } from './draw';

/**
 * The middle of the circle, moved down by `LOWERED`. The offsets from `ringOf` are counted from
 * here.
 */
const [X, Y] = [RING.width / 2, RING.height / 2 + LOWERED];

function circle(ctx: Ctx, rx: number, ry: number, width: number, colour: string): void {
  ctx.strokeStyle = colour;
  ctx.lineWidth = width;
  ctx.beginPath();
  ctx.ellipse(X, Y, rx, ry, 0, 0, 2 * Math.PI);
  ctx.stroke();
}

/**
 * Paints the ground, two glows, the rings, the star and at last a glow at each place. The glows
 * fill whole squares, so the rounded clip has to be set first.
 */
function paintCircle(ctx: Ctx, places: number): void {
  const { width, height } = RING;
  ctx.beginPath();
  ctx.roundRect(0, 0, width, height, 12);
  ctx.clip();
  ctx.fillStyle = fall(ctx, 0, height, '#1b2750', '#2b3a73', '#1d2a57');
  ctx.fillRect(0, 0, width, height);
  glow(ctx, X, Y, 250, '#8fb4ff', 0.5);
  glow(ctx, X, Y, 110, '#ffe39a', 0.55);
  circle(ctx, 192, 136, 9, clear('#0b1230', 0.45));
  circle(ctx, 192, 136, 4, clear('#f2c765', 0.75));
  circle(ctx, 214, 156, 1.5, clear('#bcd2ff', 0.4));
  circle(ctx, 88, 70, 3, clear('#f2c765', 0.6));
  circle(ctx, 78, 61, 1.5, clear('#fff3c8', 0.5));
  const corners = ringOf(places);
  // A star through every second place; three places have a triangle
  const skip = places > 3 ? 2 : 1;
  ctx.strokeStyle = clear('#bcd2ff', 0.35);
  ctx.lineWidth = 3;
  ctx.lineJoin = 'round';
  ctx.beginPath();
  // Five places are visited as 0, 2, 4, 1, 3, which gives a star in one line; three as 0, 1, 2.
  // Above three the number must be odd: six would go 0, 2, 4 and then repeat, leaving half of the
  // places out.
  for (const i of corners.keys()) {
    const [right, up] = corners[(i * skip) % places]!;
    // `up` is subtracted because y grows downwards. On an empty path the first `lineTo` just sets
    // the starting point, and `closePath` adds the last side.
    ctx.lineTo(X + right, Y - up);
  }
  ctx.closePath();
  ctx.stroke();
  // A bead every 15 degrees, large and small in turn, on an ellipse of 203 by 146 that runs
  // between the rings of 192 by 136 and 214 by 156.
  for (let i = 0; i < 24; i++) {
    const turn = (i * Math.PI) / 12;
    ball(ctx, X + 203 * Math.sin(turn), Y - 146 * Math.cos(turn), i % 2 ? 1.5 : 3, clear('#fff3c8', 0.55));
  }
  for (const [right, up] of corners) glow(ctx, X + right, Y - up, 84, '#ffe39a', 0.4);
}

// The number of places must match what is laid on the picture, as it decides both the star and the
// glows.
for (const [name, places] of [
  ['bg/component/component_middle_bg2', 5],
  ['bg/component/component_middle_bg3', 3],
  ['module/meridians/stoneMelt_smelt', 3],
  ['module/meridians/stoneMelt_resolve', 3],
] as const)
  recipe(name, { ...RING, draw: ctx => paintCircle(ctx, places) });

/** The nine places of a formation, front, middle and back, joined by the lines that its stones feed. */
recipe('bg/meridians/board', {
  width: 548,
  height: 520,
  draw(ctx, _, { width, height }) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 12);
    ctx.clip();
    ctx.fillStyle = fall(ctx, 0, height, '#1b2750', '#2b3a73', '#1d2a57');
    ctx.fillRect(0, 0, width, height);
    glow(ctx, 328, 222, 300, '#8fb4ff', 0.45);
    const columns = [184, 328, 472];
    const rows = [57, 222, 387];
    ctx.lineCap = 'round';
    // The whole net is stroked dark first and then in gold, which leaves 3 dark pixels on both
    // sides of a line. Done line by line, a later dark stroke would cross gold already drawn. As
    // one path, the half-clear colour also does not add up where lines meet.
    for (const [w, colour] of [
      [9, clear('#0b1230', 0.4)],
      [3, clear('#f2c765', 0.6)],
    ] as const) {
      ctx.lineWidth = w;
      ctx.strokeStyle = colour;
      ctx.beginPath();
      for (const y of rows) {
        ctx.moveTo(columns[0]!, y);
        ctx.lineTo(columns[2]!, y);
      }
      for (const x of columns) {
        ctx.moveTo(x, rows[0]!);
        ctx.lineTo(x, rows[2]!);
      }
      // The two diagonals, from the upper corners to the opposite lower ones; both pass through
      // the middle place at 328,222.
      for (const [from, to] of [
        [0, 2],
        [2, 0],
      ] as const) {
        ctx.moveTo(columns[from]!, rows[0]!);
        ctx.lineTo(columns[to]!, rows[2]!);
      }
      ctx.stroke();
    }
    for (const x of columns) for (const y of rows) glow(ctx, x, y, 80, '#ffe39a', 0.4);
  },
});
