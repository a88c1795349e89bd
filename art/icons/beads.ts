// Beads of star power: each a ball of light in its own colour, with its star in it.

import { recipe } from '../provider/recipes';
import { polygon, radial, starPoints } from '../skin/brush';

const SIDE = 104;
const MIDDLE = SIDE / 2;

recipe(/^module\/starPower\/star(\d+)$/, {
  width: SIDE,
  height: SIDE,
  draw(ctx, [, number = '1']) {
    const hue = (205 + 33 * Number(number)) % 360;
    const tone = (light: number, opacity = 1) => `hsla(${hue}, 85%, ${light}%, ${opacity})`;
    const ball = (radius: number, fill: string | CanvasGradient, x = MIDDLE, y = MIDDLE) => {
      ctx.fillStyle = fill;
      ctx.beginPath();
      ctx.arc(x, y, radius, 0, 2 * Math.PI);
      ctx.fill();
    };
    ball(50, radial(ctx, MIDDLE, MIDDLE, 50, [tone(70, 0.6), [0.72, tone(60, 0.5)], tone(60, 0)]));
    ball(40, tone(16));
    ball(37, radial(ctx, MIDDLE - 9, MIDDLE - 12, 48, [tone(82), [0.45, tone(55)], tone(26)]));
    // Neighbours differ in their rays, too
    const rays = 4 + (Number(number) % 5);
    polygon(ctx, starPoints(MIDDLE, MIDDLE + 2, 24, 0.42, rays), tone(18, 0.7));
    polygon(ctx, starPoints(MIDDLE, MIDDLE, 23, 0.42, rays), 'rgba(255,252,232,.95)');
    ball(7, 'rgba(255,255,255,.75)', MIDDLE - 16, MIDDLE - 20);
  },
});
