// Buttons, arrows and check marks.
import type { Ctx, Recipe } from '../provider/recipes';
import { disc, down, frame, polygon, round } from './brush';

interface Paint {
  /** From the upper to the lower edge of the face. */
  face: string[];
  /** The side that shows below the face. */
  lip: string;
  /**
   * The darkest tone, painted first and largest so that it remains as an outline round the other
   * layers.
   */
  edge: string;
  /**
   * A translucent light line along the upper edge of the face.
   */
  rim: string;
}

/**
 * Checking with satisfies keeps the exact keys, so a misspelt paint name below fails to compile.
 */
const paints = {
  gold: {
    face: ['#ffc94f', '#e8982a', '#c26f14'],
    lip: '#87470f',
    edge: '#4f2a08',
    rim: 'rgba(255,252,224,.9)',
  },
  blue: {
    face: ['#9bd6ff', '#4f9fe8', '#2467b5'],
    lip: '#153f7c',
    edge: '#0b2044',
    rim: 'rgba(236,248,255,.85)',
  },
  green: {
    face: ['#b5ec8c', '#5fb952', '#2f8440'],
    lip: '#1b572c',
    edge: '#0b2d17',
    rim: 'rgba(244,255,230,.85)',
  },
  red: {
    face: ['#ff9f86', '#dd4f41', '#a32a2d'],
    lip: '#67141c',
    edge: '#33070d',
    rim: 'rgba(255,236,224,.8)',
  },
  grey: {
    face: ['#a9b1c4', '#7d869d', '#596178'],
    lip: '#3a4157',
    edge: '#1b2033',
    rim: 'rgba(240,244,255,.5)',
  },
} satisfies Record<string, Paint>;

/** How far a pressed face sinks. */
const SINK = 4;

function button({ face, lip, edge, rim }: Paint, pressed = false): Recipe {
  return {
    width: 96,
    height: 64,
    border: { left: 24, top: 28, right: 24, bottom: 28 },
    draw(ctx, _, { width: w, height: h }) {
      // Pressing moves the top down and leaves the bottom of edge and lip where they are. With a
      // height of 64 the face runs from 2 to 55 at rest and from 6 to 59 when pressed: it keeps
      // its height of 53, while the visible lip shrinks from 7 pixels to 3.
      const y = pressed ? SINK : 0;
      round(ctx, 0, y, w, h - y, 14, edge);
      round(ctx, 2, y + 2, w - 4, h - y - 4, 12, lip);
      const low = h - 9 + (pressed ? SINK : 0);
      round(ctx, 2, y + 2, w - 4, low - y - 2, 12, down(ctx, y, low, ...face));
      // the upper half is a little brighter, as if polished
      round(
        ctx,
        4,
        y + 4,
        w - 8,
        (low - y) * 0.42,
        [10, 10, 8, 8],
        `rgba(255,255,255,${pressed ? 0.06 : 0.16})`,
      );
      // The frame is 40 high, but the clip lets only the top 18 pixels of the button through, so
      // just the upper line and its rounded shoulders appear. Without the restore the clip would
      // stay on the context.
      ctx.save();
      ctx.beginPath();
      ctx.rect(0, y, w, 18);
      ctx.clip();
      frame(ctx, 2.5, y + 2.5, w - 5, 40, 11.5, pressed ? 'rgba(0,0,0,.25)' : rim, 1.8);
      ctx.restore();
    },
  };
}

function disk(ctx: Ctx, size: number, { face, lip, edge, rim }: Paint): void {
  // The three discs have different middles: the face sits 2 pixels above the lip, which leaves a
  // crescent of lip at the bottom. For size 64 the edge has radius 30.5 round 33.5 and so ends
  // exactly at 64; a larger radius or offset would be cut off.
  const r = size / 2 - 2;
  disc(ctx, size / 2, size / 2 + 1.5, r + 0.5, edge);
  disc(ctx, size / 2, size / 2 + 0.5, r - 1.5, lip);
  disc(ctx, size / 2, size / 2 - 1.5, r - 1.5, down(ctx, 2, size - 4, ...face));
  // The rim fades to nothing at 60 percent of the size, so the lower part of the ring stays unlit.
  ctx.strokeStyle = down(ctx, 2, size * 0.6, rim, 'rgba(255,255,255,0)');
  ctx.lineWidth = 2;
  ctx.beginPath();
  ctx.arc(size / 2, size / 2 - 1.5, r - 3, 0, Math.PI * 2);
  ctx.stroke();
}

/** A thick line with a dark one under it. */
function line(ctx: Ctx, points: readonly number[], width: number, color: string, shade: string): void {
  ctx.lineCap = 'round';
  ctx.lineJoin = 'round';
  // The shade goes first, 1.5 lower and 1.5 wider, so that the coloured line covers all but its
  // border.
  for (const [dy, style, w] of [
    [1.5, shade, width + 1.5],
    [0, color, width],
  ] as const) {
    ctx.strokeStyle = style;
    ctx.lineWidth = w;
    ctx.beginPath();
    // Every four numbers are one separate stretch, from x, y to x, y. A bent line therefore has to
    // give its corner twice, and the list length must be a multiple of four.
    for (let i = 0; i < points.length; i += 4) {
      ctx.moveTo(points[i]!, points[i + 1]! + dy);
      ctx.lineTo(points[i + 2]!, points[i + 3]! + dy);
    }
    ctx.stroke();
  }
}

/**
 * The mark is painted over the finished disk and gets half the size as its middle. The face itself
 * is centred 1.5 higher, which is why the marks below are balanced round m - 1.5.
 */
function roundButton(
  size: number,
  paint: Paint,
  mark: (ctx: Ctx, middle: number) => void = () => {},
): Recipe {
  return {
    width: size,
    height: size,
    draw(ctx) {
      disk(ctx, size, paint);
      mark(ctx, size / 2);
    },
  };
}

const white = '#fffdf4';

function arrow(width: number, height: number, points: number[]): Recipe {
  return {
    width,
    height,
    draw(ctx) {
      ctx.lineJoin = 'round';
      // The dark stroke reaches 3.5 beyond the outline and the later one of width 3 only 1.5, so 2
      // pixels of dark border remain. The round joins soften the corners of the triangle.
      ctx.lineWidth = 7;
      ctx.strokeStyle = '#4f2a08';
      polygon(ctx, points, '#4f2a08');
      ctx.stroke();
      ctx.translate(0, 1.5);
      ctx.stroke();
      ctx.translate(0, -1.5);
      ctx.lineWidth = 3;
      // One gradient serves both fill and stroke, so no seam shows between the face and its
      // rounded rim.
      const face = down(ctx, 4, height - 6, '#fff0b8', '#f6bd4c', '#d98c22');
      ctx.strokeStyle = face;
      polygon(ctx, points, face);
      ctx.stroke();
    },
  };
}

function check(on: boolean): Recipe {
  return {
    width: 36,
    height: 36,
    draw(ctx) {
      round(ctx, 1, 3, 34, 33, 9, 'rgba(4,7,18,.6)');
      round(ctx, 1, 1, 34, 33, 9, down(ctx, 0, 34, '#ffe7a0', '#cf9a40'));
      round(ctx, 3.5, 3.5, 29, 28, 7, '#0d1530');
      // This ground starts 2.5 lower than the darker one and ends at the same height, so a dark
      // strip stays at the top and the box looks hollow.
      round(ctx, 3.5, 6, 29, 25.5, 7, '#1a2647');
      if (!on) return;
      ctx.lineCap = 'round';
      ctx.lineJoin = 'round';
      // The wide dark tick comes first; the narrow one leaves 1.75 of it on either side.
      for (const [color, width] of [
        ['#0c3a18', 9],
        ['#8cf07a', 5.5],
      ] as const) {
        ctx.strokeStyle = color;
        ctx.lineWidth = width;
        ctx.beginPath();
        ctx.moveTo(10, 18);
        ctx.lineTo(16, 24.5);
        ctx.lineTo(27.5, 9.5);
        ctx.stroke();
      }
    },
  };
}

export const buttons = {
  btnGold: button(paints.gold),
  btnGoldDown: button(paints.gold, true),
  btnBlue: button(paints.blue),
  btnBlueDown: button(paints.blue, true),
  btnGreen: button(paints.green),
  btnGreenDown: button(paints.green, true),
  btnRed: button(paints.red),
  btnRedDown: button(paints.red, true),
  btnGrey: button(paints.grey),
  btnRound: roundButton(64, paints.gold),
  btnClose: roundButton(56, paints.red, (ctx, m) => {
    line(ctx, [m - 9, m - 10.5, m + 9, m + 7.5, m + 9, m - 10.5, m - 9, m + 7.5], 5, white, '#5a1015');
  }),
  btnBack: roundButton(60, paints.gold, (ctx, m) => {
    // The point m - 6, m - 1.5 occurs twice because both arms of the chevron meet there. The shade
    // is light here, so the dark mark looks cut into the gold.
    line(
      ctx,
      [m + 4, m - 12, m - 6, m - 1.5, m - 6, m - 1.5, m + 4, m + 9],
      5.5,
      '#6b3d0d',
      'rgba(255,244,200,.6)',
    );
  }),
  btnPlus: roundButton(36, paints.green, (ctx, m) => {
    line(ctx, [m - 7, m - 1.5, m + 7, m - 1.5, m, m - 8.5, m, m + 5.5], 4, white, '#1b572c');
  }),
  btnMinus: roundButton(36, paints.blue, (ctx, m) => {
    line(ctx, [m - 7, m - 1.5, m + 7, m - 1.5], 4, white, '#153f7c');
  }),
  btnHelp: roundButton(44, paints.blue, (ctx, m) => {
    ctx.lineCap = 'round';
    for (const [dy, color, width] of [
      [1.2, '#153f7c', 5.5],
      [0, white, 4],
    ] as const) {
      ctx.strokeStyle = color;
      ctx.lineWidth = width;
      ctx.beginPath();
      // The hook starts at the left, runs clockwise over the top and stops 63 degrees past the
      // right side; the curve then leads it back to the middle and down into the stem.
      ctx.arc(m, m - 6.5 + dy, 5.5, Math.PI, Math.PI * 2.35);
      ctx.quadraticCurveTo(m, m + dy, m, m + 2.5 + dy);
      ctx.stroke();
      // The dot grows with the line width, 3.3 for the shade and 2.4 for the white, so it keeps a
      // border like the hook.
      disc(ctx, m, m + 9 + dy, width * 0.6, color);
    }
  }),
  arrowLeft: arrow(40, 48, [28, 7, 28, 39, 9, 23]),
  arrowRight: arrow(40, 48, [12, 7, 12, 39, 31, 23]),
  arrowUp: arrow(48, 40, [7, 28, 41, 28, 24, 9]),
  checkOff: check(false),
  checkOn: check(true),
};
