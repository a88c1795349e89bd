/** Pictures of the opening story: "plot/<name>" by the names in `panels.ts`, and the hand that guides new players. */
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { darker } from '../figures/pen';
import { drawFigure } from '../figures/portrait';
import { at, ball, type Ctx, fall, glow, random, shape } from '../places/draw';
import { paintRoad } from '../places/road';
import { recipe } from '../provider';
import './bubbles';
import './hand';
import './start';
import { type Panel, panels, type Standing } from './panels';

/** Where the painted road meets the sky, and its middle. */
const HORIZON = 400;
const MIDDLE = 372;
/**
 * Inset of the picture in a slanted panel; the pale frame starts at 2, so 5 of it stay visible.
 */
const EDGE = 7;

function stand(
  ctx: Ctx,
  [who, x, y, size, clip = 'idle', time = 0.2]: Standing,
  look = lookOf(who)!,
  shadow = true,
): void {
  // The shadow among the parts is left out; the ball below is painted instead, before the figure
  // and only if wanted.
  const { shadow: _, ...parts } = heroParts(look);
  if (shadow) ball(ctx, x, y, Math.abs(size) * 46, 'rgba(14,12,40,0.34)', Math.abs(size) * 9);
  ctx.save();
  ctx.translate(x, y);
  // Only the width takes the sign: -0.6 mirrors the figure but keeps it upright.
  ctx.scale(size, Math.abs(size));
  drawFigure(ctx, heroBody(look), parts, clip, time);
  ctx.restore();
}

/** A dark giant whose eyes burn. */
function loom(ctx: Ctx, who: Standing): void {
  const [name, x, y, size] = who;
  glow(ctx, x, y - size * 100, 260, '#ff5a78', 0.5);
  // Only values that start with # are colours to darken; the others, such as the kind of face,
  // must pass unchanged.
  const dark = Object.entries(lookOf(name)!).map(([part, value]) => [
    part,
    /^#/.test(String(value)) ? darker(String(value), 0.6) : value,
  ]);
  stand(ctx, who, Object.fromEntries(dark), false);
}

function speed(ctx: Ctx, { x, y, colour }: NonNullable<Panel['rays']>, width: number, height: number): void {
  const rnd = random(width + height + x);
  // Longer than the diagonal, so rays from a point inside the panel end beyond its edges.
  const reach = width + height;
  ctx.save();
  ctx.globalAlpha = 0.5;
  for (let i = 0; i < 44; i++) {
    const angle = (i / 44) * Math.PI * 2 + rnd() * 0.08;
    const wide = 0.008 + rnd() * 0.03;
    const from = 90 + rnd() * 130;
    // Each ray is a wedge with its tip near the point and its broad end far out.
    const point = (turn: number, far: number) => `${x + Math.cos(turn) * far},${y + Math.sin(turn) * far}`;
    shape(ctx, `M${point(angle, from)}L${point(angle - wide, reach)}L${point(angle + wide, reach)}Z`, colour);
  }
  ctx.restore();
  // Covers the gap in the middle: the tips start 90 to 220 away, and the glow has a radius of 230.
  glow(ctx, x, y, 230, colour, 0.9);
}

function starPath(x: number, y: number, radius: number): string {
  // Outer and inner points take turns, the first straight up at -90 degrees; a radius of 48 has
  // its inner points at about 25.
  const points = Array.from({ length: 10 }, (_, i) => {
    const far = i % 2 ? radius * 0.52 : radius;
    const angle = (i / 5 - 0.5) * Math.PI;
    return `${x + Math.cos(angle) * far},${y + Math.sin(angle) * far}`;
  });
  return `M${points.join('L')}Z`;
}

function paint(ctx: Ctx, panel: Panel): void {
  const { width, height, slant, place, ground, haze, dusk, rays, cast = [], menace, star, sinks } = panel;
  const [top, bottom] = slant ?? [0, 0];
  // A slant only cuts into the box, never beyond it. With [0, 18] and a height of 290, the lower
  // edge runs from 272 on the left to 290 on the right; a negative value lowers the left end
  // instead.
  const corners = (inset: number) =>
    `M${inset},${inset + Math.max(0, -top)}L${width - inset},${inset + Math.max(0, top)}` +
    `L${width - inset},${height - inset - Math.max(0, -bottom)}L${inset},${height - inset - Math.max(0, bottom)}Z`;
  ctx.save();
  if (slant) {
    shape(ctx, corners(0), '#2a1230');
    shape(ctx, corners(2), '#fff6dc');
    // The clip holds for everything painted until the restore, so figures larger than the panel
    // end at its frame.
    ctx.clip(new Path2D(corners(EDGE)));
  }
  if (ground) {
    ctx.fillStyle = fall(ctx, 0, height, ...ground);
    ctx.fillRect(0, 0, width, height);
  }
  if (place) {
    const { region, horizon, zoom = 0.95, x = width / 2 } = place;
    // Shifts the scaled road so that its horizon lands on the wanted height: for 214 at zoom 0.95
    // it moves by 214 - 380 = -166.
    at(ctx, x - MIDDLE * zoom, horizon - HORIZON * zoom, zoom, () => paintRoad(ctx, region, 5));
  }
  if (dusk) {
    // Multiplying darkens only what is there already, the ground and the road; the mode must go
    // back before rays and figures follow.
    ctx.globalCompositeOperation = 'multiply';
    ctx.fillStyle = dusk;
    ctx.fillRect(0, 0, width, height);
    ctx.globalCompositeOperation = 'source-over';
  }
  if (rays) speed(ctx, rays, width, height);
  if (menace) loom(ctx, menace);
  // Painted after the menace and before the cast, so it veils the giant but not those in front.
  if (haze) {
    ctx.fillStyle = haze;
    ctx.fillRect(0, 0, width, height);
  }
  for (const one of cast) stand(ctx, one);
  if (star) {
    glow(ctx, width / 2, height / 2, width / 2, '#ffd860', 1);
    shape(ctx, starPath(width / 2, height / 2, 48), '#7a3a10');
    shape(
      ctx,
      starPath(width / 2, height / 2, 42),
      fall(ctx, height / 2 - 42, height / 2 + 42, '#fffbe0', '#ffd24a'),
    );
  }
  if (sinks) {
    // Keeps what is painted only as far as the gradient is opaque: with `sinks` 230 and a height
    // of 400, full down to 230 and gone at 400. It has to come last, as later layers would not
    // fade.
    ctx.globalCompositeOperation = 'destination-in';
    ctx.fillStyle = fall(ctx, sinks, height, '#000', '#0000');
    ctx.fillRect(0, 0, width, height);
  }
  ctx.restore();
}

for (const [name, panel] of Object.entries(panels)) {
  const { width, height } = panel;
  recipe(`plot/${name}`, { width, height, draw: ctx => paint(ctx, panel) });
}
