// Things that stand about a landscape. Each stands on the origin and is about 100 high.
import { at, ball, type Ctx, clear, darker, fall, glow, lighter, shape, stroke } from './draw';

/** Draws one thing in its main colour. */
export type Prop = (ctx: Ctx, colour: string) => void;

const shadow = (ctx: Ctx, width: number) => ball(ctx, 6, 0, width, 'rgba(24,28,60,0.22)', width * 0.22);

const pine: Prop = (ctx, colour) => {
  shadow(ctx, 36);
  shape(ctx, 'M-5,-18H6V1Q0,4 -6,1Z', '#7d5236');
  // Tiers go from the bottom up, so each covers the tip of the one below. The hem y runs -12, -31,
  // -50, -69 and h runs 40, 38, 36, 34, so the first tip at -52 lies behind the second tier and
  // the top reaches -103. snowpine repeats the y formula; change both together.
  for (let i = 0; i < 4; i++) {
    const y = -12 - i * 19;
    const w = 35 - i * 7;
    const h = 40 - i * 2;
    const tier = `M${-w},${y}Q${-w * 0.75},${y + 5} ${-w * 0.5},${y + 2}Q${-w * 0.25},${y + 8} 0,${y + 4}Q${w * 0.25},${y + 8} ${w * 0.5},${y + 2}Q${w * 0.75},${y + 5} ${w},${y}Q${w * 0.3},${y - h * 0.45} 0,${y - h}Q${-w * 0.3},${y - h * 0.45} ${-w},${y}Z`;
    shape(ctx, tier, fall(ctx, y - h, y + 8, lighter(colour, 0.2), darker(colour, 0.14)));
    shape(
      ctx,
      `M0,${y - h}Q${w * 0.3},${y - h * 0.45} ${w},${y}Q${w * 0.75},${y + 5} ${w * 0.5},${y + 2}Q${w * 0.3},${y + 8} ${w * 0.1},${y + 5}Q${w * 0.2},${y - h * 0.4} 0,${y - h}Z`,
      clear(darker(colour, 0.7), 0.3),
    );
  }
};

/**
 * Each blob is [x, y, radius]. Three full passes, not one per blob, keep the dark undersides
 * behind all of the main colour, so the blobs merge into one mass. The main ball is smaller than
 * the dark one and lies up and left of it, which leaves a rim at the lower right.
 */
const crown = (ctx: Ctx, colour: string, blobs: readonly (readonly [number, number, number])[]) => {
  for (const [x, y, r] of blobs) ball(ctx, x + 2, y + 4, r, darker(colour, 0.26));
  for (const [x, y, r] of blobs) ball(ctx, x, y, r * 0.94, colour);
  for (const [x, y, r] of blobs)
    ball(ctx, x - r * 0.25, y - r * 0.3, r * 0.56, clear(lighter(colour, 0.4), 0.6));
};

const leafy: Prop = (ctx, colour) => {
  shadow(ctx, 38);
  shape(ctx, 'M-6,0Q-2,-20 -14,-36L-6,-32L0,-46L5,-32L14,-38Q4,-20 8,0Q1,4 -6,0Z', '#83573a');
  crown(ctx, colour, [
    [-22, -50, 20],
    [22, -52, 20],
    [-2, -44, 18],
    [-10, -72, 22],
    [14, -74, 20],
    [2, -88, 15],
  ]);
};

const fruit: Prop = (ctx, colour) => {
  leafy(ctx, colour);
  for (const [x, y] of [
    [-24, -48],
    [-6, -62],
    [18, -58],
    [8, -82],
    [-16, -78],
  ] as const) {
    ball(ctx, x, y, 4.4, '#f2604a');
    ball(ctx, x - 1.3, y - 1.5, 1.5, '#ffd9c0');
  }
};

const bush: Prop = (ctx, colour) => {
  shadow(ctx, 26);
  crown(ctx, colour, [
    [-16, -10, 13],
    [14, -10, 14],
    [0, -18, 16],
  ]);
};

const flowers: Prop = (ctx, colour) => {
  for (const [x, y, r] of [
    [-16, -4, 4],
    [-4, -9, 5],
    [8, -3, 4],
    [17, -9, 4.4],
    [2, 2, 3.6],
  ] as const) {
    stroke(ctx, `M${x},${y}v8`, '#4f8a4a', 2);
    // Five petals at steps of 1.257 radians, a fifth of a turn. With r 5 their centres lie 4 out
    // and each has radius 3.1, so neighbours overlap but a hole of about 0.9 stays in the middle,
    // which the yellow ball of radius 2.5 closes.
    for (let a = 0; a < 5; a++)
      ball(ctx, x + r * 0.8 * Math.cos(a * 1.257), y + r * 0.8 * Math.sin(a * 1.257), r * 0.62, colour);
    ball(ctx, x, y, r * 0.5, '#fff0a8');
  }
};

const palm: Prop = (ctx, colour) => {
  shadow(ctx, 32);
  stroke(ctx, 'M0,0Q-8,-46 8,-84', '#8a6238', 11);
  stroke(ctx, 'M-2,0Q-9,-46 6,-82', '#b98850', 5);
  for (const [x, y] of [
    [-46, -76],
    [-34, -104],
    [54, -74],
    [48, -104],
    [-24, -56],
    [36, -54],
    [8, -122],
  ] as const) {
    // The control point lies halfway to the leaf tip and 14 above the higher of tip and crown, so
    // the leaf arches. For the tip at -46,-76 it is -19,-98. The return curve runs 16 lower and
    // ends 6 below the start, which gives the leaf its thickness.
    const mx = (8 + x) / 2;
    const my = Math.min(-84, y) - 14;
    shape(
      ctx,
      `M8,-84Q${mx},${my} ${x},${y}Q${mx + 3},${my + 16} 8,-78Z`,
      x < 8 ? lighter(colour, 0.14) : darker(colour, 0.12),
    );
  }
  ball(ctx, 3, -78, 5, '#7a4a2a');
  ball(ctx, 12, -77, 5, '#8f5a34');
};

const cactus: Prop = (ctx, colour) => {
  shadow(ctx, 26);
  const limbs = 'M0,0V-74M0,-26H-20Q-24,-26 -24,-32V-48M0,-36H20Q24,-36 24,-42V-60';
  stroke(ctx, limbs, darker(colour, 0.25), 20);
  // The same path in a thinner line leaves 2.5 of the dark stroke on either side as an outline.
  stroke(ctx, limbs, colour, 15);
  stroke(ctx, 'M-3,-2V-74M-26,-34V-46M21,-44V-58', lighter(colour, 0.35), 3);
  ball(ctx, 0, -86, 6, '#ff7f9a');
};

const rock: Prop = (ctx, colour) => {
  shadow(ctx, 34);
  shape(
    ctx,
    'M-34,0L-28,-22L-8,-36L14,-32L30,-14L34,0Q0,8 -34,0Z',
    fall(ctx, -36, 4, lighter(colour, 0.22), colour),
  );
  // The shade and the highlight share corners with the outline above; move a corner there and
  // these must follow.
  shape(ctx, 'M14,-32L30,-14L34,0Q20,5 6,4L2,-14Z', clear(darker(colour, 0.6), 0.35));
  shape(ctx, 'M-28,-22L-8,-36L14,-32L2,-24Z', clear(lighter(colour, 0.7), 0.5));
};

const spire: Prop = (ctx, colour) => {
  shadow(ctx, 40);
  shape(
    ctx,
    'M-34,0L-28,-52L-22,-60L-20,-92L12,-98L20,-62L28,-54L36,0Q0,8 -34,0Z',
    fall(ctx, -98, 4, lighter(colour, 0.25), colour),
  );
  shape(ctx, 'M12,-98L20,-62L28,-54L36,0Q24,5 10,4L6,-60Z', clear(darker(colour, 0.6), 0.32));
  for (const y of [-76, -50, -24])
    stroke(ctx, `M-26,${y}Q0,${y + 6} 24,${y - 1}`, clear(lighter(colour, 0.5), 0.5), 4);
};

const dead: Prop = (ctx, colour) => {
  shadow(ctx, 26);
  // The ends at 26,-72, 30,-50, -30,-78 and -10,-92 are where ember puts its sparks, so move them
  // in both places.
  const limbs =
    'M0,0Q4,-30 -4,-56M0,-30Q14,-44 26,-72M12,-48L30,-50M-2,-44Q-16,-56 -30,-78M-16,-58L-32,-56M-4,-56L-10,-92M-7,-72L6,-86';
  stroke(ctx, limbs, darker(colour, 0.25), 9);
  stroke(ctx, limbs, colour, 5);
};

const willow: Prop = (ctx, colour) => {
  shadow(ctx, 40);
  shape(ctx, 'M-8,0Q2,-34 -8,-62H10Q4,-30 12,0Q2,5 -8,0Z', '#5f4a48');
  for (let i = -4; i <= 4; i++) {
    const x = i * 11;
    // Math.abs is needed because -3 % 2 is -1. Odd strands end 12 higher, and each step towards
    // the middle ends 4 higher: i = 4 stops at -16, 1 at -40 and 0 at -32.
    const end = -16 - Math.abs(i % 2) * 12 - (4 - Math.abs(i)) * 4;
    shape(
      ctx,
      `M${x * 0.4},-92Q${x * 1.3 - 9},-80 ${x - 8},${end}Q${x},${end + 10} ${x + 7},${end - 2}Q${x * 1.2 + 10},-76 ${x * 0.4},-92Z`,
      i % 2 ? colour : darker(colour, 0.18),
    );
  }
  // Painted last to hide the upper ends of the strands, which start at -92.
  ball(ctx, 0, -84, 32, lighter(colour, 0.1), 17);
};

const mushroom: Prop = (ctx, colour) => {
  shadow(ctx, 22);
  shape(ctx, 'M-9,0Q-5,-22 -8,-40H8Q5,-22 10,0Q0,5 -9,0Z', '#f3e6cf');
  shape(
    ctx,
    'M-36,-36C-34,-70 34,-70 36,-36Q0,-24 -36,-36Z',
    fall(ctx, -64, -28, lighter(colour, 0.25), colour),
  );
  for (const [x, y, r] of [
    [-16, -46, 5],
    [4, -54, 6],
    [20, -42, 4],
  ] as const)
    ball(ctx, x, y, r, '#fff3da', r * 0.75);
};

const lantern: Prop = (ctx, colour) => {
  shadow(ctx, 14);
  stroke(ctx, 'M0,0V-86H22', '#3a2f4a', 7);
  glow(ctx, 22, -62, 58, colour, 0.7);
  ball(ctx, 22, -62, 14, fall(ctx, -76, -48, '#ffedb0', colour), 16);
  stroke(ctx, 'M13,-76H31M13,-48H31', '#5b2f2f', 4);
  stroke(ctx, 'M22,-46V-36', '#e2a63b', 3);
};

const house: Prop = (ctx, colour) => {
  shadow(ctx, 56);
  shape(ctx, 'M-38,0V-44H38V0Z', fall(ctx, -44, 0, '#8a7a9a', '#5c4f78'));
  shape(
    ctx,
    'M-54,-40Q-30,-52 -24,-74H24Q30,-52 54,-40Q0,-50 -54,-40Z',
    fall(ctx, -74, -40, lighter(colour, 0.2), darker(colour, 0.2)),
  );
  stroke(ctx, 'M-26,-75H26', '#e2b25a', 5);
  // Here x - 4 is the left side of a 16 wide window and x + 4 its middle, so the two windows span
  // -26 to -10 and 10 to 26.
  for (const x of [-22, 14]) {
    glow(ctx, x + 4, -24, 26, '#ffcf6a', 0.5);
    shape(ctx, `M${x - 4},-32h16v18h-16Z`, '#ffdc82');
    stroke(ctx, `M${x + 4},-32v18M${x - 4},-23h16`, '#6b4a4a', 2);
  }
};

const ember: Prop = (ctx, colour) => {
  dead(ctx, '#3c2a33');
  for (const [x, y, r] of [
    [26, -72, 3],
    [-30, -78, 3.4],
    [-10, -92, 3],
    [30, -50, 2.4],
  ] as const) {
    glow(ctx, x, y, r * 5, colour, 0.8);
    ball(ctx, x, y, r, '#ffe2a0');
  }
};

const crystal: Prop = (ctx, colour) => {
  shadow(ctx, 28);
  glow(ctx, 0, -36, 60, colour, 0.35);
  // Each entry is [base x, half width, height, lean]. The tall middle one comes last to stand in
  // front; its base runs from -14 to 14 and its tip leans to 2,-84.
  for (const [x, w, h, lean] of [
    [-18, 10, 44, -10],
    [18, 11, 50, 10],
    [0, 14, 84, 2],
  ] as const) {
    shape(
      ctx,
      `M${x - w},0L${x - w + lean},${-h * 0.74}L${x + lean},${-h}L${x + w + lean},${-h * 0.7}L${x + w},0Z`,
      fall(ctx, -h, 0, lighter(colour, 0.6), colour),
    );
    shape(
      ctx,
      `M${x},0L${x + lean},${-h}L${x + w + lean},${-h * 0.7}L${x + w},0Z`,
      clear(darker(colour, 0.5), 0.28),
    );
  }
};

const column: Prop = (ctx, colour) => {
  shadow(ctx, 30);
  shape(ctx, 'M-20,2H22V-8H-20Z', darker(colour, 0.1));
  shape(ctx, 'M-14,-8V-84L-4,-78L2,-92L10,-82L15,-86V-8Z', fall(ctx, -92, 0, lighter(colour, 0.3), colour));
  shape(ctx, 'M4,-8V-88L10,-82L15,-86V-8Z', clear(darker(colour, 0.6), 0.25));
  stroke(ctx, 'M-8,-12V-76M0,-12V-78', clear(darker(colour, 0.5), 0.35), 2.4);
  ball(ctx, -12, -10, 9, '#6fa65a', 6);
  ball(ctx, -10, -60, 7, '#7fb565', 5);
};

const reeds: Prop = (ctx, colour) => {
  for (const [x, h, lean] of [
    [-14, 44, -6],
    [-6, 58, -2],
    [4, 50, 4],
    [13, 40, 8],
  ] as const) {
    stroke(ctx, `M${x},0Q${x},${-h * 0.5} ${x + lean},${-h}`, colour, 3);
    stroke(ctx, `M${x + lean},${-h}v12`, '#7a4a2f', 7);
  }
};

const snowpine: Prop = (ctx, colour) => {
  pine(ctx, colour);
  for (let i = 0; i < 4; i++) {
    // Same hem heights as the tiers of pine. The snow is narrower, 26 against 35 at the bottom,
    // and reaches only 0.7 of w on the right, so the tree's own colour still shows at the edges.
    const y = -12 - i * 19;
    const w = 26 - i * 5.4;
    shape(
      ctx,
      `M0,${y - 38}Q${-w * 0.5},${y - 18} ${-w},${y - 6}Q${-w * 0.6},${y - 2} ${-w * 0.45},${y - 8}Q${-w * 0.1},${y - 2} ${w * 0.2},${y - 10}Q${w * 0.5},${y - 6} ${w * 0.7},${y - 9}Q${w * 0.3},${y - 20} 0,${y - 38}Z`,
      '#f4faff',
    );
  }
};

/**
 * Leaves out the colour, which the Prop type allows, so whatever a region lists for it has no
 * effect.
 */
const snowman: Prop = ctx => {
  shadow(ctx, 24);
  ball(ctx, 0, -18, 20, fall(ctx, -38, 2, '#ffffff', '#c9dcf2'));
  ball(ctx, 0, -46, 14, fall(ctx, -60, -32, '#ffffff', '#d3e3f5'));
  ball(ctx, -4, -49, 2, '#2c2b44');
  ball(ctx, 6, -49, 2, '#2c2b44');
  shape(ctx, 'M1,-46L16,-43L1,-41Z', '#f08a3a');
  stroke(ctx, 'M-12,-36Q0,-30 12,-36', '#c8403a', 6);
};

const boat: Prop = (ctx, colour) => {
  stroke(ctx, 'M0,-12V-84', '#7a5236', 5);
  shape(ctx, 'M4,-82Q44,-56 34,-20H4Z', '#fff7e6');
  shape(ctx, 'M-4,-74Q-32,-50 -28,-22H-4Z', colour);
  shape(ctx, 'M-44,-16H46Q36,6 22,8H-24Q-38,4 -44,-16Z', fall(ctx, -16, 8, '#a86a3c', '#6f3f28'));
};

const isle: Prop = (ctx, colour) => {
  shape(ctx, 'M-60,-30Q-50,-2 -22,14Q-8,44 4,18Q34,6 58,-30Z', fall(ctx, -30, 40, '#c79a78', '#8a6a8a'));
  shape(
    ctx,
    'M-64,-30Q-40,-46 0,-44Q40,-46 62,-30Q40,-18 20,-22Q0,-12 -20,-21Q-44,-18 -64,-30Z',
    fall(ctx, -46, -14, lighter(colour, 0.25), colour),
  );
  // leafy draws on the origin, so it is moved onto the turf and shrunk: about 103 high becomes 52
  // here and 37 on the next line.
  at(ctx, -16, -36, 0.5, () => leafy(ctx, darker(colour, 0.1)));
  at(ctx, 20, -34, 0.36, () => leafy(ctx, colour));
};

/**
 * satisfies checks that each entry is a Prop but keeps the exact keys, so PropName is a union of
 * these names. A plain Record annotation would widen it to string, and a misspelt name in a region
 * would compile.
 */
export const props = {
  pine,
  leafy,
  fruit,
  bush,
  flowers,
  palm,
  cactus,
  rock,
  spire,
  dead,
  willow,
  mushroom,
  lantern,
  house,
  ember,
  crystal,
  column,
  reeds,
  snowpine,
  snowman,
  boat,
  isle,
} satisfies Record<string, Prop>;

export type PropName = keyof typeof props;
