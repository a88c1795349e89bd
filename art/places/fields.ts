/*
 * Paints battle grounds on a canvas from a table of colours and props that is keyed by number.
 * paintField builds the picture from back to front: sky, mountains, landmark, whatever closes the
 * clearing, then the ground with its stones, pennants and props, and a shade at the bottom. That
 * order is the depth, because later layers cover earlier ones. Much of the geometry is written for
 * a width of 720 and measured down from HORIZON. The seed varies the landscape and the scattered
 * things, while stands, cave and walls use fixed seeds and differ between fields only in colour.
 */
import {
  at,
  ball,
  type Ctx,
  clear,
  darker,
  fall,
  glow,
  hill,
  lighter,
  mountains,
  random,
  shape,
  stroke,
} from './draw';
import { type LandmarkName, landmarks } from './landmarks';
import { type PropName, props } from './props';
import type { Region } from './regions';
import { ROAD, sky } from './road';

/** A battle ground: a wide clearing seen from its edge. */
export interface Field {
  sky: readonly string[];
  light: Region['light'];
  clouds: string;
  air?: Region['air'];
  mountains: string;
  snow?: string;
  /** What closes the clearing at the back. */
  back: 'hills' | 'stands' | 'cave' | 'walls';
  /**
   * Colour of whatever closes the back; with 'hills' it colours the hill itself.
   */
  wall: string;
  landmark?: LandmarkName;
  /**
   * Passed to the ground's hill in this order. The clearing is tinted from a lighter first colour,
   * its shadows from a darker second one.
   */
  ground: readonly [string, string];
  /** Rings of the clearing. */
  ring: string;
  banner: string;
  /**
   * Props with their colours, one pair being drawn by lot for each spot. A prop listed twice, like
   * the arena's column, simply comes in two colours. The list must not be empty.
   */
  things: readonly (readonly [PropName, string])[];
}

const HORIZON = 470;

/**
 * The recipe in index.ts falls back to entry 3 for a number that is not here, so that key has to
 * stay.
 */
export const fields: Readonly<Record<string, Field>> = {
  /** Stages and most fights: a meadow before the castle. */
  2: {
    sky: ['#57aee6', '#a6dcf0', '#fff0c8'],
    light: { x: 560, y: 240, colour: '#fff3c0' },
    clouds: '#ffffff',
    mountains: '#8fb2d4',
    snow: '#ffffff',
    back: 'hills',
    wall: '#7fb77a',
    landmark: 'castle',
    ground: ['#a2cc68', '#64a150'],
    ring: '#e9d8a0',
    banner: '#3f74c8',
    things: [
      ['pine', '#2f8a5c'],
      ['leafy', '#5faa4e'],
      ['rock', '#a9a8b8'],
      ['flowers', '#ffffff'],
    ],
  },
  /** Players against players: an arena with its stands. */
  3: {
    sky: ['#e88a5a', '#fbc98a', '#fff0cc'],
    light: { x: 360, y: 300, colour: '#fff6d0' },
    clouds: '#ffe9d0',
    mountains: '#d9a284',
    back: 'stands',
    wall: '#d8b088',
    ground: ['#f2d39a', '#d49f62'],
    ring: '#fff0c8',
    banner: '#c0433c',
    things: [
      ['column', '#e6d2b0'],
      ['column', '#d8c09c'],
    ],
  },
  /** Bosses and damage: a cave lit from below. */
  7: {
    sky: ['#1e1636', '#4a2448', '#a8403c'],
    light: { x: 360, y: 380, colour: '#ff9a4a' },
    clouds: '#5a3454',
    air: 'embers',
    mountains: '#4a2f50',
    back: 'cave',
    wall: '#3a2744',
    ground: ['#7a5058', '#3f2b42'],
    ring: '#ff9a4a',
    banner: '#8f2a3c',
    things: [
      ['spire', '#5a3c52'],
      ['crystal', '#ff7a4a'],
      ['ember', '#ff8a3a'],
      ['rock', '#6f4a58'],
    ],
  },
  /** Legions and servers: the yard of a fortress at dusk. */
  11: {
    sky: ['#27306e', '#7a5aa6', '#f7b48a'],
    light: { x: 190, y: 330, colour: '#ffe0b0' },
    clouds: '#c9a4d0',
    air: 'stars',
    mountains: '#7f6fb0',
    back: 'walls',
    wall: '#8f88b4',
    landmark: 'skyline',
    ground: ['#a49cc0', '#5e5a8c'],
    ring: '#ffe0a8',
    banner: '#7a48b8',
    things: [
      ['lantern', '#ff9a4a'],
      ['bush', '#5a6a9a'],
      ['rock', '#8a86ac'],
    ],
  },
};

function pennant(ctx: Ctx, x: number, y: number, scale: number, colour: string): void {
  at(ctx, x, y, scale, () => {
    ball(ctx, 4, 0, 14, 'rgba(20,24,60,0.25)', 4);
    stroke(ctx, 'M0,0V-130', '#5f4434', 6);
    ball(ctx, 0, -134, 6, '#f3c450');
    stroke(ctx, 'M-26,-118H26', '#8a6440', 5);
    shape(
      ctx,
      'M-23,-116H23V-48L0,-62L-23,-48Z',
      fall(ctx, -116, -48, lighter(colour, 0.2), darker(colour, 0.12)),
    );
    // Shade on the right part of the cloth. Its corner at 6, -58 lies on the slanting hem, which
    // runs from -62 in the middle to -48 at the side.
    shape(ctx, 'M6,-116H23V-48L6,-58Z', 'rgba(20,14,50,0.18)');
    shape(ctx, 'M0,-104L9,-88L0,-72L-9,-88Z', '#ffe09a');
  });
}

function stands(ctx: Ctx, wall: string, banner: string): void {
  const rnd = random(4);
  const people = ['#e8604a', '#4f86d0', '#f2b13c', '#6fae5a', '#b06ac0', '#f6ead0'];
  // Rows go from the back, at y 320, to the front, at 434, so each tier hides the lower part of
  // the one behind it.
  for (let row = 0; row < 4; row++) {
    const y = HORIZON - 150 + row * 38;
    shape(
      ctx,
      `M0,${y + 24}Q360,${y - 40} 720,${y + 24}V${y + 90}H0Z`,
      fall(ctx, y - 20, y + 80, lighter(wall, 0.26 - row * 0.05), darker(wall, 0.08 + row * 0.03)),
    );
    for (let x = 12; x < 720; x += 23) {
      // Follows the tier's upper edge. A quadratic curve rises half the way to its control point,
      // here 32 of 64, so the middle is y - 8 and the ends are y + 24.
      const bend = y + 24 - 64 * (1 - ((x - 360) / 360) ** 2) * 0.5;
      const colour = people[Math.floor(rnd() * people.length)]!;
      const hop = rnd() * 5;
      ball(ctx, x, bend - 2 - hop, 9, darker(colour, 0.1), 10);
      ball(ctx, x, bend - 16 - hop, 6.5, rnd() > 0.2 ? '#f3cda4' : '#c58e62');
      ball(ctx, x, bend - 19 - hop, 6.5, darker(colour, 0.45), 4);
    }
  }
  shape(
    ctx,
    `M0,${HORIZON + 4}Q360,${HORIZON - 46} 720,${HORIZON + 4}V${HORIZON + 60}H0Z`,
    fall(ctx, HORIZON - 30, HORIZON + 50, lighter(wall, 0.24), darker(wall, 0.18)),
  );
  stroke(ctx, `M0,${HORIZON + 4}Q360,${HORIZON - 46} 720,${HORIZON + 4}`, lighter(wall, 0.6), 6);
  for (let i = 0; i < 7; i++) {
    const x = 60 + i * 100;
    // The same curve as the parapet's edge, set 2 lower: at x 360 it gives 451 where the edge is
    // at 449, so the cloths hang from the rim.
    const y = HORIZON + 6 - 25 * (1 - ((x - 360) / 360) ** 2);
    shape(ctx, `M${x - 20},${y}h40v30l-20,-10l-20,10Z`, i % 2 ? banner : '#f0b83e');
  }
}

function cave(ctx: Ctx, wall: string): void {
  const rnd = random(8);
  // The paler, farther layer comes first and the near one, at depth 0, over it.
  for (const depth of [0.22, 0]) {
    const colour = lighter(wall, depth);
    let roof = 'M0,0';
    for (let x = 0; x < 720; x += 72) {
      // The roof is highest in the middle and 250 lower at the sides. The far one starts at 210
      // and the near one at 120, so the far roof shows beneath the near.
      const arch = (u: number) => (depth ? 210 : 120) + ((u - 360) / 360) ** 2 * 250;
      const drop = 40 + rnd() * 70;
      const tip = x + 40 + rnd() * 12;
      // One hanging stone per step of 72: down to the tip, then back to the arch at x + 72, where
      // the next step begins. Ten steps end exactly at 720.
      roof += `L${x},${arch(x)}Q${tip - 10},${arch(tip) + 8} ${tip},${arch(tip) + drop}Q${tip + 8},${arch(tip) + 8} ${x + 72},${arch(x + 72)}`;
    }
    shape(ctx, `${roof}L720,0Z`, fall(ctx, 0, 420, darker(colour, 0.35), colour));
    for (const side of [0, 1])
      at(ctx, side * 720, 0, side ? -1 : 1, () =>
        shape(
          ctx,
          `M0,${HORIZON + 50}V200Q${90 - depth * 60},330 ${58 + depth * 260},${HORIZON - 60}L${96 + depth * 300},${HORIZON + 50}Z`,
          fall(ctx, 200, HORIZON + 40, darker(colour, 0.2), colour),
        ),
      );
  }
  for (const [x, w] of [
    [140, 90],
    [520, 120],
  ] as const) {
    glow(ctx, x + w / 2, HORIZON + 20, 130, '#ff7a3a', 0.6);
    shape(ctx, `M${x},${HORIZON + 24}q${w / 2},-18 ${w},0q${-w / 2},16 ${-w},0Z`, '#ffd86a');
  }
}

function walls(ctx: Ctx, wall: string): void {
  let top = `M0,${HORIZON + 40}V${HORIZON - 90}`;
  // A merlon 26 wide and a gap of 22 make 48, so fifteen steps close the wall exactly at 720.
  for (let x = 0; x < 720; x += 48) top += `h26v18h22v-18`;
  shape(
    ctx,
    `${top}V${HORIZON + 40}Z`,
    fall(ctx, HORIZON - 90, HORIZON + 30, lighter(wall, 0.22), darker(wall, 0.2)),
  );
  const rnd = random(2);
  for (let i = 0; i < 46; i++)
    shape(
      ctx,
      `M${rnd() * 700},${HORIZON - 60 + Math.floor(rnd() * 6) * 14}h20v8h-20Z`,
      clear(darker(wall, 0.5), 0.14),
    );
}

export function paintField(ctx: Ctx, field: Field, seed: number): void {
  const { width, height } = ROAD;
  const { ground, wall, ring, banner, things } = field;
  // Stones, specks and props take their numbers from this one sequence. A call added or moved
  // changes everything drawn from it afterwards.
  const rnd = random(seed + 40);
  sky(ctx, field, width, HORIZON, seed);
  mountains(ctx, width, HORIZON - 10, 200, seed + 3, lighter(field.mountains, 0.25), field.snow);
  mountains(ctx, width, HORIZON + 10, 130, seed + 9, field.mountains, field.snow);
  if (field.back === 'hills')
    hill(ctx, width, HORIZON - 26, 20, seed, HORIZON + 60, lighter(wall, 0.1), wall);
  // Painted before the walls on purpose: there its foot is at 430, hidden behind a wall whose top
  // is at 380.
  if (field.landmark)
    at(ctx, 372, HORIZON - (field.back === 'walls' ? 40 : 12), 0.8, () => landmarks[field.landmark!](ctx));
  if (field.back === 'stands') stands(ctx, wall, banner);
  if (field.back === 'cave') cave(ctx, wall);
  if (field.back === 'walls') walls(ctx, wall);

  hill(ctx, width, HORIZON + 22, field.back === 'hills' ? 9 : 3, seed + 2, height, ground[0], ground[1]);
  // The clearing: trodden ground within rings of stones.
  const y = 742;
  ball(ctx, 360, y, 350, clear(darker(ground[1], 0.3), 0.18), 206);
  ball(ctx, 360, y - 6, 338, clear(lighter(ground[0], 0.3), 0.5), 196);
  ctx.strokeStyle = clear(ring, 0.42);
  for (const [r, line] of [
    [322, 5],
    [110, 4],
  ] as const) {
    ctx.lineWidth = line;
    ctx.beginPath();
    // The factor 0.58 flattens the circle as ground seen at a slant; the outer ring is 322 wide
    // and about 187 high from its middle.
    ctx.ellipse(360, y - 6, r, r * 0.58, 0, 0, Math.PI * 2);
    ctx.stroke();
  }
  for (let i = 0; i < 40; i++) {
    const a = (i / 40) * Math.PI * 2;
    const x = 360 + Math.cos(a) * 344;
    const at = y - 6 + Math.sin(a) * 200;
    // The sine is 1 at the front and -1 at the back, so stones measure 12 near the viewer and 6
    // far off, plus up to 3 by chance.
    const size = 9 + Math.sin(a) * 3 + rnd() * 3;
    ball(ctx, x, at + 3, size, clear(darker(ground[1], 0.5), 0.35), size * 0.6);
    ball(ctx, x, at, size, lighter(field.back === 'cave' ? '#7a5a6a' : '#b0a8b4', rnd() * 0.3), size * 0.62);
  }
  for (let i = 0; i < 60; i++) {
    const x = rnd() * width;
    const at = HORIZON + 70 + rnd() * (height - HORIZON - 70);
    const size = 3 + rnd() * 6;
    ball(ctx, x, at, size, clear(darker(ground[1], 0.3), 0.2), size * 0.45);
  }
  for (const [x, at, s] of [
    [70, HORIZON + 62, 0.74],
    [650, HORIZON + 62, 0.74],
    [36, HORIZON + 190, 0.95],
    [684, HORIZON + 190, 0.95],
  ] as const)
    pennant(ctx, x, at, s, banner);
  const list: [number, number, number][] = [];
  for (let i = 0; i < 12; i++) list.push([rnd() * width, HORIZON + 26 + rnd() * 22, 0.4 + rnd() * 0.2]);
  // Large props near the viewer, even ones at the left edge and odd ones at the right, which
  // leaves the middle free. They run from y 1000 at scale 1 to 1330 at 1.3.
  for (let i = 0; i < 6; i++)
    list.push([i % 2 ? 690 - rnd() * 40 : 30 + rnd() * 40, 1000 + i * 66, 1 + i * 0.06]);
  // Sorted by y so that nearer props cover farther ones. The name at_ leaves the imported at free
  // to be called inside the loop.
  for (const [x, at_, scale] of list.sort((a, b) => a[1] - b[1])) {
    // The small props lie between 496 and 518, where the stands are, so an arena keeps only the
    // six large ones. Skipping comes before the draw and uses up no random number.
    if (at_ < HORIZON + 60 && field.back === 'stands') continue;
    const [name, colour] = things[Math.floor(rnd() * things.length)]!;
    at(ctx, x, at_, scale, () => props[name](ctx, colour));
  }
  if (field.back === 'cave') glow(ctx, 360, y, 420, '#ff9a5a', 0.2);
  // Laid over everything else, so the large props darken along with the ground towards the lower
  // edge.
  ctx.fillStyle = fall(ctx, height - 420, height, 'rgba(20,22,60,0)', 'rgba(20,22,60,0.36)');
  ctx.fillRect(0, height - 420, width, 420);
}
