// Marks of the battle screen: the slim bars over units, and the bands on which leaders and skills are shown.

import { random } from '../places/draw';
import { type Recipe, recipe } from '../provider/recipes';
import { down, gradient, round } from './brush';

const ATLAS = 'tavrin_fight';

const filling = (height: number, ...colors: string[]): Recipe => ({
  width: 72,
  height,
  draw(ctx) {
    round(ctx, 0, 0, 72, height, 2, down(ctx, 0, height, ...colors));
  },
});

recipe(`${ATLAS}/unitBar`, {
  width: 76,
  height: 16,
  border: 6,
  draw(ctx) {
    round(ctx, 0, 0, 76, 16, 4, 'rgba(18,14,28,.82)');
  },
});
recipe(`${ATLAS}/att_progress`, filling(8, '#b6f58a', '#58c23c', '#2f8a2c'));
recipe(`${ATLAS}/def_progress`, filling(8, '#ffb39a', '#ea5a42', '#a4242a'));
recipe(`${ATLAS}/lost_progress`, filling(8, '#fff6d8', '#ffe3a0'));
recipe(`${ATLAS}/sp_progress`, filling(3, '#ffe48a', '#f0a92e'));

/**
 * The light colour needs six hex digits, because the streaks append "00" to it for their clear
 * ends. A new colour must also be added to the pattern below.
 */
const BANDS: Record<string, readonly [edge: string, middle: string, light: string]> = {
  blue: ['#16306e', '#3d8be0', '#cfeaff'],
  red: ['#6a1420', '#dd5040', '#ffe0c4'],
};

/** A band across the screen, in flight: "band_blue_300" is 300 high. */
recipe(/^tavrin_fight\/band_(blue|red)_(\d+)$/, {
  width: 720,
  height: ([, , height]) => Number(height),
  draw(ctx, [, colour = 'blue'], { width, height }) {
    const [edge, middle, light] = BANDS[colour]!;
    round(ctx, 0, 0, width, height, 0, gradient(ctx, 0, 0, width, 0, [edge, middle, edge]));
    const next = random(height);
    // A band 300 high gets 43 streaks, as i runs from 0 to 42.
    for (let i = 0; i < height / 7; i++) {
      const length = 120 + 380 * next();
      // Runs from just outside the left edge to the right edge: a streak 200 long starts between
      // -200 and 720.
      const x = (width + length) * next() - length;
      // At a height of 300 this stays between 10 and 286. With at most 6.5 of thickness a streak
      // ends by 292.5, above the lower border at 293.
      const y = 10 + (height - 24) * next();
      ctx.globalAlpha = 0.12 + 0.3 * next();
      round(
        ctx,
        x,
        y,
        length,
        1.5 + 5 * next() ** 2,
        3,
        gradient(ctx, x, 0, x + length, 0, [`${light}00`, light, `${light}00`]),
      );
    }
    // Without this the shading and the borders would keep the faintness of the last streak.
    ctx.globalAlpha = 1;
    round(
      ctx,
      0,
      0,
      width,
      height,
      0,
      down(ctx, 0, height, [0, '#0008'], [0.16, '#0000'], [0.84, '#0000'], [1, '#0008']),
    );
    for (const y of [0, height - 7]) {
      round(ctx, 0, y, width, 7, 0, '#5a330c');
      round(ctx, 0, y + 1.5, width, 4, 0, down(ctx, y, y + 6, '#ffe9a6', '#e0a23a'));
    }
  },
});
