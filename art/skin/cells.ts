// The coloured grounds behind items: the ground is the frame, and its colour is the quality.
import type { Ctx, Recipe } from '../provider/recipes';
import { disc, down, frame, polygon, radial, round } from './brush';
import { quality } from './colors';

const CELL = { width: 104, height: 104, border: 30 };

export const slotEmpty: Recipe = {
  ...CELL,
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 0, w, h, 15, '#45588e');
    round(ctx, 2.5, 2.5, w - 5, h - 5, 12.5, '#0d1530');
    // Starting at 6 instead of 2.5 leaves a darker strip under the upper edge, which makes the
    // slot look sunken.
    round(ctx, 2.5, 6, w - 5, h - 8.5, 12.5, down(ctx, 6, h, '#141e3b', '#1b274a'));
  },
};

/** Gold fittings in the corners: the higher the grade, the richer. */
function fittings(ctx: Ctx, w: number, h: number, grade: number): void {
  // The arms grow with the grade: 20 for grade 8, 24 for 9 and 28 for 10. Only grades from 8 up
  // get here.
  const long = 20 + (grade - 8) * 4;
  for (const [x, y] of [
    [0, 0],
    [1, 0],
    [0, 1],
    [1, 1],
  ] as const) {
    ctx.save();
    // The origin moves to the corner and the axes are mirrored to point inwards, so one path drawn
    // for the upper left fits all four corners.
    ctx.translate(x * w, y * h);
    ctx.scale(x ? -1 : 1, y ? -1 : 1);
    const shape = () => {
      ctx.beginPath();
      ctx.moveTo(1, long);
      ctx.lineTo(1, 14);
      ctx.quadraticCurveTo(1, 1, 14, 1);
      ctx.lineTo(long, 1);
      ctx.quadraticCurveTo(long - 5, 9, 15, 10);
      ctx.quadraticCurveTo(10, 10, 10, 15);
      ctx.quadraticCurveTo(9, long - 5, 1, long);
    };
    ctx.lineJoin = 'round';
    ctx.strokeStyle = '#5a2408';
    ctx.lineWidth = 2.5;
    shape();
    ctx.stroke();
    // In the lower corners the y axis is flipped, so the colours are given the other way round to
    // keep the lighter tone above the darker one on screen.
    ctx.fillStyle = y ? down(ctx, 0, long, '#c98a2c', '#ffe08a') : down(ctx, 0, long, '#fff4c4', '#e0a03a');
    ctx.fill();
    // Grade 8 has plain fittings, 9 adds a red stone and 10 a pale blue one.
    if (grade > 8) {
      disc(ctx, 9, 9, 4, '#5a2408');
      disc(ctx, 9, 9, 2.9, grade > 9 ? '#7fe0ff' : '#ff6a55');
      disc(ctx, 8.2, 8.2, 1, '#fff');
    }
    ctx.restore();
  }
}

function ground(grade: number): Recipe {
  // The grade is an index into quality; one without an entry there fails here, when the recipe is
  // made, not when it is drawn.
  const { dark, light } = quality[grade]!;
  return {
    ...CELL,
    draw(ctx, _, { width: w, height: h }) {
      // The body ends 3 pixels above the bottom, and that strip is left to the shadow.
      const low = h - 3;
      round(ctx, 0, 3, w, h - 3, 15, 'rgba(4,7,18,.75)');
      round(ctx, 0, 0, w, low, 15, dark);
      const rich = grade >= 8;
      const edge = rich
        ? down(ctx, 0, low, '#fff0b4', '#e9ae45', '#b3701f')
        : down(ctx, 0, low, light, light, dark);
      round(ctx, 0, 0, w, low, 15, edge);
      round(ctx, 3.5, 3.5, w - 7, low - 7, 11.5, dark);
      ctx.save();
      ctx.beginPath();
      ctx.roundRect(3.5, 3.5, w - 7, low - 7, 11.5);
      ctx.clip();
      ctx.globalAlpha = 0.72;
      // The alpha is appended as two hex digits, so light must be written as # with six digits; a
      // short form or an rgba() colour would break these stops.
      ctx.fillStyle = radial(ctx, w / 2, h * 0.42, w * 0.66, [
        light,
        `${light}c0`,
        `${light}50`,
        `${light}00`,
      ]);
      ctx.fillRect(0, 0, w, h);
      // Back to full strength first, or the faint 0.07 of the next shape would be weakened by 0.72
      // as well.
      ctx.globalAlpha = 1;
      // a cut like that of a gem, barely seen
      polygon(ctx, [0, 0, w, 0, w, h * 0.2, 0, h * 0.62], 'rgba(255,255,255,.07)');
      ctx.restore();
      frame(ctx, 3.5, 3.5, w - 7, low - 7, 11.5, 'rgba(0,0,0,.22)', 1.5);
      frame(ctx, 1, 1, w - 2, low - 2, 14, 'rgba(255,255,255,.28)', 1);
      // This comes after the restore, since the clip would cut the fittings off at the border.
      // They get low as their height so that the lower ones sit on the body and not on its shadow.
      if (rich) fittings(ctx, w, low, grade);
    },
  };
}

export const cells = {
  slotEmpty,
  quality0: slotEmpty,
  quality1: ground(1),
  quality2: ground(2),
  quality3: ground(3),
  quality4: ground(4),
  quality5: ground(5),
  quality6: ground(6),
  quality7: ground(7),
  quality8: ground(8),
  quality9: ground(9),
  quality10: ground(10),
};
