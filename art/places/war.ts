// The maps that legions fight for, and the cities on them.
import { recipe } from '../provider';
import { at, ball, type Ctx, clear, darker, fall, lighter, type Random, random, shape, stroke } from './draw';
import { landmarks } from './landmarks';
import { type PropName, props } from './props';

/** Wider and higher than any screen: it is dragged. */
export const LAND = { width: 1200, height: 1500 };

interface Country {
  ground: readonly [string, string];
  patches: string;
  water: string;
  /**
   * Each entry has the same chance, so listing one twice doubles it: two rocks among four make
   * about half the growth of legion_crossServer_map rock. An empty list would make grow throw.
   */
  growing: readonly (readonly [PropName, string])[];
  /** Where its rivers run. */
  rivers: readonly string[];
}

const countries: Record<string, Country> = {
  legion_map: {
    ground: ['#a9cf74', '#6fa556'],
    patches: '#c9dc8a',
    water: '#58b4d8',
    growing: [
      ['pine', '#2f8a5c'],
      ['leafy', '#5faa4e'],
      ['bush', '#4f9a4a'],
      ['rock', '#a9a8b8'],
    ],
    rivers: ['M-20,620C200,560 360,760 620,640S980,520 1220,640', 'M700,650C760,860 640,1120 720,1520'],
  },
  legion_crossServer_map: {
    ground: ['#e0b878', '#a8794e'],
    patches: '#f0d29a',
    water: '#4a8fc0',
    growing: [
      ['pine', '#5a7a4a'],
      ['bush', '#a8884a'],
      ['rock', '#b98a6a'],
      ['rock', '#8f7a7a'],
    ],
    rivers: ['M-20,480C260,420 420,560 640,480S980,420 1220,500', 'M380,520C300,780 420,1080 320,1520'],
  },
};

function grow(ctx: Ctx, { growing }: Country, rnd: Random): void {
  const places = Array.from({ length: 130 }, () => [rnd() * LAND.width, rnd() * LAND.height, rnd()] as const);
  // Sorted from top to bottom, so that what stands lower is painted over what stands behind it.
  for (const [x, y, chance] of places.sort((a, b) => a[1] - b[1])) {
    // With four entries a chance of 0.6 gives floor(2.4) = 2, the third one. The chance must stay
    // below 1, or the index runs past the end.
    const [prop, colour] = growing[Math.floor(chance * growing.length)]!;
    at(ctx, x, y, 0.45 + 0.25 * rnd(), () => props[prop](ctx, colour));
  }
}

for (const [i, [name, country]] of Object.entries(countries).entries())
  recipe(`module/legion/images/${name}`, {
    ...LAND,
    draw(ctx) {
      // The patches draw from this row of numbers first, then grow goes on with it. Sixty patches
      // use up 240 numbers, so another count of patches would also move the plants.
      const rnd = random(71 + i);
      const { width, height } = LAND;
      const { ground, patches, water, rivers } = country;
      ctx.fillStyle = fall(ctx, 0, height, ...ground);
      ctx.fillRect(0, 0, width, height);
      for (let n = 0; n < 60; n++)
        ball(ctx, rnd() * width, rnd() * height, 60 + 120 * rnd(), clear(patches, 0.16), 40 + 50 * rnd());
      for (const river of rivers) {
        // The widest stroke goes first: of its 62 units, 6 stay visible as a bank on either side
        // of the 50 of water.
        stroke(ctx, river, darker(ground[1], 0.25), 62);
        stroke(ctx, river, water, 50);
        stroke(ctx, river, lighter(water, 0.35), 14);
      }
      grow(ctx, country, rnd);
    },
  });

const village = (ctx: Ctx): void => {
  for (const [x, y, size] of [
    [-58, -26, 0.8],
    [46, -34, 0.75],
    [-6, 0, 1.05],
  ] as const)
    at(ctx, x, y, size, () => props.house(ctx, '#d8704a'));
};

/** A village, a town and the capital. */
for (const [i, [draw, size]] of (
  [
    [village, 0.9],
    [landmarks.castle, 0.66],
    [landmarks.skyTemple, 0.74],
  ] as const
).entries())
  recipe(`tavrin_Legion/legion_city${i + 1}`, {
    width: 200,
    height: 180,
    draw(ctx) {
      ball(ctx, 100, 160, 90, 'rgba(20,24,40,.3)', 16);
      // This is the draw from the list above: a method's own name is not in scope inside it, so it
      // doesn't call itself.
      at(ctx, 100, 162, size, () => draw(ctx));
    },
  });

/** Arrows that run to a city under attack. */
for (const [name, light, dark] of [
  ['red', '#ff9a86', '#d8322c'],
  ['purple', '#d8a8ff', '#8a3fc8'],
  ['green', '#a8f09a', '#2f9a48'],
  ['blue', '#a0d0ff', '#2f70d8'],
] as const)
  recipe(`tavrin_Legion/arrow_${name}`, {
    width: 36,
    height: 32,
    draw(ctx) {
      const arrow = 'M4,3L16,3L32,16L16,29L4,29L16,16Z';
      // Goes before the shape, which covers the inner half of the line and leaves a rim of 2.5
      // units.
      stroke(ctx, arrow, 'rgba(10,14,34,.75)', 5);
      shape(ctx, arrow, fall(ctx, 2, 30, light, dark));
    },
  });
