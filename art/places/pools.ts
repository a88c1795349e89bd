// Grounds of pools that empty, and what lies on them.
import { type Board, corners, nests, range, shelves, storeys, table, veins } from '~/events/pools/boards';
import { type Recipe, recipe } from '../provider';
import { ball, type Ctx, clear, fall, glow, hill, random, shape, stroke } from './draw';

/** Height of the strip below the places. */
const FOOT = 56;

/** A ground of a board: its places are told from the upper left. */
const ground = (
  { width, height, places }: Board,
  paint: (ctx: Ctx, spots: readonly (readonly [x: number, y: number])[]) => void,
): Recipe => ({
  width,
  height,
  // The clip to round corners stays in force for paint, the strip and the frame. A painter that
  // needs a clip of its own must wrap it in save and restore, or it would also cut the frame.
  draw(ctx) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 14);
    ctx.clip();
    // Boards count from the middle, with up as positive; the canvas counts from the upper left,
    // with down as positive. On a ground of 600 by 500 the place [-100, 50] becomes (200, 200).
    // The order stays the same, so painters may pick a spot by its number.
    paint(
      ctx,
      places.map(([right, up]) => [width / 2 + right, height / 2 - up] as const),
    );
    // The price stands on a calm strip, the whole in a frame as cards have it
    ctx.fillStyle = clear('#0d1530', 0.62);
    // Comes after paint and covers the lowest 56 of it, so nothing important should be painted
    // there.
    ctx.fillRect(0, height - FOOT, width, FOOT);
    ctx.strokeStyle = '#5a71ad';
    ctx.lineWidth = 4;
    ctx.beginPath();
    // The line is 4 wide and centred 1 inside the edge, so it would reach from -1 to 3; the clip
    // takes the outer part and 3 remain.
    ctx.roundRect(1, 1, width - 2, height - 2, 13);
    ctx.stroke();
  },
});

const fill = (ctx: Ctx, { width, height }: Board, ...colours: string[]): void => {
  ctx.fillStyle = fall(ctx, 0, height, ...colours);
  ctx.fillRect(0, 0, width, height);
};

recipe(
  'bg/flipCard/luckyBoxBg',
  ground(shelves, (ctx, spots) => {
    const { width } = shelves;
    fill(ctx, shelves, '#3b2450', '#5a2f55', '#331c3d');
    // A wall of arches, one behind each box
    for (const [x, y] of spots) {
      const arch = `M${x - 82},${y + 68}V${y - 20}Q${x - 82},${y - 84} ${x},${y - 84}Q${x + 82},${y - 84} ${x + 82},${y - 20}V${y + 68}Z`;
      shape(ctx, arch, clear('#120a1e', 0.5));
      glow(ctx, x, y + 10, 96, '#ffcf7a', 0.42);
      stroke(ctx, arch, clear('#e7a431', 0.35), 3);
    }
    // One place out of each row of three, as all that is needed is its height. The board must have
    // at least eight places, in rows, for this to hold. The plank starts at y + 62 and covers the
    // feet of the arches at y + 68.
    for (const row of [1, 4, 7]) {
      const y = spots[row]![1] + 62;
      shape(ctx, `M12,${y}H${width - 12}V${y + 14}H12Z`, fall(ctx, y, y + 14, '#d99a4a', '#7a431d'));
      shape(ctx, `M12,${y + 14}H${width - 12}V${y + 20}H12Z`, clear('#0d0716', 0.45));
    }
  }),
);

recipe(
  'bg/flipCard/bg_naga',
  ground(veins, (ctx, spots) => {
    const { width, height } = veins;
    const chance = random(11);
    fill(ctx, veins, '#2a2440', '#4a3b4c', '#33262f');
    // Boulders in the wall, and the light of a lamp
    for (let i = 0; i < 46; i++) {
      // Radii from 24 to 70, and a fourth number below decides between light and dark. Both tones
      // are faint, so overlapping boulders build up the wall.
      const [x, y, r] = [chance() * width, chance() * height, 24 + 46 * chance()];
      ball(ctx, x, y, r, clear(chance() > 0.5 ? '#7d6a78' : '#15101f', 0.16), r * 0.72);
    }
    glow(ctx, width / 2, 120, 330, '#ffb861', 0.36);
    for (const [x, y] of spots) {
      ball(ctx, x, y + 46, 74, clear('#0e0913', 0.45), 20);
      glow(ctx, x, y, 88, '#ffd98a', 0.22);
    }
    // Props of timber at both sides
    for (const x of [14, width - 34])
      shape(ctx, `M${x},0H${x + 20}V${height}H${x}Z`, fall(ctx, 0, height, '#8a5a33', '#4c2c18'));
    shape(ctx, `M0,0H${width}V18H0Z`, fall(ctx, 0, 18, '#a06c3e', '#5b3820'));
  }),
);

recipe(
  'bg/flipCard/sixStarBg',
  ground(corners, (ctx, spots) => {
    const { width, height } = corners;
    // The ninth place is taken as the middle of the star, for the glow and for the rings. Another
    // order of places in corners would shift them.
    const [x, y] = spots[8]!;
    fill(ctx, corners, '#141b44', '#2b3a80', '#171f4b');
    const chance = random(5);
    for (let i = 0; i < 70; i++)
      ball(ctx, chance() * width, chance() * height, 0.8 + 1.6 * chance(), clear('#dfe8ff', 0.5));
    glow(ctx, x, y, 300, '#7fa4ff', 0.5);
    // Rings share the middle (x, y) and are flattened to 0.8 of their width: 262 across gives
    // 209.6 up and down.
    const ring = (r: number, thick: number, colour: string) => {
      ctx.lineWidth = thick;
      ctx.strokeStyle = colour;
      ctx.beginPath();
      ctx.ellipse(x, y, r, r * 0.8, 0, 0, 2 * Math.PI);
      ctx.stroke();
    };
    ring(262, 8, clear('#0b1230', 0.5));
    ring(262, 3, clear('#f2c765', 0.8));
    ring(250, 1.5, clear('#bcd2ff', 0.5));
    // Two triangles make the star
    for (const triangle of [
      [7, 5, 6],
      [0, 3, 4],
    ]) {
      // The numbers are places of the board. Each spot joins to "x,y", so a triangle reads
      // Mx,yLx,yLx,yZ. The strokes go from wide and dark to thin and light, and the last one
      // glints along the middle.
      const path = `M${triangle.map(i => spots[i]!.join()).join('L')}Z`;
      stroke(ctx, path, clear('#0b1230', 0.5), 12);
      stroke(ctx, path, clear('#f2c765', 0.75), 4);
      stroke(ctx, path, clear('#fff6d0', 0.7), 1.5);
    }
    for (const [px, py] of spots) glow(ctx, px, py, 84, '#ffe39a', 0.45);
  }),
);

/** A lump of rock with gold in it; dug out, a dark hole with rubble. */
recipe('pool/ore', {
  width: 128,
  height: 112,
  draw(ctx) {
    shape(ctx, 'M8,98L4,66L26,30L56,10L92,18L118,50L124,92L104,108H24Z', '#1d1420');
    shape(
      ctx,
      'M12,95L9,67L29,34L57,15L90,22L114,52L119,90L101,103H27Z',
      fall(ctx, 12, 104, '#a08a92', '#5d4856'),
    );
    shape(ctx, 'M29,34L57,15L62,44L36,60Z', clear('#ffffff', 0.22));
    shape(ctx, 'M90,22L114,52L119,90L88,66Z', clear('#1d1420', 0.26));
    for (const [x, y, r] of [
      [48, 50, 13],
      [84, 46, 10],
      [64, 78, 15],
      [98, 78, 9],
      [30, 80, 9],
    ] as const) {
      // Five corners, all measured from r, so one shape serves every size: with r = 10 at (84, 46)
      // it begins at (74, 46) and peaks at (81, 36).
      const nugget = `M${x - r},${y}L${x - r * 0.3},${y - r}L${x + r * 0.8},${y - r * 0.5}L${x + r},${y + r * 0.5}L${x - r * 0.2},${y + r * 0.9}Z`;
      stroke(ctx, nugget, '#5a2e06', 4);
      shape(ctx, nugget, fall(ctx, y - r, y + r, '#fff3b0', '#ffc93c', '#c87a12'));
    }
  },
});
// The same size as the ore, so that one can take the place of the other without a jump.
recipe('pool/dug', {
  width: 128,
  height: 112,
  draw(ctx) {
    ball(ctx, 64, 68, 54, '#1a1119', 34);
    ball(ctx, 64, 72, 44, fall(ctx, 44, 104, '#060409', '#2c1f2a'), 26);
    const chance = random(3);
    for (let i = 0; i < 9; i++) {
      // Angles from 0.35 to 2.75 stay between 0 and half a turn, where the sine is positive. On a
      // canvas that means downwards, so the rubble lies along the front edge of the hole.
      const turn = 0.35 + i * 0.3;
      const [x, y, r] = [64 + 54 * Math.cos(turn), 74 + 30 * Math.sin(turn), 7 + 7 * chance()];
      ball(ctx, x, y + 2, r, '#1d1420', r * 0.75);
      ball(ctx, x, y, r * 0.86, fall(ctx, y - r, y + r, '#9a8790', '#54414e'), r * 0.62);
    }
  },
});

/** What shines over the star while it gives. */
recipe('pool/starlight', {
  width: corners.width,
  height: corners.height,
  // As large as the ground of corners and with the same reckoning from the middle, so when laid
  // over it the lights meet the places.
  draw(ctx, _, { width, height }) {
    glow(ctx, width / 2, height / 2, 280, '#fff3c0', 0.9);
    for (const [right, up] of corners.places)
      glow(ctx, width / 2 + right, height / 2 - up, 90, '#ffffff', 0.7);
  },
});

recipe(
  'bg/flipCard/table',
  ground(table, (ctx, spots) => {
    const { width, height } = table;
    fill(ctx, table, '#1d4a4f', '#256a63', '#163c44');
    glow(ctx, width / 2, height / 2 - 30, 330, '#9be8c8', 0.35);
    for (const [x, y] of spots) {
      ctx.fillStyle = clear('#0b2024', 0.4);
      ctx.beginPath();
      // A bed for one card, 112 by 148, set 1 lower than the spot.
      ctx.roundRect(x - 56, y - 73, 112, 148, 12);
      ctx.fill();
    }
  }),
);

recipe(
  'bg/flipCard/range',
  ground(range, (ctx, spots) => {
    const { width, height } = range;
    fill(ctx, range, '#8fd0f2', '#d4f0e2', '#7cba62');
    const chance = random(8);
    // Clouds in five columns 120 apart. The shift of at most 40 is smaller than that, so they keep
    // their order from left to right.
    for (let i = 0; i < 5; i++) {
      const [x, y] = [60 + 120 * i + 40 * chance(), 26 + 30 * chance()];
      for (const [dx, r] of [
        [-22, 14],
        [0, 20],
        [24, 15],
      ] as const)
        ball(ctx, x + dx, y, r, clear('#ffffff', 0.7), r * 0.62);
    }
    // From far to near: each hill begins lower and covers the foot of the one before.
    hill(ctx, width, 118, 26, 3, height, '#a9d7a0');
    hill(ctx, width, 158, 22, 6, height, '#86c578');
    hill(ctx, width, 240, 16, 9, height, '#6fb35c');
    for (let i = 0; i < 60; i++) {
      const [x, y] = [chance() * width, 250 + chance() * 220];
      stroke(ctx, `M${x},${y}l-3,-8M${x},${y}l3,-9`, clear('#4d8f41', 0.8), 2);
    }
    // 74 is half the height of pool/target, so a target centred on the spot has its legs in this
    // shadow.
    for (const [x, y] of spots) ball(ctx, x, y + 74, 46, clear('#2a5a2b', 0.35), 10);
  }),
);

/** Straw, with its rings, on three legs. */
recipe('pool/target', {
  width: 128,
  height: 148,
  draw(ctx) {
    for (const leg of ['M40,104L22,144', 'M88,104L106,144', 'M64,110V146']) {
      stroke(ctx, leg, '#3d2210', 10);
      stroke(ctx, leg, '#a06c3e', 6);
    }
    ball(ctx, 64, 66, 63, '#3d2210');
    // From the largest ring to the smallest; in any other order a larger one would hide those
    // inside it.
    for (const [r, light, dark] of [
      [60, '#fff6dc', '#e0c48a'],
      [51, '#ff8a70', '#b5362c'],
      [41, '#fffaf0', '#e8d5ae'],
    ] as const)
      ball(ctx, 64, 65, r, fall(ctx, 64 - r, 64 + r, light, dark));
  },
});

recipe('pool/arrow', {
  width: 24,
  height: 112,
  draw(ctx) {
    stroke(ctx, 'M12,20V100', '#3d2210', 7);
    stroke(ctx, 'M12,20V100', '#d99a5a', 4);
    shape(ctx, 'M12,0L23,26L12,20L1,26Z', '#1f2a40');
    shape(ctx, 'M12,3L20,22L12,17L4,22Z', fall(ctx, 2, 24, '#ffffff', '#8fa2c4'));
    // Two feathers, each drawn dark and then again smaller in red, which leaves a dark rim.
    for (const y of [82, 92]) {
      shape(ctx, `M12,${y}L1,${y + 10}V${y + 19}L12,${y + 9}L23,${y + 19}V${y + 10}Z`, '#7c2630');
      shape(ctx, `M12,${y + 2}L3,${y + 11}V${y + 15}L12,${y + 7}L21,${y + 15}V${y + 11}Z`, '#ef6a55');
    }
  },
});

recipe('pool/bow', {
  width: 140,
  height: 62,
  draw(ctx) {
    // The string ends at (8, 50) and (132, 50), as the limb does, and is drawn first so that the
    // limb covers its ends.
    stroke(ctx, 'M8,50L70,56L132,50', clear('#fffdf0', 0.85), 2);
    const limb = 'M8,50Q22,44 34,26Q50,10 70,12Q90,10 106,26Q118,44 132,50';
    stroke(ctx, limb, '#3d2210', 12);
    stroke(ctx, limb, '#b9773c', 7);
    stroke(ctx, limb, clear('#ffd9a8', 0.7), 2);
    stroke(ctx, 'M60,12H80', '#b8433a', 11);
  },
});

recipe(
  'bg/flipCard/nests',
  ground(nests, (ctx, spots) => {
    const { width } = nests;
    fill(ctx, nests, '#5a2230', '#8f3d36', '#4a1a2a');
    // Rays behind the middle one, curtains at the sides
    const [x, y] = spots[1]!;
    // Twenty rays 0.314 apart and 0.15 wide, so light and gap are about equal.
    for (let i = 0; i < 20; i++) {
      const [a, b] = [(i * Math.PI) / 10, (i * Math.PI) / 10 + 0.15];
      const far = (turn: number) => `${x + 640 * Math.cos(turn)},${y + 640 * Math.sin(turn)}`;
      shape(ctx, `M${x},${y}L${far(a)}L${far(b)}Z`, clear('#ffcf7a', 0.13));
    }
    glow(ctx, x, y, 300, '#ffdf9a', 0.5);
    for (const side of [0, 1])
      for (let i = 0; i < 3; i++) {
        // Folds start 26 apart and are 30 wide, so each overlaps the next by 4 and no background
        // shows between them. The right side does the same from its own edge inwards.
        const from = side ? width - 26 * i : 26 * i;
        const to = side ? from - 30 : from + 30;
        shape(
          ctx,
          `M${from},0H${to}Q${to + (side ? 16 : -16)},200 ${side ? to + 12 : to - 12},454H${from}Z`,
          fall(ctx, 0, 454, i % 2 ? '#c4483e' : '#a3332f', '#5e1b22'),
        );
      }
    for (const [px, py] of spots) {
      // Shadow, golden dish and red cushion, each higher and narrower than the last, so a rim of
      // the one below stays visible.
      ball(ctx, px, py + 134, 104, clear('#1e0a10', 0.5), 24);
      ball(ctx, px, py + 122, 98, fall(ctx, py + 96, py + 150, '#ffdf86', '#c97c1b'), 28);
      ball(ctx, px, py + 114, 90, fall(ctx, py + 90, py + 140, '#b9433a', '#6e2028'), 22);
      // Seeded with the place, so that nests at different x get different straw.
      const chance = random(px);
      for (let i = 0; i < 46; i++) {
        const [sx, sy] = [px - 74 + 148 * chance(), py + 92 + 26 * chance()];
        const lean = 16 * (chance() - 0.5);
        stroke(
          ctx,
          `M${sx - 18},${sy}Q${sx},${sy + 8 + lean} ${sx + 18},${sy + lean * 0.4}`,
          chance() > 0.5 ? '#f0c28a' : '#b9773c',
          3,
        );
      }
    }
  }),
);

/** The outline of an egg, and its lower part below a jagged edge. */
const EGG = 'M84,6C128,6 156,78 156,126C156,176 124,206 84,206C44,206 12,176 12,126C12,78 40,6 84,6Z';
/**
 * The lower part keeps the curve of EGG from 156 round to 12. Its edge stays above 128, so the
 * band that gild paints from 132 down is whole on both.
 */
const SHELL =
  'M12,122L34,104L50,128L70,98L88,126L108,96L124,124L142,102L156,124C156,176 124,206 84,206C44,206 12,176 12,122Z';
/**
 * Paths must lie in the box of the egg, 168 by 212, as gradient and ornaments have fixed places
 * there. The clip keeps the ornaments inside the outline, and restore lifts it for what the caller
 * draws next.
 */
const gild = (ctx: Ctx, path: string): void => {
  stroke(ctx, path, '#5a2e06', 8);
  shape(ctx, path, fall(ctx, 6, 206, '#fff3b0', '#ffc93c', '#c87a12'));
  ctx.save();
  ctx.clip(new Path2D(path));
  // A band of stars, a light edge and a shade
  for (let i = 0; i < 5; i++) ball(ctx, 24 + 30 * i, 150, 7, clear('#b8433a', 0.85));
  stroke(ctx, 'M0,132Q84,148 168,132', '#c4483e', 5);
  stroke(ctx, 'M0,166Q84,184 168,166', '#c4483e', 5);
  ball(ctx, 124, 196, 74, clear('#8a4a08', 0.25), 60);
  ball(ctx, 54, 74, 17, clear('#ffffff', 0.6), 34);
  ctx.restore();
};
// Matches by the last part of the path, in whatever folder: "egg1" and "a/egg1" fit, "bigegg1" and
// "egg12" don't.
recipe(/(?:^|\/)egg1$/, { width: 168, height: 212, draw: ctx => gild(ctx, EGG) });
recipe(/(?:^|\/)egg2$/, {
  width: 168,
  height: 212,
  draw(ctx) {
    // The dark inside of the shell, drawn first so that it shows just behind the jagged edge.
    shape(ctx, 'M14,122Q84,88 154,122Q84,150 14,122Z', '#5a2e06');
    gild(ctx, SHELL);
    for (const piece of ['M6,196L22,178L34,200Z', 'M134,204L150,184L164,202Z']) {
      stroke(ctx, piece, '#5a2e06', 5);
      shape(ctx, piece, '#ffc93c');
    }
  },
});

recipe(
  'bg/stepToHeight/bg',
  ground(storeys, (ctx, spots) => {
    const { width, height } = storeys;
    const chance = random(21);
    fill(ctx, storeys, '#2b3566', '#4a5a94', '#2e3a6c');
    // Courses of 26 with bricks every 68; odd courses move by 34, half a brick. The wall ends at
    // the strip, which would cover it anyway.
    for (let y = 0, line = 0; y < height - FOOT; y += 26, line++)
      for (let x = -30 + (line % 2) * 34; x < width; x += 68) {
        ctx.fillStyle = clear(chance() > 0.5 ? '#9fb1e0' : '#0d1530', 0.09 + 0.06 * chance());
        ctx.beginPath();
        ctx.roundRect(x + 2, y + 2, 64, 22, 5);
        ctx.fill();
      }
    // Windows into the night, with a lamp beside each
    for (const [x, y] of [
      [112, 459],
      [400, 354],
      [208, 249],
      [400, 144],
    ] as const) {
      const arch = `M${x - 22},${y + 20}V${y - 16}Q${x},${y - 46} ${x + 22},${y - 16}V${y + 20}Z`;
      shape(ctx, arch, '#141b44');
      ball(ctx, x + 6, y - 14, 5, '#fff3c8');
      stroke(ctx, arch, '#8fa2cf', 4);
      glow(ctx, x, y - 6, 70, '#ffcf7a', 0.5);
    }
    // A ledge below each storey
    for (const y of [...new Set(spots.map(spot => spot[1]))]) {
      shape(
        ctx,
        `M10,${y + 34}H${width - 10}V${y + 48}H10Z`,
        fall(ctx, y + 34, y + 48, '#b9c6ea', '#5d6ca2'),
      );
      shape(ctx, `M10,${y + 48}H${width - 10}V${y + 54}H10Z`, clear('#0a1028', 0.4));
    }
    // Ladders lead from one to the next
    for (const place of [5, 11, 17]) {
      const [x, from] = spots[place]!;
      const to = spots[place + 1]![1] + 34;
      // 36 towards the nearer wall, so the ladder stands beside the place and not in it.
      const side = x > width / 2 ? x + 36 : x - 36;
      for (const rail of [-9, 9]) {
        // From the top of the lower ledge to 8 above the upper one, so the rails stick out over
        // it.
        stroke(ctx, `M${side + rail},${from + 34}V${to - 8}`, '#3d2210', 7);
        stroke(ctx, `M${side + rail},${from + 34}V${to - 8}`, '#b9773c', 4);
      }
      for (let y = to + 4; y < from + 30; y += 13) stroke(ctx, `M${side - 9},${y}H${side + 9}`, '#d99a5a', 4);
    }
    ctx.fillStyle = fall(ctx, 0, 84, clear('#0d1530', 0.75), clear('#0d1530', 0.2));
    ctx.fillRect(0, 0, width, 84);
  }),
);

/** A slab to stand on: plain, or lit where something waits. */
recipe(/^pool\/(step|stepLit)$/, {
  width: 84,
  height: 24,
  // The first entry of the match is the whole path and is skipped; the second is the name in the
  // brackets.
  draw(ctx, [, name = 'step']) {
    const lit = name === 'stepLit';
    // Dark rim, side and top, one above the other: the top lies 3 higher than the side, and this
    // gives the slab its thickness.
    ball(ctx, 42, 14, 41, '#0d1530', 10);
    ball(ctx, 42, 13, 39, lit ? '#a8701e' : '#54639a', 9);
    ball(
      ctx,
      42,
      10,
      39,
      lit ? fall(ctx, 0, 20, '#ffe9a8', '#e7a431') : fall(ctx, 0, 20, '#cfdaf8', '#8796c8'),
      8.5,
    );
  },
});

recipe('pool/door', {
  width: 112,
  height: 124,
  draw(ctx) {
    // Grows to the sides and upwards while the foot stays at 122, so arch(2) leaves a rim of 2
    // around arch(0) but none below.
    const arch = (grow: number) =>
      `M${8 - grow},122V48Q${8 - grow},${4 - grow} 56,${4 - grow}Q${104 + grow},${4 - grow} ${104 + grow},48V122Z`;
    shape(ctx, arch(2), '#1a2148');
    shape(ctx, arch(0), fall(ctx, 4, 122, '#ffe9a8', '#c97c1b'));
    shape(ctx, 'M20,122V52Q20,18 56,18Q92,18 92,52V122Z', '#2a1458');
    glow(ctx, 56, 70, 60, '#c79bff', 0.95);
    for (let i = 0; i < 3; i++) {
      ctx.strokeStyle = clear('#f1dcff', 0.75 - 0.18 * i);
      ctx.lineWidth = 4;
      ctx.beginPath();
      // Each arc covers 4.4 of the 6.28 radians of a turn and starts one radian after the last, so
      // the gaps wind round and the three read as a whirl. Further out they get fainter: 0.75,
      // 0.57, 0.39.
      ctx.ellipse(56, 72, 12 + 10 * i, 17 + 12 * i, 0.4, i, i + 4.4);
      ctx.stroke();
    }
  },
});
