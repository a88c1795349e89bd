// Floors of the tower of generals: roof, layer, and the lowest one with its steps.
import { recipe } from '../provider';
import { down, polygon, round } from '../skin/brush';
import { type Ctx, clear, random } from './draw';

const WIDTH = 600;
const HEIGHT = 160;
const LEFT = 90;
/**
 * The wall is 420 wide; the 90 left on each side give room to roof, eaves and steps.
 */
const WALL = WIDTH - 2 * LEFT;

function bricks(ctx: Ctx, top: number, bottom: number): void {
  // Created anew in each call, so every wall starts the same sequence of light and dark bricks.
  const chance = random(7);
  for (let y = top, line = 0; y < bottom - 8; y += 22, line++) {
    // Odd rows begin 26 further left, half a brick with its gap, and are cut at the wall: the
    // first spans 68 to 116 and keeps 94 to 116, which is 22. Remnants of 8 or less are left out.
    for (let x = LEFT + 4 - (line % 2) * 26; x < LEFT + WALL - 4; x += 52) {
      const from = Math.max(LEFT + 4, x);
      const wide = Math.min(x + 48, LEFT + WALL - 4) - from;
      if (wide > 8) round(ctx, from, y, wide, 18, 4, clear(chance() > 0.5 ? '#8fa2cf' : '#0d1530', 0.13));
    }
  }
}

function wall(ctx: Ctx, top: number): void {
  round(ctx, LEFT, top, WALL, HEIGHT - top, 0, down(ctx, 0, HEIGHT, '#5b6b98', '#3c4a76'));
  bricks(ctx, top + 6, HEIGHT);
  // The shaded sides follow the bricks in order to darken them as well.
  round(ctx, LEFT, top, 14, HEIGHT - top, 0, clear('#0d1530', 0.3));
  round(ctx, LEFT + WALL - 14, top, 14, HEIGHT - top, 0, clear('#0d1530', 0.3));
}

/** The eaves between two layers. */
function eaves(ctx: Ctx, y: number): void {
  polygon(
    ctx,
    [LEFT - 6, y, LEFT + WALL + 6, y, LEFT + WALL + 44, y + 26, LEFT - 44, y + 26],
    down(ctx, y, y + 26, '#d4574a', '#7c2630'),
  );
  round(ctx, LEFT - 46, y + 24, WALL + 92, 8, 4, down(ctx, y + 24, y + 32, '#ffdf86', '#c97c1b'));
}

recipe('bg/killGeneralbg/killgeneral_0', {
  width: WIDTH,
  height: HEIGHT,
  draw(ctx) {
    const middle = WIDTH / 2;
    round(ctx, middle - 5, 6, 10, 40, 5, '#e7a431');
    polygon(
      ctx,
      [middle - 24, 40, middle + 24, 40, LEFT + WALL + 30, HEIGHT, LEFT - 30, HEIGHT],
      down(ctx, 40, HEIGHT, '#e2695a', '#7c2630'),
    );
    // Seven ribs fan out from 6 apart at the top to 66 apart at the bottom.
    for (const side of [-3, -2, -1, 0, 1, 2, 3]) {
      ctx.strokeStyle = clear('#3d0d12', 0.35);
      ctx.lineWidth = 4;
      ctx.beginPath();
      ctx.moveTo(middle + side * 6, 42);
      ctx.lineTo(middle + side * 66, HEIGHT);
      ctx.stroke();
    }
  },
});

recipe('bg/killGeneralbg/killgeneral_1', {
  width: WIDTH,
  height: HEIGHT,
  draw(ctx) {
    wall(ctx, 0);
    // Eaves go over the finished wall and hide its top 32.
    eaves(ctx, 0);
  },
});

recipe('bg/killGeneralbg/killgeneral_2', {
  width: WIDTH,
  height: HEIGHT,
  draw(ctx) {
    wall(ctx, 0);
    eaves(ctx, 0);
    // The second step is wider by 16 on each side and covers the last 2 of the first.
    for (const step of [0, 1])
      round(
        ctx,
        LEFT - 16 * (step + 1),
        HEIGHT - 20 + 10 * step,
        WALL + 32 * (step + 1),
        12,
        3,
        step ? '#7f8db5' : '#a3b0d2',
      );
  },
});
