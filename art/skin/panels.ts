// Grounds, frames and tabs.
import type { Ctx, Recipe } from '../provider/recipes';
import { disc, down, frame, gradient, polygon, round, type Stops } from './brush';
import { cream, gold, night } from './colors';

/** Gold metal, lit from above. */
const goldLine = (ctx: Ctx, h: number) => down(ctx, 0, h, '#ffe9a8', '#dba94a', '#a8702a', '#d9a548');

/** Colours run only through the part that stretches, so corners meet their sides at any height. */
const ground = (ctx: Ctx, h: number, border: number, ...colors: string[]): CanvasGradient => {
  // `from` is the share of the height that one border takes: a height of 96 with a border of 36
  // gives 0.375, so two colours get the stops 0.375 and 0.625, which is y 36 and y 60. It needs at
  // least two colours, as a single one would divide 0 by 0, and a border below half the height, or
  // the stops would run backwards.
  const from = border / h;
  const stops: Stops = colors.map(
    (color, i) => [from + (1 - 2 * from) * (i / (colors.length - 1)), color] as const,
  );
  return down(ctx, 0, h, ...stops);
};

/** Draws the same corner four times, mirrored. */
function corners(ctx: Ctx, w: number, h: number, draw: () => void): void {
  for (const [x, y] of [
    [0, 0],
    [1, 0],
    [0, 1],
    [1, 1],
  ] as const) {
    ctx.save();
    ctx.translate(x * w, y * h);
    // Flipping after the move makes positive coordinates point into the picture from each corner,
    // so `draw` is written for the upper left one alone.
    ctx.scale(x ? -1 : 1, y ? -1 : 1);
    draw();
    // Takes back move and flip; otherwise the next corner would start from the mirrored one.
    ctx.restore();
  }
}

const panel: Recipe = {
  width: 96,
  height: 96,
  border: 36,
  draw(ctx, _, { width: w, height: h }) {
    // The shadow reaches down to `h`, while the body ends at `h - 3`; the strip between them is
    // what lifts the panel off the page.
    round(ctx, 0, 2, w, h - 2, 16, 'rgba(5,9,22,.75)');
    round(ctx, 0, 0, w, h - 3, 16, '#0d1530');
    // The 36 repeats the border above and has to change with it, or the colours would run into the
    // corners.
    round(ctx, 2, 2, w - 4, h - 7, 14, ground(ctx, h, 36, '#2d4070', '#1f2e56'));
    frame(ctx, 1, 1, w - 2, h - 5, 15, goldLine(ctx, h), 2.5);
    frame(ctx, 6, 6, w - 12, h - 15, 10, 'rgba(134,162,226,.2)', 1);
    // The height is that of the body without its shadow, so the lower flourishes keep the same
    // distance from the gold line as the upper ones. They end at 24, inside the border of 36, and
    // so are not stretched.
    corners(ctx, w, h - 3, () => {
      ctx.strokeStyle = 'rgba(240,199,105,.75)';
      ctx.lineWidth = 1.5;
      ctx.beginPath();
      ctx.moveTo(7, 24);
      ctx.quadraticCurveTo(7, 15, 13, 15);
      ctx.quadraticCurveTo(15, 15, 15, 13);
      ctx.quadraticCurveTo(15, 7, 24, 7);
      ctx.stroke();
    });
  },
};

const panelInset: Recipe = {
  width: 64,
  height: 64,
  border: 20,
  draw(ctx, _, { width: w, height: h }) {
    // The field looks sunk because 1.5 units of this light tone stay free at the bottom, while the
    // field itself starts 3 units down and leaves the dark tone visible at the top.
    round(ctx, 0, 0, w, h, 12, 'rgba(126,152,214,.35)');
    round(ctx, 0, 0, w, h - 1.5, 12, '#0b1226');
    round(ctx, 1.5, 3, w - 3, h - 5, 10.5, ground(ctx, h, 20, '#17213f', '#1b2749'));
  },
};

function card(top: string, bottom: string, line: string, glint: string): Recipe {
  return {
    width: 64,
    height: 68,
    border: 22,
    draw(ctx, _, { width: w, height: h }) {
      round(ctx, 0, 4, w, h - 4, 13, 'rgba(6,10,24,.7)');
      round(ctx, 0, 0, w, h - 4, 13, line);
      round(ctx, 2, 2, w - 4, h - 8, 11, ground(ctx, h, 22, top, bottom));
      ctx.save();
      ctx.beginPath();
      ctx.roundRect(2, 2, w - 4, h - 8, 11);
      ctx.clip();
      // This frame is as high as the whole picture, so its lower side falls at y 70, while the
      // clip ends at 62: the glint shows along the top and the sides, but not at the bottom.
      frame(ctx, 2, 2, w - 4, h, 11, glint, 1.5);
      ctx.restore();
    },
  };
}

const dialog: Recipe = {
  width: 144,
  height: 148,
  border: 56,
  draw(ctx, _, { width: w, height: h }) {
    const low = h - 6;
    round(ctx, 0, 6, w, h - 6, 22, 'rgba(4,7,18,.7)');
    round(ctx, 0, 0, w, low, 22, '#3a200a');
    // Each layer's radius shrinks by as much as the layer moves in (1.5 gives 20.5, 5.5 gives
    // 16.5, 7 gives 15), which keeps the bands equally wide round the corners.
    round(ctx, 1.5, 1.5, w - 3, low - 3, 20.5, goldLine(ctx, low));
    round(ctx, 5.5, 5.5, w - 11, low - 11, 16.5, '#4d2c0c');
    round(ctx, 7, 7, w - 14, low - 14, 15, ground(ctx, h, 56, '#33477b', '#202f58'));
    frame(ctx, 12, 12, w - 24, low - 24, 11, 'rgba(228,186,96,.34)', 1.2);
    corners(ctx, w, low, () => {
      // a folded gold fitting with a stud
      polygon(ctx, [5, 40, 5, 20, 20, 5, 40, 5, 31, 12, 21, 14, 14, 21, 12, 31], '#6b3d0d');
      // Runs from the corner inwards and is mirrored with it, so the bright end lies at the outer
      // tip of each fitting.
      ctx.fillStyle = gradient(ctx, 5, 5, 26, 26, ['#ffeeb6', '#e3ac48', '#b57a2a']);
      ctx.beginPath();
      ctx.moveTo(3, 36);
      ctx.lineTo(3, 18);
      ctx.quadraticCurveTo(3, 3, 18, 3);
      ctx.lineTo(36, 3);
      ctx.quadraticCurveTo(30, 11, 20, 12);
      ctx.quadraticCurveTo(12, 12, 12, 20);
      ctx.quadraticCurveTo(11, 30, 3, 36);
      ctx.fill();
      disc(ctx, 12.5, 12.5, 5, '#6b3d0d');
      disc(ctx, 12.5, 12.5, 3.8, '#d4554a');
      disc(ctx, 11.5, 11.5, 1.4, 'rgba(255,235,215,.9)');
    });
  },
};

const ribbon: Recipe = {
  width: 232,
  height: 76,
  border: { left: 72, top: 30, right: 72, bottom: 30 },
  draw(ctx, _, { width: w }) {
    // The tail is written for the left side; for the right one the origin moves to the right edge
    // and x is flipped, so x 4 lands at `w - 4`.
    for (const side of [0, 1]) {
      ctx.save();
      if (side) {
        ctx.translate(w, 0);
        ctx.scale(-1, 1);
      }
      polygon(ctx, [0, 16, 54, 16, 54, 74, 0, 74, 14, 45], gold.dark);
      polygon(ctx, [4, 18, 54, 18, 54, 72, 4, 72, 17, 45], down(ctx, 16, 74, '#a5372f', '#641b26'));
      polygon(ctx, [8, 22, 50, 22, 50, 24, 9, 24], 'rgba(255,214,130,.55)');
      polygon(ctx, [9, 66, 50, 66, 50, 68, 8, 68], 'rgba(255,214,130,.45)');
      polygon(ctx, [30, 64, 54, 64, 54, 74], '#35090f');
      ctx.restore();
    }
    // The plate has to come after the tails: they run in to x 54 and it starts at 28, so they seem
    // to pass behind it, with the dark triangle below its edge as the fold.
    round(ctx, 28, 3, w - 56, 65, 10, 'rgba(30,6,12,.8)');
    round(ctx, 28, 0, w - 56, 64, 10, gold.dark);
    round(ctx, 29.5, 1.5, w - 59, 61, 9, down(ctx, 0, 64, '#ffeab0', '#dba747', '#a66d27'));
    round(ctx, 33, 5, w - 66, 54, 6, '#531019');
    round(ctx, 34, 6, w - 68, 52, 5, down(ctx, 6, 58, '#cd4b40', '#b03a37', '#81252f'));
    frame(ctx, 38, 10, w - 76, 44, 3, 'rgba(255,212,130,.45)', 1.2);
    for (const x of [44, w - 44]) polygon(ctx, [x - 5, 32, x, 25, x + 5, 32, x, 39], '#ffd98a');
  },
};

/** A red plate with a gold edge before two short tails. */
const sign: Recipe = {
  width: 120,
  height: 56,
  border: { left: 40, top: 26, right: 40, bottom: 26 },
  draw(ctx, _, { width: w, height: h }) {
    for (const side of [0, 1]) {
      ctx.save();
      if (side) {
        ctx.translate(w, 0);
        ctx.scale(-1, 1);
      }
      polygon(ctx, [0, 12, 28, 12, 28, h, 0, h, 9, h / 2 + 6], '#35090f');
      polygon(ctx, [4, 14, 28, 14, 28, h - 2, 4, h - 2, 12, h / 2 + 6], '#8a2a2d');
      ctx.restore();
    }
    round(ctx, 16, 2, w - 32, h - 6, 10, 'rgba(30,6,12,.7)');
    round(ctx, 16, 0, w - 32, h - 7, 10, gold.dark);
    round(ctx, 17.5, 1.5, w - 35, h - 10, 8.5, goldLine(ctx, h));
    // The 8 is not this picture's border: with 26 the colours would have just 4 of the 56 units to
    // run through, with 8 they run from y 8 to y 48.
    round(ctx, 20.5, 4.5, w - 41, h - 16, 6, ground(ctx, h, 8, '#cd4b40', '#81252f'));
  },
};

const titleBar: Recipe = {
  width: 64,
  height: 96,
  border: { left: 16, top: 20, right: 16, bottom: 24 },
  draw(ctx, _, { width: w }) {
    ctx.fillStyle = down(ctx, 88, 96, 'rgba(4,7,18,.55)', 'rgba(4,7,18,0)');
    ctx.fillRect(-2, 88, w + 4, 8);
    ctx.fillStyle = down(ctx, 0, 86, '#2b3d6b', '#22325b', '#17223f');
    ctx.fillRect(-2, -2, w + 4, 88);
    ctx.fillStyle = 'rgba(240,199,105,.28)';
    ctx.fillRect(-2, 80, w + 4, 1);
    // Painted last, as the gold covers y 84 to 89 and with it the gap between the bar, which ends
    // at 86, and the shadow, which starts at 88.
    ctx.fillStyle = down(ctx, 84, 89, '#ffe39a', '#d9a548', '#8f5c1f');
    ctx.fillRect(-2, 84, w + 4, 5);
  },
};

const parchment: Recipe = {
  width: 96,
  height: 96,
  border: 30,
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 3, w, h - 3, 12, 'rgba(5,9,22,.6)');
    round(ctx, 0, 0, w, h - 3, 12, '#8a5a26');
    round(ctx, 2, 2, w - 4, h - 7, 10, ground(ctx, h, 30, '#f9ecca', '#eed8a6'));
    frame(ctx, 2, 2, w - 4, h - 7, 10, 'rgba(255,255,255,.6)', 1.5);
    frame(ctx, 7, 7, w - 14, h - 17, 6, 'rgba(160,108,48,.45)', 1.2);
  },
};

const input: Recipe = {
  width: 64,
  height: 52,
  border: 18,
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 1, w, h - 1, 11, 'rgba(150,174,232,.3)');
    round(ctx, 0, 0, w, h - 1.5, 11, '#50649c');
    round(ctx, 2, 2, w - 4, h - 5.5, 9, '#0b1226');
    // Both fields end at the same height, but this one starts 3 units lower, so the darker one is
    // left as a shadow under the upper rim.
    round(ctx, 2, 5, w - 4, h - 8.5, 9, '#131c38');
  },
};

const toast: Recipe = {
  width: 200,
  height: 60,
  border: { left: 80, top: 24, right: 80, bottom: 24 },
  draw(ctx, _, { width: w, height: h }) {
    // `color` holds three numbers, so the ends can be fully clear and still keep their hue. The
    // stops 0.2 and 0.8 fall on x 40 and 160 of 200, within the side borders of 80: a wider toast
    // keeps the length of its fading ends and grows in the even middle.
    const fade = (color: string, most: number) =>
      gradient(ctx, 0, 0, w, 0, [
        [0, `rgba(${color},0)`],
        [0.2, `rgba(${color},${most})`],
        [0.8, `rgba(${color},${most})`],
        [1, `rgba(${color},0)`],
      ]);
    ctx.fillStyle = fade('10,16,36', 0.96);
    ctx.fillRect(0, 2, w, h - 4);
    ctx.fillStyle = fade('247,208,116', 1);
    ctx.fillRect(0, 2, w, 2);
    ctx.fillRect(0, h - 4, w, 2);
  },
};

const tip: Recipe = {
  width: 56,
  height: 56,
  border: 18,
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 2, w, h - 2, 12, 'rgba(4,7,18,.6)');
    round(ctx, 0, 0, w, h - 2, 12, goldLine(ctx, h));
    round(ctx, 1.8, 1.8, w - 3.6, h - 5.6, 10.4, '#131c36');
  },
};

/** A tab stands on the line of the panel below, so its lower edge is open. */
function tab(top: number, colors: string[], line: string[], glint: string): Recipe {
  return {
    width: 72,
    height: 56,
    border: { left: 20, top: 24, right: 20, bottom: 8 },
    // Both states share one picture size and `top` lowers the shape inside it, so a tab that is
    // off stands 4 units lower without a change of layout.
    draw(ctx, _, { width: w, height: h }) {
      const corner = [13, 13, 0, 0];
      round(ctx, 0, top, w, h - top, corner, down(ctx, top, h, ...line));
      // Moves in by 2.5 on three sides but runs down to `h`, so no line is left along the bottom.
      round(ctx, 2.5, top + 2.5, w - 5, h - top - 2.5, [10.5, 10.5, 0, 0], down(ctx, top, h, ...colors));
      round(ctx, 9, top + 4, w - 18, 1.8, 1, glint);
    },
  };
}

function sideTab(colors: string[], line: string[], lip: string, glint: string): Recipe {
  return {
    width: 112,
    height: 100,
    border: 28,
    draw(ctx, _, { width: w, height: h }) {
      round(ctx, 0, 4, w, h - 4, 14, lip);
      round(ctx, 0, 0, w, h - 4, 14, down(ctx, 0, h, ...line));
      round(ctx, 2.5, 2.5, w - 5, h - 9, 11.5, down(ctx, 0, h, ...colors));
      round(ctx, 12, 4.5, w - 24, 2, 1, glint);
    },
  };
}

const divider: Recipe = {
  width: 96,
  height: 8,
  border: { left: 8, top: 2, right: 8, bottom: 2 },
  draw(ctx, _, { width: w }) {
    ctx.fillStyle = 'rgba(8,13,30,.6)';
    ctx.fillRect(6, 4, w - 12, 1.5);
    ctx.fillStyle = 'rgba(128,152,214,.55)';
    ctx.fillRect(6, 2.8, w - 12, 1.4);
    // Each diamond takes 6.8 of the 8 units of its side border, so a stretched divider leaves it
    // in shape.
    for (const x of [4, w - 4]) polygon(ctx, [x - 3.4, 4, x, 0.6, x + 3.4, 4, x, 7.4], gold.edge);
  },
};

const onLine = ['#fff0bd', '#f0c366', '#c58a33'];
const offLine = [night.line, '#4a5e97'];

/**
 * The keys are the frame names: `plain` registers each part as `ui/` plus its key. It spreads
 * other groups after this one, so a key used there again would replace the part here.
 */
export const panels = {
  panel,
  panelInset,
  card: card('#3a4d7b', '#27365f', '#5c72ab', 'rgba(190,210,255,.28)'),
  cardLight: card('#4c6096', '#2f4170', '#e3b455', 'rgba(255,240,200,.45)'),
  dialog,
  ribbon,
  sign,
  titleBar,
  parchment,
  input,
  toast,
  tip,
  tabOn: tab(0, ['#eeb24a', '#c98427', '#a5671c'], onLine, 'rgba(255,250,220,.8)'),
  tabOff: tab(4, ['#455789', '#313f69'], offLine, 'rgba(190,210,255,.3)'),
  sideTabOn: sideTab(
    ['#ffe29a', '#efb343', '#cf8420'],
    [cream.light, '#ffdf86'],
    gold.dark,
    'rgba(255,255,240,.8)',
  ),
  sideTabOff: sideTab(['#42548a', '#2c3a64'], offLine, night.dark, 'rgba(190,210,255,.28)'),
  divider,
};
