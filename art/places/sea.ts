// The golden road: ships by their quality, and the three waters that they cross.
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, fall, glow, lighter, random, shape, stroke } from './draw';

/** Sails of each quality, light and dark. */
const sails = [
  ['#a8e89a', '#3f8f45'],
  ['#a5d4ff', '#2f6cc0'],
  ['#e2b6ff', '#7d3bb0'],
  ['#ffeea0', '#c9922a'],
  ['#ffc98a', '#c9581f'],
] as const;

/**
 * These outlines share the 170 by 150 space of the ship picture. Each is used twice, for the dark
 * rim and for the filling, so a changed path keeps both in step.
 */
const HULL = 'M14,94L156,94Q152,130 124,138L50,138Q22,130 14,94Z';
const CASTLE = 'M116,94L120,72L158,70L154,94Z';
const MAINSAIL = 'M36,26Q66,16 96,26Q86,54 98,84Q66,94 32,84Q46,54 36,26Z';
const FORESAIL = 'M102,40Q120,32 138,40Q132,58 140,78Q120,86 100,78Q108,58 102,40Z';
const FLAG = 'M66,2L92,9L66,17Z';
const OUTLINE = '#2d1607';

/**
 * Quality runs from 1 to 5 and picks the sails at quality - 1; any other number finds no pair and
 * throws.
 */
function drawShip(ctx: Ctx, quality: number): void {
  const [light, dark] = sails[quality - 1]!;
  ball(ctx, 85, 138, 78, clear('#ffffff', 0.35), 9);
  // All rims go down before any filling. The fillings then hide the inner half of each 8 wide line
  // and leave about 4 outside.
  for (const path of [HULL, CASTLE, MAINSAIL, FORESAIL, FLAG]) stroke(ctx, path, OUTLINE, 8);
  // The masts come before the sails, which have to hang in front of them.
  stroke(ctx, 'M66,4L66,94M118,30L118,90', OUTLINE, 9);
  stroke(ctx, 'M66,4L66,94M118,30L118,90', '#a56a35', 4);
  shape(ctx, FLAG, '#e8463a');
  shape(ctx, CASTLE, fall(ctx, 70, 94, '#c98a4a', '#8a5226'));
  shape(ctx, HULL, fall(ctx, 94, 138, '#c07f42', '#6d3c18'));
  stroke(ctx, 'M20,108Q84,116 150,108M28,122Q84,129 142,122', clear(OUTLINE, 0.4), 2.5);
  shape(ctx, 'M12,90L158,90L157,98L13,98Z', fall(ctx, 90, 98, '#ffdf86', '#c97c1b'));
  for (const sail of [MAINSAIL, FORESAIL])
    shape(ctx, sail, fall(ctx, 20, 92, lighter(light, 0.3), light, dark));
  // A coin on the sail: they carry gold
  ball(ctx, 66, 55, 15, OUTLINE);
  ball(ctx, 66, 55, 12, fall(ctx, 43, 67, '#fff3b0', '#ffc93c', '#c87a12'));
  shape(ctx, 'M61,50L71,50L71,60L61,60Z', clear('#5a2e06', 0.55));
  // The row of dots stays centred on 85: quality 2 puts them at 75 and 95, quality 3 at 65, 85 and
  // 105.
  for (let i = 0; i < quality; i++) ball(ctx, 85 + (i - (quality - 1) / 2) * 20, 115, 5, '#ffd75a');
}

for (const quality of [1, 2, 3, 4, 5])
  recipe(`goldLoad/ship_${quality}`, { width: 170, height: 150, draw: ctx => drawShip(ctx, quality) });

const SEA = { width: 720, height: 1400 };
/** Morning, noon and evening. */
const waters = [
  ['#58c4cf', '#2b86b0', '#1c4f86'],
  ['#4aa9dd', '#2468b0', '#183d7a'],
  ['#e79a7a', '#8a5a9c', '#2f3a78'],
] as const;

/**
 * Drawn around its own origin, so the caller decides place and size. It takes three numbers from
 * the shared rnd, one per palm, which makes the palms 34 to 52 high.
 */
function island(ctx: Ctx, rnd: () => number): void {
  ball(ctx, 0, 8, 82, clear('#ffffff', 0.3), 36);
  ball(ctx, 0, 0, 72, fall(ctx, -30, 30, '#ffe9b0', '#d9ac62'), 30);
  ball(ctx, -6, -8, 50, fall(ctx, -34, 16, '#8fd46a', '#3f8f45'), 20);
  for (const x of [-26, 4, 24]) {
    const height = 34 + 18 * rnd();
    stroke(ctx, `M${x},-8Q${x + 8},${-height / 2} ${x + 4},${-height}`, '#8a5a2c', 6);
    for (const [dx, dy] of [
      [-22, 8],
      [22, 8],
      [-14, -8],
      [16, -8],
    ] as const)
      stroke(
        ctx,
        `M${x + 4},${-height}Q${x + 4 + dx / 2},${-height - 10} ${x + 4 + dx},${-height + dy}`,
        '#2f8f4c',
        6,
      );
  }
}

for (const [i, [high, middle, low]] of waters.entries())
  recipe(`goldLoad/area_${i + 1}`, {
    ...SEA,
    draw(ctx) {
      // Each water starts from its own seed, 31 to 33. The waves use 600 numbers before the first
      // palm asks for one, so changing their count also changes the palms.
      const rnd = random(31 + i);
      const { width, height } = SEA;
      ctx.fillStyle = fall(ctx, 0, height, high, middle, low);
      ctx.fillRect(0, 0, width, height);
      // The light moves across with the water's index: x is 144, 360 and 576.
      glow(ctx, width * (0.2 + 0.3 * i), 120, 460, '#fff3c0', 0.4);
      for (let wave = 0; wave < 150; wave++) {
        const [x, y] = [rnd() * width, rnd() * height];
        const long = 14 + 26 * rnd();
        stroke(
          ctx,
          `M${x},${y}q${long / 2},-9 ${long},0q${long / 2},9 ${long},0`,
          clear('#ffffff', 0.1 + 0.16 * rnd()),
          3,
        );
      }
      // The trade route
      ctx.setLineDash([18, 20]);
      stroke(ctx, 'M-20,1130Q200,960 360,760T760,300', clear('#ffe08a', 0.5), 7);
      // The dashes must be switched off here, or the strokes of the palms below would be broken up
      // too.
      ctx.setLineDash([]);
      // The remainder swaps the sides of the first two islands: they stand at 640 and 60 in the
      // first and third water, at 40 and 640 in the second.
      for (const [x, y, size] of [
        [40 + 600 * ((i + 1) % 2), 470, 1],
        [640 - 580 * ((i + 1) % 2), 900, 1.25],
        [330, 1180, 0.9],
      ] as const)
        at(ctx, x, y, size, () => island(ctx, rnd));
    },
  });
