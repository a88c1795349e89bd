// What the road leads to. Each stands on the origin, about 240 wide and 220 high; the gate is in the middle.
import { at, ball, type Ctx, clear, darker, fall, glow, lighter, random, shape, stroke } from './draw';
import { props } from './props';

/**
 * The two pointed roofs share the default branch of tower's switch, where 'spire' differs from
 * 'cone' just by its rise. A style added here without a case of its own would come out as a cone,
 * with no complaint from the compiler.
 */
type Roof = 'cone' | 'dome' | 'spire' | 'pagoda' | 'flat';

/**
 * One set of colours serves a whole building: castle hands it unchanged to its five towers, and
 * tower hands it on to window.
 */
interface Walls {
  wall: string;
  roof: string;
  style: Roof;
  /** Light in the windows; dark when left out. */
  lit?: string;
  /**
   * Read just by the cone and spire branch of tower, and there only for towers wider than 34.
   */
  flag?: string;
}

/**
 * The pane runs from y + 10 up to a peak at y - 8, halfway to the control point at y - 12. The
 * glow goes down first, so that the pane keeps a sharp edge on top of it.
 */
function window(ctx: Ctx, x: number, y: number, { wall, lit }: Walls): void {
  if (lit) glow(ctx, x, y, 20, lit, 0.55);
  shape(
    ctx,
    `M${x - 5},${y + 10}V${y - 4}Q${x},${y - 12} ${x + 5},${y - 4}V${y + 10}Z`,
    lit ?? darker(wall, 0.62),
  );
}

/**
 * (x, y) is the foot of the pole, which rises 30. The cloth takes the upper half of it and flies
 * to the right, as far as x + 26.
 */
function flag(ctx: Ctx, x: number, y: number, colour: string): void {
  stroke(ctx, `M${x},${y}V${y - 30}`, '#6b4a3a', 3);
  shape(
    ctx,
    `M${x},${y - 30}Q${x + 12},${y - 34} ${x + 26},${y - 25}Q${x + 14},${y - 20} ${x},${y - 15}Z`,
    colour,
  );
}

/** A tower whose foot is at (x, y). */
function tower(ctx: Ctx, x: number, y: number, width: number, height: number, walls: Walls): void {
  const { wall, roof, style } = walls;
  const w = width / 2;
  const top = y - height;
  // Both ends have y = 0, so the shade changes from left to right alone. The gradient lies in the
  // coordinates of the canvas, which is why it is made anew from x for each tower; the pagoda and
  // flat roofs use it again.
  const side = ctx.createLinearGradient(x - w, 0, x + w, 0);
  side.addColorStop(0, lighter(wall, 0.3));
  side.addColorStop(0.45, wall);
  side.addColorStop(1, darker(wall, 0.22));
  shape(ctx, `M${x - w},${y}V${top}H${x + w}V${y}Z`, side);
  // Half the width of the roof, a little more than the wall: a tower 40 wide has w = 20 and an
  // eave of 24.8, so the roof hangs over by 4.8 on each side.
  const eave = w * 1.24;
  // A see-through dark layer for the right half of a roof. It has to come after the roof itself,
  // or the roof would cover it.
  const shade = (path: string) => shape(ctx, path, clear(darker(roof, 0.7), 0.28));
  switch (style) {
    case 'dome':
      shape(
        ctx,
        `M${x - eave},${top}C${x - eave * 1.25},${top - width * 0.7} ${x - w * 0.3},${top - width * 0.8} ${x},${top - width * 1.15}C${x + w * 0.3},${top - width * 0.8} ${x + eave * 1.25},${top - width * 0.7} ${x + eave},${top}Z`,
        fall(ctx, top - width, top, lighter(roof, 0.35), roof),
      );
      shade(
        `M${x},${top - width * 1.15}C${x + w * 0.3},${top - width * 0.8} ${x + eave * 1.25},${top - width * 0.7} ${x + eave},${top}H${x + w * 0.25}Q${x + w * 0.7},${top - width * 0.6} ${x},${top - width * 1.15}Z`,
      );
      break;
    case 'pagoda':
      // Three storeys, each 26 above the last and narrower: reach is 1.35, 1.09 and 0.83 times the
      // eave. The last one has up = top - 52 and ends at up - 22 = top - 74, just where the golden
      // mast begins; another number of storeys means moving the mast.
      for (let i = 0, up = top; i < 3; i++) {
        const reach = eave * (1.35 - i * 0.26);
        const inner = w * (0.92 - i * 0.2);
        shape(ctx, `M${x - inner},${up - 20}V${up}H${x + inner}V${up - 20}Z`, side);
        shape(
          ctx,
          `M${x - reach},${up - 4}Q${x - inner},${up - 6} ${x - inner},${up - 22}H${x + inner}Q${x + inner},${up - 6} ${x + reach},${up - 4}L${x + reach * 0.9},${up + 3}Q${x},${up - 5} ${x - reach * 0.9},${up + 3}Z`,
          fall(ctx, up - 22, up + 3, lighter(roof, 0.25), darker(roof, 0.1)),
        );
        up -= 26;
      }
      stroke(ctx, `M${x},${top - 74}V${top - 92}`, '#f0c04c', 4);
      break;
    case 'flat':
      // Five steps of 0.4 eaves make 2 eaves, so the battlements that start at x - eave end
      // exactly at x + eave, with three teeth and two gaps.
      shape(
        ctx,
        `M${x - eave},${top + 6}V${top - 12}h${eave * 0.4}v8h${eave * 0.4}v-8h${eave * 0.4}v8h${eave * 0.4}v-8h${eave * 0.4}V${top + 6}Z`,
        side,
      );
      break;
    default: {
      // A tower 30 wide gets a spire of 69 or a cone of 43.5.
      const rise = style === 'spire' ? width * 2.3 : width * 1.45;
      shape(
        ctx,
        `M${x - eave},${top + 2}Q${x - w * 0.4},${top - rise * 0.45} ${x},${top - rise}Q${x + w * 0.4},${top - rise * 0.45} ${x + eave},${top + 2}Q${x},${top + 9} ${x - eave},${top + 2}Z`,
        fall(ctx, top - rise, top + 6, lighter(roof, 0.25), roof),
      );
      shade(
        `M${x},${top - rise}Q${x + w * 0.4},${top - rise * 0.45} ${x + eave},${top + 2}Q${x + w * 0.7},${top + 6} ${x + w * 0.2},${top + 6}Q${x + w * 0.2},${top - rise * 0.4} ${x},${top - rise}Z`,
      );
      // In castle the widths 54 and 40 pass this test, while the two rear towers of 30 stay
      // without a flag. The 3 sets the foot of the pole into the tip of the roof, so that no gap
      // shows.
      if (walls.flag && width > 34) flag(ctx, x, top - rise + 3, walls.flag);
    }
  }
  // The pane ends 32 below the top, so a tower of more than 50 still has at least 18 of plain wall
  // beneath it.
  if (height > 50) window(ctx, x, top + 22, walls);
}

/**
 * Paints from back to front. The rear towers have their feet at -50 and -40, above the ground; the
 * wall, whose top is at -62, must come after them to hide this.
 */
function castle(ctx: Ctx, walls: Walls): void {
  const { wall } = walls;
  ball(ctx, 8, 2, 150, 'rgba(24,28,60,0.2)', 14);
  tower(ctx, -50, -50, 30, 76, walls);
  tower(ctx, 54, -50, 30, 66, walls);
  tower(ctx, 2, -40, 54, 104, walls);
  // Thirteen steps of 14 and a last one of 10 make 192, which brings the wall from -96 to 96.
  // Whoever changes the battlements must keep that sum, or the closing edge slants.
  shape(
    ctx,
    'M-96,2V-62h14v8h14v-8h14v8h14v-8h14v8h14v-8h14v8h14v-8h14v8h14v-8h14v8h14v-8h14v8h10V2Z',
    fall(ctx, -62, 2, lighter(wall, 0.16), darker(wall, 0.06)),
  );
  // Single stones, 13 by 6, set by hand so that they keep clear of the gate between -27 and 27.
  for (const [x, y] of [
    [-70, -40],
    [-58, -22],
    [-40, -34],
    [44, -36],
    [62, -20],
    [70, -42],
    [-74, -14],
    [40, -12],
  ] as const)
    shape(ctx, `M${x - 7},${y}h13v6h-13Z`, clear(darker(wall, 0.5), 0.16));
  shape(ctx, 'M-27,2V-38Q0,-66 27,-38V2Z', darker(wall, 0.2));
  shape(
    ctx,
    'M-20,2V-34Q0,-55 20,-34V2Z',
    walls.lit ? fall(ctx, -52, 2, '#7a4a3a', walls.lit) : fall(ctx, -52, 2, '#4a2f2a', '#7a5138'),
  );
  stroke(ctx, 'M0,-44V2M-10,-40V2M10,-40V2', 'rgba(30,18,22,0.35)', 2.4);
  // The front towers come last and cover the ends of the wall: they reach from 78 to 118 on either
  // side, and the wall stops at 96.
  tower(ctx, -98, 4, 40, 86, walls);
  tower(ctx, 98, 4, 40, 86, walls);
}

export type Landmark = (ctx: Ctx) => void;

const greatTree: Landmark = ctx => {
  ball(ctx, 8, 2, 130, 'rgba(24,28,60,0.22)', 14);
  shape(
    ctx,
    'M-76,4Q-34,-10 -36,-70Q-60,-96 -90,-100L-60,-112Q-30,-104 -14,-118L0,-160L16,-118Q40,-106 66,-116L92,-104Q56,-96 38,-68Q38,-12 78,4Q0,14 -76,4Z',
    fall(ctx, -140, 4, '#a8764a', '#7b5034'),
  );
  shape(
    ctx,
    'M10,-118Q40,-106 66,-116L92,-104Q56,-96 38,-68Q38,-12 78,4Q40,9 22,7Q8,-50 10,-118Z',
    'rgba(50,26,36,0.22)',
  );
  const green = '#4f9a4e';
  const blobs = [
    [-96, -122, 46],
    [98, -124, 46],
    [-54, -162, 52],
    [58, -164, 52],
    [0, -190, 56],
    [0, -140, 44],
  ] as const;
  // Three passes over the same blobs. With a single loop the dark disc of a later blob would fall
  // across the green of an earlier neighbour; this way the dark shows just along the lower edge of
  // the whole crown.
  for (const [x, y, r] of blobs) ball(ctx, x + 4, y + 9, r, darker(green, 0.28));
  for (const [x, y, r] of blobs) ball(ctx, x, y, r * 0.95, green);
  for (const [x, y, r] of blobs) {
    // Both highlights move up and left in proportion to r, so big and small blobs seem lit from
    // the same side. For r = 56 the larger one has a radius of 33.6 and sits 14 to the left.
    ball(ctx, x - r * 0.25, y - r * 0.3, r * 0.6, 'rgba(150,214,110,0.55)');
    ball(ctx, x - r * 0.35, y - r * 0.45, r * 0.26, 'rgba(214,244,160,0.6)');
  }
  shape(ctx, 'M-20,6V-34Q0,-58 20,-34V6Z', '#4a2f26');
  shape(ctx, 'M-15,6V-31Q0,-50 15,-31V6Z', fall(ctx, -46, 6, '#ffdf8a', '#d98b3a'));
  for (const [x, y] of [
    [-30, -84],
    [30, -86],
  ] as const) {
    glow(ctx, x, y, 26, '#ffd36a', 0.6);
    ball(ctx, x, y, 8, '#ffe9a8', 10);
  }
};

const lighthouse: Landmark = ctx => {
  at(ctx, -46, 6, 1, () => {
    // The houses overlap slightly, and the later ones stand in front. Their walls start at 0 in
    // the shifted frame, so h is simply the height of the wall.
    for (const [x, h, roof] of [
      [-52, 40, '#d8603f'],
      [-14, 54, '#3f7fb8'],
      [-86, 34, '#e0a23a'],
    ] as const) {
      shape(ctx, `M${x - 20},0V${-h}H${x + 20}V0Z`, fall(ctx, -h, 0, '#fff3dc', '#e2cba6'));
      shape(
        ctx,
        `M${x - 27},${-h + 2}L${x},${-h - 28}L${x + 27},${-h + 2}Z`,
        fall(ctx, -h - 28, -h, lighter(roof, 0.25), roof),
      );
      shape(ctx, `M${x - 6},0v-16h12v16Z`, '#6f4a3a');
      shape(ctx, `M${x - 5},${-h + 10}h10v9h-10Z`, '#5f86a8');
    }
  });
  glow(ctx, 40, -182, 130, '#fff0b0', 0.55);
  shape(ctx, 'M14,4L24,-160H56L66,4Q40,12 14,4Z', fall(ctx, -160, 4, '#fffaf0', '#ead9c0'));
  // The 0.06 follows the slope of the tower, which widens by 10 on each side over 164. The upper
  // band therefore starts 21 to 59 wide, the lowest 14.76 to 65.24, and both stand out a little
  // from the wall.
  for (const y of [-134, -82, -30])
    shape(
      ctx,
      `M${21 - (y + 134) * 0.06},${y}H${59 + (y + 134) * 0.06}L${61 + (y + 134) * 0.06},${y + 26}H${19 - (y + 134) * 0.06}Z`,
      '#d5493f',
    );
  // Laid over the bands as well as the wall, so it must stay below them in the code.
  shape(ctx, 'M42,-160H56L66,4Q54,9 46,9Z', 'rgba(60,40,70,0.14)');
  shape(ctx, 'M17,-160H63V-168H17Z', '#4a5578');
  shape(ctx, 'M26,-168V-192H54V-168Z', '#ffe9a0');
  shape(ctx, 'M20,-190Q40,-222 60,-190Z', '#d5493f');
};

const pyramids: Landmark = ctx => {
  // The tallest stands in the middle and comes last, in front of the other two.
  for (const [x, w, h] of [
    [-74, 84, 112],
    [82, 70, 92],
    [6, 116, 170],
  ] as const) {
    shape(ctx, `M${x - w},2L${x},${-h}L${x + w},2Z`, fall(ctx, -h, 2, '#ffe9ae', '#eab868'));
    shape(ctx, `M${x + w * 0.18},2L${x},${-h}L${x + w},2Z`, 'rgba(150,84,48,0.3)');
    // Lines at the sixths of the height, shortened to fit the slopes: the tall one has its third
    // line at -83 with r = 58. Steps 0 and 6 are left out, being the ground and the tip.
    for (let i = 1; i < 6; i++) {
      const y = 2 - (h * i) / 6;
      const r = w * (1 - i / 6);
      stroke(ctx, `M${x - r},${y}H${x + r}`, 'rgba(140,84,44,0.2)', 2);
    }
  }
  shape(ctx, 'M-34,4V-44H46V4Z', '#d49a54');
  shape(ctx, 'M-42,-42H54L46,-56H-34Z', '#f6d48c');
  shape(ctx, 'M-12,4V-32H24V4Z', '#4f2f2c');
  // The sign gives both the place and the scale handed to at. The pair comes to -68 and 80,
  // equally far from 6, the middle of the doorway.
  for (const side of [-1, 1])
    at(ctx, 6 + 74 * side, 4, side, () => {
      shape(ctx, 'M-20,2V-20H20V2Z', '#c98a48');
      shape(
        ctx,
        'M-20,-20Q-18,-44 6,-42Q4,-60 16,-62Q28,-58 24,-40Q26,-28 20,-20Z',
        fall(ctx, -62, -20, '#f8d894', '#dda458'),
      );
    });
};

const hut: Landmark = ctx => {
  glow(ctx, 0, -50, 130, '#b8f08a', 0.28);
  stroke(ctx, 'M-50,6L-44,-40M50,6L44,-40M-16,8V-40M18,8V-40', '#4a3a3c', 9);
  shape(ctx, 'M-64,-32H64V-42H-64Z', '#7d5d46');
  shape(ctx, 'M-48,-42L-42,-100H44L48,-42Z', fall(ctx, -100, -42, '#97714f', '#6d4c3c'));
  stroke(ctx, 'M-24,-98L-27,-44M0,-98V-44M24,-98L27,-44', 'rgba(40,24,30,0.3)', 2.4);
  shape(
    ctx,
    'M-78,-88Q-30,-112 -12,-176Q14,-192 22,-172Q26,-116 78,-88Q0,-104 -78,-88Z',
    fall(ctx, -184, -88, '#8fa65a', '#54703f'),
  );
  stroke(ctx, 'M-46,-100Q-14,-130 -2,-170M40,-102Q16,-130 12,-170', 'rgba(40,60,30,0.3)', 4);
  for (const x of [-24, 24]) {
    glow(ctx, x, -72, 34, '#ffd86a', 0.6);
    ball(ctx, x, -72, 10, '#ffe9a0');
  }
  shape(ctx, 'M-10,-42V-76Q0,-86 10,-76V-42Z', '#3c2a2c');
};

const arch: Landmark = ctx => {
  const rock = '#d07a4a';
  // One outline goes round the rock and back through the opening, so the gap is left unpainted and
  // the picture behind shows through it.
  shape(
    ctx,
    'M-150,8L-140,-110L-120,-160L-60,-186L20,-178L90,-190L136,-150L150,8H52Q58,-96 0,-104Q-58,-96 -50,8Z',
    fall(ctx, -190, 8, '#f0a86a', rock),
  );
  shape(ctx, 'M90,-190L136,-150L150,8H108Q112,-90 90,-190Z', 'rgba(110,40,50,0.25)');
  // Each layer is drawn in two pieces, ending at -70 and starting again at 74, so that no line
  // crosses the opening.
  for (const y of [-146, -112, -76, -36])
    stroke(
      ctx,
      `M-136,${y}Q-100,${y + 8} -70,${y - 2}M74,${y + 4}Q104,${y - 6} 138,${y + 2}`,
      'rgba(255,222,170,0.4)',
      6,
    );
  stroke(ctx, 'M-120,-158Q-20,-176 84,-186', 'rgba(255,230,180,0.55)', 6);
  at(ctx, -10, -178, 0.42, () => props.dead(ctx, '#7a4a3a'));
  // Tower tests its sizes before they are scaled: 60 is over 50, so this one gets a window
  // although it ends up just 24 high.
  at(ctx, 64, -182, 0.4, () => tower(ctx, 0, 0, 40, 60, { wall: '#e8b488', roof: '#b8433a', style: 'cone' }));
};

const temple: Landmark = ctx => {
  const stone = '#cfc4a8';
  ball(ctx, 4, 2, 150, 'rgba(24,28,60,0.2)', 13);
  // Each step begins 12 further in and is 24 narrower, so the three stay centred. They rise by 10
  // but are 11 high; the overlap of 1 hides the seam.
  for (let i = 0; i < 3; i++)
    shape(ctx, `M${-124 + i * 12},${4 - i * 10}v-11h${250 - i * 24}v11Z`, i % 2 ? stone : darker(stone, 0.1));
  const heights = [92, 96, 96, 44, 96, 68];
  heights.forEach((h, i) => {
    const x = -92 + i * 37;
    // Heights under 90 count as broken. Their top dips and then juts out: for h = 44 it goes from
    // -70 to -60, up to -74 and back to -70. Whole columns get an empty string, hence a level top.
    const broken = h < 90 ? `L${x - 3},${-26 - h + 10}L${x + 3},${-26 - h - 4}` : '';
    const side = ctx.createLinearGradient(x - 11, 0, x + 11, 0);
    side.addColorStop(0, lighter(stone, 0.45));
    side.addColorStop(1, darker(stone, 0.22));
    shape(ctx, `M${x - 11},-26V${-26 - h}${broken}L${x + 11},${-26 - h}V-26Z`, side);
    stroke(ctx, `M${x - 4},-30V${-20 - h}M${x + 3},-30V${-20 - h}`, 'rgba(80,66,70,0.2)', 2);
  });
  shape(ctx, 'M-112,-120H6L12,-132L-2,-138H-112Z', darker(stone, 0.06));
  shape(
    ctx,
    'M-116,-138L-44,-176L-16,-162L-22,-150L-4,-138Z',
    fall(ctx, -176, -138, lighter(stone, 0.35), stone),
  );
  for (const [x, y, r] of [
    [-104, -134, 13],
    [-84, -128, 9],
    [-4, -36, 12],
    [18, -74, 9],
    [92, -90, 9],
    [-60, -166, 8],
  ] as const) {
    ball(ctx, x, y, r, '#5f9452', r * 0.66);
    ball(ctx, x - 2, y - 2, r * 0.55, '#8cc06e', r * 0.36);
  }
  stroke(ctx, 'M-100,-126Q-106,-100 -98,-80M-2,-34Q-8,-20 -2,-8', '#5f9452', 4);
};

const crater: Landmark = ctx => {
  glow(ctx, 0, -196, 190, '#ff8a3a', 0.7);
  shape(
    ctx,
    'M-250,10Q-120,-40 -62,-186L-30,-176L-4,-188L30,-176L58,-188Q120,-40 250,10Z',
    fall(ctx, -188, 10, '#7a4656', '#4a3048'),
  );
  shape(ctx, 'M20,-178L58,-188Q120,-40 250,10H90Q60,-60 20,-178Z', 'rgba(24,10,34,0.28)');
  // The first five points repeat the rim of the mountain above. Move one and the other must
  // follow, or rock shows between the rim and the lava.
  const lava =
    'M-62,-186L-30,-176L-4,-188L30,-176L58,-188Q30,-160 34,-120Q50,-80 30,-50Q20,-90 12,-130Q0,-150 -8,-120Q-14,-60 -46,-30Q-34,-80 -38,-130Q-40,-160 -62,-186Z';
  shape(ctx, lava, fall(ctx, -188, -30, '#ffe27a', '#ff6a2e'));
  for (const [x, y, r] of [
    [-20, -226, 34],
    [22, -250, 40],
    [-10, -284, 46],
    [40, -300, 36],
  ] as const)
    ball(ctx, x, y, r, 'rgba(96,64,84,0.5)');
  at(ctx, 0, 6, 0.62, () =>
    castle(ctx, { wall: '#6f4c5c', roof: '#3c2a44', style: 'spire', lit: '#ffb04a', flag: '#e8503a' }),
  );
};

/**
 * Reaches below its origin: the two waterfalls run down to 120, so the caller must leave room
 * beneath.
 */
const skyTemple: Landmark = ctx => {
  shape(
    ctx,
    'M-170,0Q-120,40 -70,46Q-40,96 0,60Q50,84 74,44Q130,36 170,0Z',
    fall(ctx, 0, 90, '#c79a86', '#8f78a8'),
  );
  shape(
    ctx,
    'M-176,0Q-100,-18 0,-14Q100,-18 176,0Q130,16 90,10Q50,24 0,14Q-50,24 -90,10Q-130,16 -176,0Z',
    fall(ctx, -16, 20, '#a6e07c', '#62b06a'),
  );
  at(ctx, 0, -6, 0.9, () =>
    castle(ctx, { wall: '#fdf3e2', roof: '#4f8fd8', style: 'dome', flag: '#ffcf5a' }),
  );
  for (const x of [-132, 132]) stroke(ctx, `M${x},8Q${x + 3},60 ${x - 2},120`, 'rgba(226,246,255,0.7)', 9);
};

const skyline: Landmark = ctx => {
  // Houses and windows draw from one sequence, so another call to rnd changes everything after it.
  const rnd = random(5);
  for (let x = -210; x <= 210; x += 42) {
    const h = 46 + rnd() * 50;
    shape(ctx, `M${x - 20},4V${-h}H${x + 20}V4Z`, '#3a3566');
    shape(
      ctx,
      `M${x - 30},${-h + 3}Q${x - 12},${-h - 5} ${x - 10},${-h - 20}H${x + 10}Q${x + 12},${-h - 5} ${x + 30},${-h + 3}Z`,
      '#4f3f78',
    );
    // Rows 18 apart: a house with h = 60 has them at -46, -28 and -10. Each row draws two numbers,
    // for dark windows too.
    for (let y = -h + 14; y < -8; y += 18)
      for (const dx of [-9, 5]) if (rnd() > 0.35) shape(ctx, `M${x + dx},${y}h6v8h-6Z`, '#ffd27a');
  }
  castle(ctx, { wall: '#8a6a8c', roof: '#b5483f', style: 'pagoda', lit: '#ffd27a' });
};

/**
 * The keys are the names that other modules ask for. With satisfies each entry is checked while
 * the keys stay exact; a plain Record annotation would widen LandmarkName to string.
 */
export const landmarks = {
  // The inner castle is the function above, not this entry, since a key of an object makes no
  // variable. Hence no endless recursion.
  castle: ctx => castle(ctx, { wall: '#e8cfa6', roof: '#c4483c', style: 'cone', flag: '#f2b134' }),
  icePalace: ctx =>
    castle(ctx, { wall: '#d6ebfb', roof: '#6fa6e6', style: 'spire', lit: '#fff1b8', flag: '#8a6fd8' }),
  greatTree,
  lighthouse,
  pyramids,
  hut,
  arch,
  temple,
  crater,
  skyTemple,
  skyline,
} satisfies Record<string, Landmark>;

export type LandmarkName = keyof typeof landmarks;
