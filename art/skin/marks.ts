// Bars, dots, stamps, stars, badges and light.
import type { Ctx, Recipe } from '../provider/recipes';
import { disc, down, frame, polygon, radial, round, starPoints } from './brush';
import { gold } from './colors';

/**
 * Shared by the trough and its fillings so that both have the same box: the trough's ground spans
 * 2 to 70 across, and a filling spans 3 to 69 and stays inside it.
 */
const BAR = { width: 72, height: 24, border: { left: 12, top: 10, right: 12, bottom: 10 } };

const barBack: Recipe = {
  ...BAR,
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 0, w, h, 12, 'rgba(150,174,232,.35)');
    // This shape is 1.5 shorter than the pale one beneath it, which leaves a thin light line along
    // the bottom.
    round(ctx, 0, 0, w, h - 1.5, 12, '#070c1c');
    round(ctx, 2, 3, w - 4, h - 6, 10, '#1a2444');
  },
};

function bar(top: string, mid: string, low: string): Recipe {
  return {
    ...BAR,
    draw(ctx, _, { width: w, height: h }) {
      // The gradient ends at h - 4 because the filling does too: 3 + 24 - 7 = 20. Change both
      // together, or the lowest colour is cut short.
      round(ctx, 3, 3, w - 6, h - 7, 8.5, down(ctx, 3, h - 4, top, mid, low));
      round(ctx, 7, 5, w - 14, 4, 2, 'rgba(255,255,255,.45)');
    },
  };
}

const dot: Recipe = {
  width: 24,
  height: 24,
  draw(ctx) {
    disc(ctx, 12, 13, 11, 'rgba(40,4,8,.45)');
    // A pale disc of radius 11 under a red one of 8.6 leaves a ring of 2.4 that sets the dot off
    // from whatever lies behind it.
    disc(ctx, 12, 12, 11, '#fff6ea');
    disc(ctx, 12, 12, 8.6, down(ctx, 3, 21, '#ff6a55', '#e02a25', '#b8141c'));
    disc(ctx, 9.6, 8.8, 2.4, 'rgba(255,255,255,.65)');
  },
};

/** The frame of a rubber stamp; gaps in the colour make it look printed. */
function stamp(color: string): Recipe {
  return {
    width: 132,
    height: 56,
    border: { left: 28, top: 20, right: 28, bottom: 20 },
    draw(ctx, _, { width: w, height: h }) {
      round(ctx, 2, 2, w - 4, h - 4, 11, 'rgba(8,14,32,.45)');
      frame(ctx, 1, 1, w - 2, h - 2, 12, color, 4);
      frame(ctx, 7, 7, w - 14, h - 14, 7, color, 1.5);
      // In this mode a disc removes what is already there, from the ground as well as from the
      // lines. Only its alpha counts, so black at .8 takes away four fifths and adds no black.
      ctx.globalCompositeOperation = 'destination-out';
      // A fixed seed gives the same specks at every drawing. It must not be 0, since the product
      // would then stay 0 for good. The first value is 7 * 48271 / 2147483647, about 0.00016, and
      // the products stay small enough for a number to hold exactly.
      let seed = 7;
      const chance = () => {
        seed = (seed * 48271) % 2147483647;
        return seed / 2147483647;
      };
      // Each speck takes three values in the order x, y, radius, so another call to chance in
      // between would change the whole pattern. The radius lies between 0.3 and 1.2.
      for (let i = 0; i < 70; i++)
        disc(ctx, chance() * w, chance() * h, 0.3 + chance() * 0.9, 'rgba(0,0,0,.8)');
      // Put back to the default mode, or later drawing on this context would go on erasing.
      ctx.globalCompositeOperation = 'source-over';
    },
  };
}

/** Vermilion cloth with a notch at its end. */
const tag: Recipe = {
  width: 72,
  height: 32,
  border: { left: 12, top: 12, right: 20, bottom: 12 },
  draw(ctx, _, { width: w, height: h }) {
    // Five corners, drawn in by edge on each side. At 72 by 32 with edge 0 the right side goes
    // from 72, 0 in to the notch at 62, 15 and out again to 72, 29.
    const cloth = (edge: number) => [
      edge,
      edge,
      w - edge,
      edge,
      w - 10 - edge,
      h / 2 - 1,
      w - edge,
      h - 3 - edge,
      edge,
      h - 3 - edge,
    ];
    // Odd places in the list are y values, so only those get 2 added: the shadow is the same
    // cloth, 2 pixels lower.
    polygon(
      ctx,
      cloth(0).map((at, i) => at + (i % 2) * 2),
      'rgba(8,6,20,.55)',
    );
    polygon(ctx, cloth(0), '#f0bf62');
    // Drawn in by 2, so the golden shape beneath remains as a hem.
    polygon(ctx, cloth(2), down(ctx, 0, h, '#d9544a', '#a3303a'));
  },
};

function star(edge: string, face: string[], glint: string): Recipe {
  return {
    width: 28,
    height: 28,
    draw(ctx) {
      ctx.lineJoin = 'round';
      ctx.lineWidth = 4.5;
      ctx.strokeStyle = edge;
      // The dark star is smaller than the face, yet its stroke adds 2.25 all round and blunts the
      // tips. The stroke works because polygon leaves its path in place.
      polygon(ctx, starPoints(14, 15, 10.6), edge);
      ctx.stroke();
      polygon(ctx, starPoints(14, 14.4, 11.4), down(ctx, 3, 25, ...face));
      const points = starPoints(14, 14.4, 11.4);
      // each ray has a lit and a shaded side
      for (let i = 0; i < 10; i += 2) {
        // Points alternate between tip and notch, and i visits only the tips. The triangle from
        // the middle to a tip and the notch after it covers the clockwise half of that ray; the
        // other half keeps the plain face.
        const next = (i + 1) % 10;
        polygon(
          ctx,
          [14, 14.4, points[i * 2]!, points[i * 2 + 1]!, points[next * 2]!, points[next * 2 + 1]!],
          glint,
        );
      }
    },
  };
}

const vipBadge: Recipe = {
  width: 76,
  height: 32,
  border: { left: 24, top: 12, right: 20, bottom: 12 },
  draw(ctx, _, { width: w, height: h }) {
    round(ctx, 0, 1, w, h - 1, 9, gold.dark);
    round(ctx, 1.5, 1, w - 3, h - 4, 8, down(ctx, 0, h, '#fff0b8', '#e9ad3e', '#b87420'));
    round(ctx, 4, 3.5, w - 8, h - 9, 6, down(ctx, 3, h - 5, '#c9413c', '#8c1f2c'));
    round(ctx, 7, 5, w - 14, 2, 1, 'rgba(255,220,190,.45)');
    // A small crown with three peaks. It ends at x 23, inside the left border of 24.
    polygon(
      ctx,
      [8, 10, 12, 14, 15.5, 8, 19, 14, 23, 10, 21, 21, 10, 21],
      down(ctx, 8, 21, '#fff3c4', '#f2b748'),
    );
  },
};

interface Metal {
  /**
   * Colours from top to bottom. The medal also uses them reversed, and the first two alone for its
   * inner disc.
   */
  face: string[];
  edge: string;
  /**
   * Colour of the numeral.
   */
  ink: string;
}

/**
 * In order of place, so place 1 is at index 0.
 */
const metals: Metal[] = [
  { face: ['#fff3c0', '#f7c34c', '#c97f1c'], edge: '#5f3408', ink: '#8a4a0c' },
  { face: ['#ffffff', '#c8d3e6', '#8593b0'], edge: '#2d3850', ink: '#4a5878' },
  { face: ['#ffdcb8', '#d98f58', '#9a5429'], edge: '#45200c', ink: '#6e3516' },
];

/** Leaves on both sides of a medal. */
function laurel(ctx: Ctx, fill: CanvasGradient, edge: string): void {
  for (const side of [-1, 1]) {
    for (let i = 0; i < 6; i++) {
      // Half a turn of PI is to the left and PI / 2 points down, as y grows downwards. Six leaves
      // climb each side from 0.45 to 2.35 radians away from the bottom, about 26 to 135 degrees,
      // which leaves the top open.
      const angle = Math.PI / 2 + side * (0.45 + i * 0.38);
      ctx.save();
      ctx.translate(32 + Math.cos(angle) * 25, 31 + Math.sin(angle) * 25);
      // Side flips the sign of the tilt, so the two branches mirror each other.
      ctx.rotate(angle - side * 1.1);
      // Each leaf is painted twice, first 1.5 larger in the edge colour, which leaves an outline.
      for (const [grow, color] of [
        [1.5, edge],
        [0, fill],
      ] as const) {
        ctx.fillStyle = color;
        ctx.beginPath();
        ctx.ellipse(0, 0, 7 + grow, 3.2 + grow, 0, 0, Math.PI * 2);
        ctx.fill();
      }
      ctx.restore();
    }
  }
}

/** Strokes of the digits 1 to 3, round a middle of 0. */
const numerals: ((ctx: Ctx) => void)[] = [
  ctx => {
    // The numerals only add to the path; medal begins it, sets the style and strokes it.
    ctx.moveTo(-4.5, -6);
    ctx.lineTo(1, -10);
    ctx.lineTo(1, 10);
  },
  ctx => {
    ctx.moveTo(-6, -5);
    ctx.bezierCurveTo(-5, -13, 7, -12, 6, -4);
    ctx.bezierCurveTo(5.5, 1, -2, 4, -6, 9.5);
    ctx.lineTo(7, 9.5);
  },
  ctx => {
    ctx.moveTo(-5.5, -7.5);
    ctx.bezierCurveTo(-3, -12, 6, -11, 5.5, -5);
    ctx.bezierCurveTo(5, -1, 1, -0.8, -1, -0.8);
    ctx.bezierCurveTo(2, -0.8, 6.5, 0.5, 6.5, 4.5);
    ctx.bezierCurveTo(6.5, 11, -4, 11.5, -6.5, 6.5);
  },
];

function medal(place: number): Recipe {
  // Place has to be 1, 2 or 3; another number finds no metal and fails while the module loads.
  const { face, edge, ink } = metals[place - 1]!;
  return {
    width: 64,
    height: 64,
    draw(ctx) {
      const metal = down(ctx, 6, 58, ...face);
      laurel(ctx, metal, edge);
      disc(ctx, 32, 32.5, 21, edge);
      disc(ctx, 32, 31, 19.5, metal);
      // Turning the gradient round makes the narrow ring look like a groove. The copy is needed
      // because reverse works in place and would flip the shared metal for everything drawn later.
      disc(ctx, 32, 31, 15, down(ctx, 14, 48, ...[...face].reverse()));
      disc(ctx, 32, 31, 13.6, down(ctx, 16, 46, face[0]!, face[1]!));
      // The numerals are drawn round 0, 0, so the origin goes to the middle of the discs.
      ctx.translate(32, 31);
      ctx.scale(0.95, 0.95);
      ctx.strokeStyle = ink;
      ctx.lineWidth = 5;
      ctx.lineCap = 'round';
      ctx.lineJoin = 'round';
      ctx.beginPath();
      numerals[place - 1]!(ctx);
      ctx.stroke();
    },
  };
}

/** Of gold, silver and bronze. */
export const medals = [medal(1), medal(2), medal(3)] as const;

const rankN: Recipe = {
  width: 64,
  height: 64,
  draw(ctx) {
    // Six corners; grow pushes them outwards and dy moves the whole shape down. The shadow with 1
    // and 2 reaches 60 + 1 + 2 = 63 and still fits into 64.
    const shape = (grow: number, dy = 0) => [
      32,
      4 - grow + dy,
      58 + grow,
      16 + dy,
      58 + grow,
      46 + dy,
      32,
      60 + grow + dy,
      6 - grow,
      46 + dy,
      6 - grow,
      16 + dy,
    ];
    polygon(ctx, shape(1, 2), 'rgba(4,7,18,.6)');
    polygon(ctx, shape(0), down(ctx, 4, 60, '#93a8de', '#50649c'));
    // Moving to the middle, scaling and moving back shrinks the shape round 32, 32: the top corner
    // goes from 4 to about 7.4, and the lighter shape beneath shows as a rim.
    ctx.translate(32, 32);
    ctx.scale(0.88, 0.88);
    ctx.translate(-32, -32);
    polygon(ctx, shape(0), down(ctx, 4, 60, '#3c4f80', '#24325a'));
  },
};

const lock: Recipe = {
  width: 44,
  height: 44,
  draw(ctx) {
    ctx.lineCap = 'round';
    for (const [width, color] of [
      [10, '#20140a'],
      [5.5, '#c9d2e6'],
    ] as const) {
      ctx.strokeStyle = color;
      ctx.lineWidth = width;
      ctx.beginPath();
      ctx.moveTo(13.5, 22);
      ctx.lineTo(13.5, 15);
      // From PI to 0 the arc runs over the top. Its ends, 22 - 8.5 and 22 + 8.5, are the x of the
      // two legs, so the radius and the legs have to change together.
      ctx.arc(22, 14, 8.5, Math.PI, 0);
      ctx.lineTo(30.5, 22);
      ctx.stroke();
    }
    // The body is drawn after the shackle and starts at 18, which hides the ends of the legs at
    // 22.
    round(ctx, 5, 18, 34, 25, 6, '#20140a');
    round(ctx, 7, 20, 30, 20.5, 4.5, down(ctx, 20, 41, '#ffe49a', '#eeae40', '#bd7720'));
    disc(ctx, 22, 28.5, 3.6, '#4f2a08');
    polygon(ctx, [20.6, 29, 23.4, 29, 24.6, 36.5, 19.4, 36.5], '#4f2a08');
  },
};

const selected: Recipe = {
  width: 116,
  height: 116,
  border: 34,
  draw(ctx, _, { width: w, height: h }) {
    // Five lines, each one pixel further in, rise from an alpha of 0.1 to 0.42, so the glow
    // gathers strength towards the bright frame.
    for (let i = 0; i < 5; i++)
      frame(ctx, i, i, w - 2 * i, h - 2 * i, 19 - i, `rgba(255,221,128,${0.1 + i * 0.08})`, 1.2);
    frame(ctx, 4, 4, w - 8, h - 8, 15, '#fff8de', 3.5);
    frame(ctx, 7.5, 7.5, w - 15, h - 15, 12, 'rgba(122,68,12,.55)', 1.2);
  },
};

function pointer(up: boolean): Recipe {
  const face = up ? ['#c9ff9e', '#4fc250'] : ['#ff9a80', '#d63a35'];
  return {
    width: 24,
    height: 24,
    draw(ctx) {
      if (!up) {
        // Flips the picture upside down, y becoming 24 - y, so that one outline serves both
        // directions.
        ctx.translate(0, 24);
        ctx.scale(1, -1);
      }
      const shape = [12, 3.5, 20.5, 12.5, 15.5, 12.5, 15.5, 20.5, 8.5, 20.5, 8.5, 12.5, 3.5, 12.5];
      ctx.lineJoin = 'round';
      ctx.lineWidth = 4;
      ctx.strokeStyle = up ? '#0c3a18' : '#40080c';
      polygon(ctx, shape, ctx.strokeStyle);
      ctx.stroke();
      // For the flipped arrow the colours are reversed beforehand, so that its light end is on top
      // again.
      polygon(ctx, shape, down(ctx, 3, 21, ...(up ? face : [...face].reverse())));
    },
  };
}

const glow: Recipe = {
  width: 160,
  height: 160,
  draw(ctx, _, { width: w }) {
    // The last stop is fully transparent and holds beyond the radius too, so the corners of the
    // square stay empty.
    ctx.fillStyle = radial(ctx, w / 2, w / 2, w / 2, [
      'rgba(255,250,226,.95)',
      'rgba(255,226,150,.55)',
      'rgba(255,200,96,.2)',
      'rgba(255,190,80,0)',
    ]);
    ctx.fillRect(0, 0, w, w);
  },
};

const shine: Recipe = {
  width: 320,
  height: 320,
  draw(ctx, _, { width: w }) {
    const middle = w / 2;
    for (let i = 0; i < 14; i++) {
      const angle = (Math.PI * 2 * i) / 14;
      // Rays alternate between wide and long, and narrow and short. The number of rays must stay
      // even, or two of the same kind would meet where the circle closes.
      const half = i % 2 ? 0.07 : 0.12;
      const reach = middle * (i % 2 ? 0.82 : 1);
      // The gradient of each ray uses that ray's own reach, so short rays also fade to nothing at
      // their ends.
      polygon(
        ctx,
        [
          middle,
          middle,
          middle + reach * Math.cos(angle - half),
          middle + reach * Math.sin(angle - half),
          middle + reach * Math.cos(angle + half),
          middle + reach * Math.sin(angle + half),
        ],
        radial(ctx, middle, middle, reach, [
          'rgba(255,240,190,.85)',
          'rgba(255,216,120,.4)',
          'rgba(255,200,90,0)',
        ]),
      );
    }
    // A soft light over the middle, where all the rays meet.
    ctx.fillStyle = radial(ctx, middle, middle, middle * 0.7, [
      'rgba(255,248,220,.8)',
      'rgba(255,214,120,0)',
    ]);
    ctx.fillRect(0, 0, w, w);
  },
};

const spinner: Recipe = {
  width: 72,
  height: 72,
  draw(ctx) {
    for (let i = 0; i < 10; i++) {
      const angle = (Math.PI * 2 * i) / 10;
      // Strength climbs clockwise from 0.1 at the right to 1, setting both size and alpha, so the
      // dots look like a tail behind the last one.
      const strength = (i + 1) / 10;
      const x = 36 + Math.cos(angle) * 26;
      const y = 36 + Math.sin(angle) * 26;
      disc(ctx, x, y, 2.6 + strength * 3.4, `rgba(90,50,10,${strength * 0.6})`);
      disc(ctx, x, y, 1.6 + strength * 3.2, `rgba(255,223,134,${strength})`);
    }
  },
};

const plain = (color: string): Recipe => ({
  width: 8,
  height: 8,
  draw(ctx) {
    ctx.fillStyle = color;
    // The fill runs from -4 to 12 and so goes 4 pixels past the 8 by 8 box on every side, leaving
    // no soft edge inside it.
    ctx.fillRect(-4, -4, 16, 16);
  },
});

export const marks = {
  barBack,
  barGreen: bar('#c8f58e', '#6cc94e', '#37963f'),
  barGold: bar('#fff0a8', '#f2b63c', '#c97c1b'),
  barBlue: bar('#a9e0ff', '#4d9fe8', '#2660b0'),
  barRed: bar('#ffb39a', '#e2533f', '#a4242a'),
  dot,
  tag,
  stampDone: stamp('#5fd88a'),
  stampOut: stamp('#d08a80'),
  star: star('#5c3006', ['#fff6bf', '#ffcf4a', '#f09c24'], 'rgba(255,255,255,.32)'),
  starOff: star('#0d142b', ['#566491', '#3a4670'], 'rgba(255,255,255,.08)'),
  vipBadge,
  rank1: medals[0],
  rank2: medals[1],
  rank3: medals[2],
  rankN,
  lock,
  selected,
  up: pointer(true),
  down: pointer(false),
  glow,
  shine,
  spinner,
  dark: plain('#05080f'),
  white: plain('#ffffff'),
  mask: plain('#ffffff'),
};
