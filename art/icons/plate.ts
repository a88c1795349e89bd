// Coloured badges with a gold edge, for functions and activities.
import type { Recipe } from '../provider/recipes';
import { down, frame, radial, round } from '../skin/brush';
import { hash, symbolsOf } from './resolve';
import { drawSymbol } from './symbol';

/** Dark and light of each ground. */
const grounds = [
  ['#7e2f1c', '#d0703c'],
  ['#173f7c', '#4a93d8'],
  ['#1f5a31', '#58ab5c'],
  ['#7c1f52', '#d6569a'],
  ['#85500f', '#dc9f38'],
  ['#45307e', '#8a6ed0'],
  ['#165a62', '#48aeb4'],
  ['#7b1c26', '#d3524a'],
] as const;

/**
 * The ground follows from the symbol, not from the path, so two paths that resolve to the same
 * symbol get the same badge.
 */
export const plate: Recipe = {
  width: 80,
  height: 80,
  draw(ctx, [path = '']) {
    const { main } = symbolsOf(path);
    // The hash is unsigned, so the remainder is a valid index from 0 to 7. Adding a ground or
    // changing their order recolours existing badges.
    const [dark, light] = grounds[hash(main) % grounds.length]!;
    // Painted from back to front: shadow, brown rim, gold edge, ground, sign.
    round(ctx, 4, 6, 72, 73, 20, 'rgba(5,8,20,.6)');
    round(ctx, 4, 3, 72, 72, 20, '#5c3408');
    round(ctx, 5, 3, 70, 70, 19, down(ctx, 3, 73, '#fff2c0', '#eebb59', '#b9792a'));
    round(ctx, 8.5, 6.5, 63, 63, 15.5, dark);
    round(ctx, 8.5, 6.5, 63, 63, 15.5, radial(ctx, 40, 28, 44, [light, light, dark]));
    frame(ctx, 8.5, 6.5, 63, 63, 15.5, 'rgba(0,0,0,.25)', 1.5);
    drawSymbol(ctx, main, 16, 13.5, 48);
  },
};
