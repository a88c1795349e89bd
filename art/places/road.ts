/*
 * Paints a whole landscape on a canvas from one Region and a seed, strictly from back to front,
 * since later layers cover earlier ones. paintRoad runs the sequence, while sky can also be used
 * alone at another size. The road, the grass and the props share one set of curves that turn a
 * depth t into a place on the picture, which keeps plants off the road. One random stream passes
 * from paintRoad through tufts, stand and air, so an extra draw in an early step shifts everything
 * after it.
 */
import {
  at,
  ball,
  type Ctx,
  clear,
  cloud,
  darker,
  fall,
  glow,
  hill,
  lighter,
  mountains,
  type Random,
  random,
  shape,
  stroke,
} from './draw';
import { landmarks } from './landmarks';
import { props } from './props';
import type { Region } from './regions';

/** Taller than any phone; the screen shows the middle. */
export const ROAD = { width: 720, height: 1400 };
/** High up, since foes come down the road from there. */
const HORIZON = 400;

/** Middle and half width of the road at a height, 0 far to 1 near. */
const middle = (t: number) => 372 + (Math.sin(t * 5.2 + 0.3) * (26 + 96 * t) * t) / (t + 0.14) - 24 * t;
/**
 * From 15 at the far end to 131 at the near end, so the road is at most 262 wide before its rim.
 */
const half = (t: number) => 15 + 116 * t ** 1.15;
/**
 * Runs from 426 at t = 0 to 1456 at t = 1, which is 56 below the canvas, so the road leaves the
 * picture without a visible end. The power squeezes the far part: t = 0.5 gives about 859, not
 * 941.
 */
const heightOf = (t: number) => HORIZON + 26 + (ROAD.height + 30 - HORIZON) * t ** 1.25;
/**
 * The inverse of heightOf, as 0.8 is 1 / 1.25; change both together. 859 gives 0.5 again. Math.max
 * matters because a negative number to a fractional power is NaN.
 */
const depthOf = (y: number) => Math.max(0, (y - HORIZON - 26) / (ROAD.height + 30 - HORIZON)) ** 0.8;

export function sky(
  ctx: Ctx,
  { sky: colours, light, clouds, air }: Pick<Region, 'sky' | 'light' | 'clouds' | 'air'>,
  width: number,
  horizon: number,
  seed: number,
): void {
  const rnd = random(seed);
  ctx.fillStyle = fall(ctx, 0, horizon, ...colours);
  // Reaches 60 below the horizon so that no bare canvas shows where the layers in front begin.
  ctx.fillRect(0, 0, width, horizon + 60);
  const x = (light.x / ROAD.width) * width;
  const y = (light.y / HORIZON) * horizon;
  // These draws come from the same stream as the clouds, so the clouds lie elsewhere when there
  // are stars.
  if (air === 'stars' || air === 'embers')
    for (let i = 0; i < 70; i++)
      ball(
        ctx,
        rnd() * width,
        rnd() * horizon * 0.8,
        0.7 + rnd() * 1.5,
        `rgba(255,246,220,${0.35 + rnd() * 0.6})`,
      );
  glow(ctx, x, y, horizon * 0.62, light.colour, 0.75);
  if (light.moon) {
    ball(ctx, x, y, 38, light.colour);
    ball(ctx, x - 12, y - 8, 7, 'rgba(200,180,190,0.35)');
    ball(ctx, x + 11, y + 9, 10, 'rgba(200,180,190,0.3)');
    ball(ctx, x + 8, y - 16, 5, 'rgba(200,180,190,0.3)');
  } else ball(ctx, x, y, 33, clear('#ffffff', 0.85));
  for (let i = 0; i < 7; i++)
    cloud(ctx, rnd() * width, horizon * (0.18 + rnd() * 0.56), 0.5 + rnd() * 0.7, clouds, 0.5 + rnd() * 0.4);
}

function road(ctx: Ctx, colour: string, ground: string): void {
  const side = (grow: number) => {
    let left = '';
    let right = '';
    for (let i = 0; i <= 60; i++) {
      const t = i / 60;
      const y = heightOf(t).toFixed(1);
      const wobble = Math.sin(t * 46) * 4 * t;
      left += `${i ? 'L' : 'M'}${(middle(t) - half(t) - grow * (0.2 + t) + wobble).toFixed(1)},${y}`;
      // The left edge is appended from far to near and the right edge is put in front of what is
      // there, so it runs from near to far. Joined, they make one closed outline that does not
      // cross itself.
      right = `L${(middle(t) + half(t) + grow * (0.2 + t) + wobble).toFixed(1)},${y}${right}`;
    }
    return `${left}${right}Z`;
  };
  // Widest first: each narrower shape covers the middle of the last and leaves only a rim. grow is
  // scaled by 0.2 + t, so 7 becomes 1.4 far off and 8.4 close by.
  shape(ctx, side(13), clear(darker(ground, 0.4), 0.35));
  shape(ctx, side(7), darker(colour, 0.24));
  shape(ctx, side(0), fall(ctx, HORIZON, ROAD.height, lighter(colour, 0.25), darker(colour, 0.06)));
  // Wheel tracks and stones.
  for (const lane of [-0.42, 0.4]) {
    let path = '';
    for (let i = 4; i <= 60; i++)
      path += `${path ? 'L' : 'M'}${(middle(i / 60) + half(i / 60) * lane).toFixed(1)},${heightOf(i / 60).toFixed(1)}`;
    stroke(ctx, path, clear(darker(colour, 0.45), 0.14), 11);
  }
  // A fixed seed, so the stones lie in the same places whatever the seed of the picture.
  const rnd = random(9);
  for (let i = 0; i < 90; i++) {
    const t = 0.06 + rnd() * 0.94;
    const size = 2 + t * 9 * (0.5 + rnd());
    const x = middle(t) + half(t) * (rnd() * 1.8 - 0.9);
    ball(ctx, x, heightOf(t), size, clear(darker(colour, 0.4), 0.16), size * 0.5);
    ball(ctx, x - 1, heightOf(t) - size * 0.2, size * 0.8, clear(lighter(colour, 0.6), 0.4), size * 0.35);
  }
}

/** Tufts of grass, thicker towards the viewer. */
function tufts(ctx: Ctx, colour: string, rnd: Random): void {
  for (let i = 0; i < 170; i++) {
    // A power below 1 pushes the values up, towards the viewer: a draw of 0.5 gives about 0.57, so
    // y is about 996 instead of 925.
    const y = HORIZON + 50 + rnd() ** 0.8 * (ROAD.height - HORIZON - 50);
    const t = depthOf(y);
    const x = rnd() * ROAD.width;
    if (Math.abs(x - middle(t)) < half(t) + 14) continue;
    const s = 4 + t * 11;
    stroke(
      ctx,
      `M${x - s * 0.6},${y - s * 0.7}L${x - s * 0.15},${y}L${x},${y - s}L${x + s * 0.2},${y}L${x + s * 0.7},${y - s * 0.6}`,
      clear(i % 3 ? darker(colour, 0.3) : lighter(colour, 0.45), 0.4),
      1.4 + t * 1.6,
    );
  }
}

function air(ctx: Ctx, kind: Region['air'], rnd: Random): void {
  const { width, height } = ROAD;
  switch (kind) {
    case 'snow':
      for (let i = 0; i < 130; i++)
        ball(ctx, rnd() * width, rnd() * height, 1.4 + rnd() * 3, `rgba(255,255,255,${0.4 + rnd() * 0.5})`);
      break;
    case 'embers':
    case 'fireflies': {
      const colour = kind === 'embers' ? '#ffa04a' : '#f2ffa0';
      for (let i = 0; i < 44; i++) {
        const x = rnd() * width;
        const y = HORIZON * 0.6 + rnd() * (height - HORIZON * 0.6);
        const r = 1.6 + rnd() * 2.4;
        glow(ctx, x, y, r * 5, colour, 0.6);
        ball(ctx, x, y, r * 0.8, '#fffbe0');
      }
      break;
    }
    case 'dust':
      for (let i = 0; i < 9; i++)
        ball(
          ctx,
          rnd() * width,
          HORIZON + 40 + rnd() * 500,
          90 + rnd() * 130,
          'rgba(255,240,200,0.1)',
          10 + rnd() * 14,
        );
      break;
    case 'birds':
      for (let i = 0; i < 6; i++) {
        const x = 120 + rnd() * 300;
        const y = 170 + rnd() * 90;
        const s = 6 + rnd() * 6;
        stroke(
          ctx,
          `M${x - s},${y - s * 0.4}Q${x - s * 0.4},${y - s * 0.7} ${x},${y}Q${x + s * 0.4},${y - s * 0.7} ${x + s},${y - s * 0.4}`,
          'rgba(60,70,110,0.6)',
          2.4,
        );
      }
      break;
  }
}

/** Trees and stones of one side strip, the far ones first. */
function stand(ctx: Ctx, { tall, low }: Region, rnd: Random): void {
  // The three loops below add things at mixed heights, so drawing waits until the list is sorted.
  // The random choices are made on adding, not on drawing.
  const things: { y: number; draw: () => void }[] = [];
  const put = (list: Region['tall'], x: number, y: number, scale: number) => {
    const [name, colour] = list[Math.floor(rnd() * list.length)]!;
    const tint = rnd() * 0.14;
    const shade = rnd() > 0.5 ? lighter(colour, tint) : darker(colour, tint);
    // The draw comes before the name test, so a house uses up as many random numbers as any other
    // prop.
    const flip = rnd() > 0.5 && name !== 'house' ? -1 : 1;
    things.push({ y, draw: () => at(ctx, x, y, scale * flip, () => props[name](ctx, shade)) });
  };
  // A wood along the horizon, thinner before the landmark.
  for (let i = 0; i < 26; i++) {
    const x = rnd() * ROAD.width;
    const away = Math.abs(x - 360);
    if (away < 170) continue;
    put(tall, x, HORIZON + 8 + rnd() * 44, 0.42 + rnd() * 0.22);
  }
  // Both edges, so that the middle stays free to walk on.
  for (let y = HORIZON + 70; y < ROAD.height + 60; y += 84 + depthOf(y) * 70) {
    const t = depthOf(y);
    for (const side of [0, 1]) {
      const edge = 8 + rnd() * 104;
      const x = side ? ROAD.width - edge : edge;
      if (Math.abs(x - middle(t)) < half(t) + 34) continue;
      // About three in four are tall. The scale grows with depth, from 0.62 far off.
      put(rnd() > 0.26 ? tall : low, x, y + rnd() * 34, 0.62 + t * 1.15);
    }
  }
  for (let i = 0; i < 30; i++) {
    const y = HORIZON + 60 + rnd() * (ROAD.height - HORIZON - 60);
    const t = depthOf(y);
    const x = 90 + rnd() * (ROAD.width - 180);
    if (Math.abs(x - middle(t)) < half(t) + 30 + t * 20) continue;
    put(low, x, y, 0.34 + t * 0.5);
  }
  things.sort((a, b) => a.y - b.y);
  for (const { draw } of things) draw();
}

/** The road of the journey: sky, mountains, what lies ahead, and ground to walk on. */
export function paintRoad(ctx: Ctx, region: Region, seed: number): void {
  const { width, height } = ROAD;
  const { ground, hills, water } = region;
  const rnd = random(seed * 7 + 3);
  sky(ctx, region, width, HORIZON, seed);
  mountains(ctx, width, HORIZON - 20, 210, seed + 11, lighter(region.mountains, 0.34), region.snow);
  mountains(ctx, width, HORIZON, 140, seed + 23, region.mountains, region.snow);
  if (region.air === 'isles')
    for (const [x, y, s] of [
      [90, 290, 0.8],
      [630, 250, 1],
      [560, 330, 0.55],
      [210, 220, 0.5],
    ] as const)
      at(ctx, x, y, s, () => props.isle(ctx, '#8fd47a'));
  // Haze over the feet of the mountains, from clear to 0.75 of the lowest sky colour. It must come
  // after them and before the hills.
  ctx.fillStyle = fall(
    ctx,
    HORIZON - 130,
    HORIZON,
    clear(region.sky.at(-1)!, 0),
    clear(region.sky.at(-1)!, 0.75),
  );
  ctx.fillRect(0, HORIZON - 130, width, 130);
  hill(ctx, width, HORIZON - 34, 20, seed + 1, HORIZON + 60, lighter(hills, 0.22), hills);
  // Water takes the place of the nearer row of hills. The ground painted next covers its lower
  // part.
  if (water) {
    ctx.fillStyle = fall(ctx, HORIZON - 26, HORIZON + 40, lighter(water, 0.5), water);
    ctx.fillRect(0, HORIZON - 26, width, 70);
    for (let i = 0; i < 26; i++) {
      const x = rnd() * width;
      const y = HORIZON - 20 + rnd() * 34;
      stroke(ctx, `M${x},${y}h${14 + rnd() * 30}`, 'rgba(255,255,255,0.45)', 2);
    }
    if (region.name === 'coast') {
      at(ctx, 120, HORIZON - 4, 0.42, () => props.boat(ctx, '#e8604a'));
      at(ctx, 610, HORIZON - 12, 0.3, () => props.boat(ctx, '#4a8fd8'));
    }
  } else hill(ctx, width, HORIZON - 10, 16, seed + 2, HORIZON + 60, hills);
  hill(ctx, width, HORIZON + 18, 9, seed + 3, height, ground[0], ground[1]);
  // 372 and HORIZON + 26 are middle(0) and heightOf(0), so the road starts at the foot of the
  // landmark. Keep them in step.
  at(ctx, 372, HORIZON + 26, 0.94, () => landmarks[region.landmark](ctx));
  // Swells of the ground, each a little nearer and darker.
  for (let i = 1; i <= 5; i++) {
    const y = HORIZON + 26 + i ** 1.5 * 74;
    // Without save and restore the alpha of 0.3 would carry over to the road and all that follows.
    ctx.save();
    ctx.globalAlpha = 0.3;
    hill(
      ctx,
      width,
      y,
      16 + i * 5,
      seed + i * 3,
      height,
      i % 2 ? lighter(ground[0], 0.12) : ground[0],
      ground[1],
    );
    ctx.restore();
  }
  road(ctx, region.road, ground[1]);
  tufts(ctx, ground[0], rnd);
  stand(ctx, region, rnd);
  air(ctx, region.air, rnd);
  // Light from above, a little shade at the foot.
  ctx.fillStyle = fall(ctx, height - 420, height, 'rgba(20,22,60,0)', 'rgba(20,22,60,0.3)');
  ctx.fillRect(0, height - 420, width, 420);
}
