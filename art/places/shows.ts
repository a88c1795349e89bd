// What stands on the stages of events in which something is drawn: a cabinet of prizes, a claw.
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, fall, glow, hill, shape, stroke } from './draw';

/**
 * The size is spread into the recipe and comes back to draw as its third argument, so the painting
 * reads its measures from there.
 */
const CABINET = { width: 608, height: 420 };
const BULBS = 15;

/** A glass cabinet with an awning and a row of lights. */
recipe('show/cabinet', {
  ...CABINET,
  draw(ctx, _, { width, height }) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 22);
    ctx.fillStyle = fall(ctx, 0, height, '#d8503f', '#7c2630');
    ctx.fill();
    ctx.lineWidth = 4;
    ctx.strokeStyle = '#e7a431';
    ctx.stroke();
    // The clip keeps background, light and awning inside the glass, which ends 28 above the lower
    // edge. It has to be lifted again before the bulbs, since they sit at height - 14 and would be
    // cut away.
    ctx.save();
    ctx.beginPath();
    ctx.roundRect(16, 16, width - 32, height - 44, 14);
    ctx.clip();
    ctx.fillStyle = fall(ctx, 0, height, '#2b3f7c', '#4a68b4', '#27386b');
    ctx.fillRect(0, 0, width, height);
    glow(ctx, width / 2, 190, 300, '#ffe9ac', 0.55);
    shape(ctx, `M0,${height - 96}H${width}V${height}H0Z`, clear('#0f1a3d', 0.35));
    // Panes catch the light
    shape(ctx, `M60,0L150,0L20,${height}L-70,${height}Z`, clear('#ffffff', 0.07));
    shape(ctx, `M470,0L510,0L380,${height}L340,${height}Z`, clear('#ffffff', 0.06));
    // Twelve stripes share the inner width of 576, 48 each, starting at the frame's 16. The curve
    // at the end of each path gives the stripe its hanging, rounded hem.
    const stripe = (width - 32) / 12;
    for (let i = 0; i < 12; i++) {
      const x = 16 + i * stripe;
      const colour = i % 2 ? '#fff3dc' : '#e8604a';
      shape(
        ctx,
        `M${x},10H${x + stripe}V38q${-stripe / 2},20 ${-stripe},0Z`,
        fall(ctx, 10, 56, colour, clear(colour, 0.9)),
      );
    }
    ctx.restore();
    for (let i = 0; i < BULBS; i++) {
      // The first and last bulb sit 24 from the sides and the rest share the space between: with
      // 15 bulbs the step is 560 / 14 = 40. Dividing by BULBS - 1 needs at least two of them.
      const x = 24 + (i * (width - 48)) / (BULBS - 1);
      glow(ctx, x, height - 14, 16, '#ffe27a', 0.8);
      ball(ctx, x, height - 14, 6, i % 2 ? '#fff6c8' : '#ffd04a');
    }
  },
});

recipe('show/rope', {
  width: 6,
  height: 60,
  // Nothing changes along the height, so pieces can be stacked or stretched without a visible
  // seam.
  draw(ctx, _, { width, height }) {
    ctx.fillStyle = '#27314d';
    ctx.fillRect(0, 0, width, height);
    ctx.fillStyle = '#c3cfe2';
    ctx.fillRect(1.5, 0, 3, height);
  },
});

/** Two prongs on a hub; shut they meet below. */
function claw(ctx: Ctx, spread: number): void {
  const edge = '#1f2a40';
  at(ctx, 60, 0, 1, () => {
    for (const side of [-1, 1]) {
      // The spread moves every part of the prong outwards, the tip by three quarters of it: the
      // tips end 22 from the axis at spread 24 and 11.5 at spread 10.
      const way = `M${side * 10},20Q${side * (26 + spread)},34 ${side * (24 + spread)},66Q${side * (20 + spread * 0.8)},92 ${side * (4 + spread * 0.75)},104`;
      // One path in three widths gives the dark edge, the metal and the shine, so the widest has
      // to come first.
      stroke(ctx, way, edge, 15);
      stroke(ctx, way, '#a9b7cf', 9);
      stroke(ctx, way, '#f3f7ff', 3);
    }
    // The hub is painted after the prongs to hide where they begin.
    ball(ctx, 0, 16, 21, edge, 17);
    ball(ctx, 0, 15, 17, fall(ctx, 0, 32, '#ffe9a0', '#c87a12'), 13);
    ball(ctx, -5, 10, 5, clear('#ffffff', 0.7), 3);
  });
}
/**
 * Both states share one size and one hub position, so exchanging the pictures moves only the
 * prongs.
 */
const CLAW = { width: 120, height: 116 };
recipe('show/clawOpen', { ...CLAW, draw: ctx => claw(ctx, 24) });
recipe('show/clawShut', { ...CLAW, draw: ctx => claw(ctx, 10) });

/** A goal on a meadow, seen from where the ball lies. */
recipe('show/goal', {
  width: 608,
  height: 372,
  draw(ctx, _, { width, height }) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 16);
    // This clip holds until the end of the drawing and rounds the corners of all that follows,
    // which may therefore run over the edges.
    ctx.clip();
    ctx.fillStyle = fall(ctx, 0, 190, '#5aa9e8', '#cdeeff');
    ctx.fillRect(0, 0, width, 190);
    // The bushes reach down to 210; the meadow, painted next from 178 on, cuts them off in a
    // straight line.
    for (let i = 0; i < 9; i++) ball(ctx, 20 + i * 72, 176, 46, i % 2 ? '#4a9a63' : '#3d8757', 34);
    ctx.fillStyle = fall(ctx, 178, height, '#7fd06a', '#3f9a4a');
    ctx.fillRect(0, 178, width, height);
    // Mown stripes in perspective: 40 wide and 80 apart at the horizon, 75 wide and 150 apart at
    // the front.
    for (let i = 0; i < 5; i++)
      shape(
        ctx,
        `M${i * 150 - 70},${height}L${i * 80 + 144},178h40L${i * 150 + 5},${height}Z`,
        clear('#2f7f3f', 0.16),
      );
    const [left, right, top, low] = [96, width - 96, 62, 212];
    ctx.save();
    ctx.beginPath();
    ctx.rect(left, top, right - left, low - top);
    ctx.clip();
    ctx.fillStyle = clear('#15294a', 0.28);
    ctx.fillRect(left, top, right - left, low - top);
    // All cords go into one path and are stroked once, so the half clear white does not add up
    // where they cross. Each cord drops 150, just the height from top to low, and the start 160
    // outside the posts fills the corners; the clip removes the surplus.
    let net = '';
    for (let x = left - 160; x < right + 160; x += 22) net += `M${x},${top}l150,150M${x},${top}l-150,150`;
    stroke(ctx, net, clear('#ffffff', 0.55), 1.6);
    // Posts and bar straddle the edge of the net's clip, so it has to end before they are drawn,
    // or their outer half would be missing.
    ctx.restore();
    const frame = `M${left},${low}V${top}H${right}V${low}`;
    stroke(ctx, frame, clear('#14233f', 0.35), 16);
    stroke(ctx, frame, '#ffffff', 11);
    stroke(ctx, frame, '#dfe7f4', 4);
    ball(ctx, width / 2, 332, 46, clear('#163d1d', 0.35), 12);
  },
});

recipe('show/ball', {
  width: 84,
  height: 84,
  draw(ctx) {
    at(ctx, 42, 42, 1, () => {
      ball(ctx, 0, 0, 40, '#1f2a40');
      ball(ctx, 0, 0, 37, fall(ctx, -37, 37, '#ffffff', '#c9d4ea'));
      // From here on only the white disc takes paint, which keeps the dark rim between 37 and 40
      // free of the pattern.
      ctx.beginPath();
      ctx.arc(0, 0, 37, 0, 2 * Math.PI);
      ctx.clip();
      // Turn 0 points one corner upwards, and angles grow clockwise, since sine serves x and
      // negative cosine y.
      const five = (x: number, y: number, r: number, turn: number) => {
        const corners = Array.from({ length: 5 }, (_, i) => {
          const a = turn + (i * 2 * Math.PI) / 5;
          return `${x + r * Math.sin(a)},${y - r * Math.cos(a)}`;
        });
        shape(ctx, `M${corners.join('L')}Z`, '#2b3552');
      };
      five(0, 0, 13, 0);
      for (let i = 0; i < 5; i++) {
        const a = (i * 2 * Math.PI) / 5;
        stroke(
          ctx,
          `M${13 * Math.sin(a)},${-13 * Math.cos(a)}L${28 * Math.sin(a)},${-28 * Math.cos(a)}`,
          '#2b3552',
          2.5,
        );
        // The outer patches are centred at 36, almost on the rim, so the clip leaves roughly their
        // inner half. The added half turn points a corner at the middle; it reaches in to 23 and
        // covers the end of the seam, which runs out to 28.
        five(36 * Math.sin(a), -36 * Math.cos(a), 13, a + Math.PI);
      }
      ball(ctx, -14, -18, 10, clear('#ffffff', 0.6), 6);
    });
  },
});

/** Where the treasure tree stands. */
recipe('show/garden', {
  width: 608,
  height: 440,
  draw(ctx, _, { width, height }) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 16);
    ctx.clip();
    ctx.fillStyle = fall(ctx, 0, 340, '#2a3f86', '#7a6fc0', '#f4b98a');
    ctx.fillRect(0, 0, width, height);
    glow(ctx, width / 2, 190, 320, '#fff0b0', 0.6);
    hill(ctx, width + 12, 330, 16, 3, height, '#4f8f78');
    hill(ctx, width + 12, 366, 10, 7, height, '#3c7a5e');
    ball(ctx, width / 2, 396, 150, clear('#14233f', 0.3), 18);
  },
});

function diamond(ctx: Ctx, x: number, y: number, size: number): void {
  // The stone is cut around the origin and 32 wide at size 1. The size scales its rim as well.
  at(ctx, x, y, size, () => {
    const cut = 'M-16,-6L-9,-16H9L16,-6L0,16Z';
    stroke(ctx, cut, '#4a0d2b', 5);
    shape(ctx, cut, fall(ctx, -16, 16, '#ffd3e6', '#ff6fa8', '#b8245f'));
    shape(ctx, 'M-16,-6H16L0,16Z', clear('#b8245f', 0.35));
    shape(ctx, 'M-9,-16H0L-6,-6H-16Z', clear('#ffffff', 0.6));
  });
}

/** The tree itself: gold leaves, and diamonds between them. */
recipe('show/tree', {
  width: 360,
  height: 372,
  draw(ctx) {
    const trunk =
      'M150,366Q168,300 158,232Q120,206 96,172L108,160Q136,190 166,200Q168,150 160,110H200Q190,160 196,204Q226,186 250,150L264,160Q240,210 204,234Q196,304 214,366Q182,378 150,366Z';
    stroke(ctx, trunk, '#3a1c0c', 8);
    shape(ctx, trunk, fall(ctx, 110, 366, '#c98344', '#6d3c18'));
    stroke(ctx, 'M176,350Q184,290 176,236', clear('#ffd9a8', 0.4), 5);
    const leaves = [
      [92, 150, 66],
      [268, 146, 66],
      [180, 70, 74],
      [120, 92, 62],
      [240, 90, 62],
      [180, 140, 70],
    ] as const;
    // Three passes over the same crowns: all rims, then all gold, then all shine. Done crown by
    // crown, the rims would cut dark lines through the neighbours instead of enclosing the whole
    // tree. The rim is moved down by 4, so it shows 1 above and 9 below.
    for (const [x, y, r] of leaves) ball(ctx, x, y + 4, r + 5, '#5a3206');
    for (const [x, y, r] of leaves) ball(ctx, x, y, r, fall(ctx, y - r, y + r, '#ffe98a', '#e9a52c'));
    for (const [x, y, r] of leaves)
      ball(ctx, x - r * 0.3, y - r * 0.36, r * 0.42, clear('#fff8d0', 0.5), r * 0.3);
    for (const [x, y, s] of [
      [74, 176, 1],
      [128, 118, 0.9],
      [180, 186, 1.1],
      [232, 112, 0.9],
      [288, 172, 1],
      [180, 52, 1],
      [140, 170, 0.7],
      [226, 168, 0.7],
      [94, 112, 0.7],
      [266, 104, 0.7],
    ] as const)
      diamond(ctx, x, y, s);
  },
});

/** Shares of a pool: one diamond, some, a heap. */
const heaps = {
  10: [[48, 50, 1.9]],
  20: [
    [30, 58, 1.4],
    [66, 58, 1.4],
    [48, 34, 1.5],
  ],
  50: [
    [22, 66, 1.1],
    [74, 66, 1.1],
    [48, 68, 1.2],
    [34, 44, 1.2],
    [62, 44, 1.2],
    [48, 24, 1.2],
  ],
} as const;
// The keys arrive as strings and complete the names, such as show/diamonds_20.
for (const [share, gems] of Object.entries(heaps))
  recipe(`show/diamonds_${share}`, {
    width: 96,
    height: 96,
    draw(ctx) {
      // Later stones cover earlier ones, so the lists go from the bottom row up.
      for (const [x, y, size] of gems) diamond(ctx, x, y, size);
    },
  });
