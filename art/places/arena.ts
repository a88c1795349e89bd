// The arena's ladder: round stones on which heroes stand, the player's own with a golden edge.
import { recipe } from '../provider';
import { ball, type Ctx, clear, fall } from './draw';

const WIDTH = 256;
const HEIGHT = 96;
const MIDDLE = WIDTH / 2;

/**
 * Flat ellipses are stacked from the ground up, so the order of the calls is the order of the
 * layers. The side and the edge are both 32 high, with middles at 54 and 42, so 12 pixels of side
 * show at the front.
 */
function stone(ctx: Ctx, edge: readonly [string, string], top: readonly [string, string]): void {
  ball(ctx, MIDDLE, 66, 108, clear('#0b1020', 0.4), 26);
  ball(ctx, MIDDLE, 54, 112, fall(ctx, 30, 84, '#6f7da6', '#28304e'), 32);
  ball(ctx, MIDDLE, 42, 116, fall(ctx, 10, 74, ...edge), 32);
  ball(ctx, MIDDLE, 39, 106, fall(ctx, 10, 68, ...top), 27);
  ball(ctx, MIDDLE, 37, 74, clear('#ffffff', 0.12), 17);
}

recipe('arena/platform_other', {
  width: WIDTH,
  height: HEIGHT,
  draw: ctx => stone(ctx, ['#a3b0d2', '#5d6a94'], ['#8792b8', '#4b577f']),
});

recipe('arena/platform_self', {
  width: WIDTH,
  height: HEIGHT,
  draw: ctx => stone(ctx, ['#ffdf86', '#c97c1b'], ['#c9895a', '#7c3a2c']),
});
