// Strokes that the drawn parts share.
import type { Ctx } from '../provider/recipes';

/**
 * A bare colour takes its position from its index in the whole list, while a pair brings its own,
 * which must lie between 0 and 1 or addColorStop throws.
 */
export type Stops = readonly (string | readonly [number, string])[];

/** A gradient between two points; plain colours are spread evenly. */
export function gradient(
  ctx: Ctx,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  stops: Stops,
): CanvasGradient {
  const made = ctx.createLinearGradient(x0, y0, x1, y1);
  stops.forEach((stop, i) => {
    // Three bare colours land at 0, 0.5 and 1. A lone colour goes to 0, as 0 / 0 would give NaN,
    // which addColorStop refuses.
    if (typeof stop === 'string') made.addColorStop(stops.length > 1 ? i / (stops.length - 1) : 0, stop);
    else made.addColorStop(stop[0], stop[1]);
  });
  return made;
}

/** From top to bottom. */
export const down = (ctx: Ctx, y0: number, y1: number, ...stops: Stops) => gradient(ctx, 0, y0, 0, y1, stops);

/** From the middle outwards. */
export function radial(ctx: Ctx, x: number, y: number, radius: number, stops: Stops): CanvasGradient {
  const made = ctx.createRadialGradient(x, y, 0, x, y, radius);
  stops.forEach((stop, i) => {
    if (typeof stop === 'string') made.addColorStop(stops.length > 1 ? i / (stops.length - 1) : 0, stop);
    else made.addColorStop(stop[0], stop[1]);
  });
  return made;
}

type Fill = string | CanvasGradient;

export function round(
  ctx: Ctx,
  x: number,
  y: number,
  w: number,
  h: number,
  r: number | number[],
  fill: Fill,
): void {
  ctx.fillStyle = fill;
  ctx.beginPath();
  ctx.roundRect(x, y, w, h, r);
  ctx.fill();
}

/** The line lies inside the given box. */
export function frame(
  ctx: Ctx,
  x: number,
  y: number,
  w: number,
  h: number,
  r: number | number[],
  line: Fill,
  width: number,
): void {
  // A stroke is centred on its path, so the path moves in by half the width and its corners shrink
  // with it: radius 12 with a width of 4 gives 10. The floor of 0 matters because roundRect throws
  // on a negative radius.
  const inner = (radius: number) => Math.max(0, radius - width / 2);
  ctx.strokeStyle = line;
  ctx.lineWidth = width;
  ctx.beginPath();
  ctx.roundRect(
    x + width / 2,
    y + width / 2,
    w - width,
    h - width,
    typeof r === 'number' ? inner(r) : r.map(inner),
  );
  ctx.stroke();
}

export function disc(ctx: Ctx, x: number, y: number, r: number, fill: Fill): void {
  ctx.fillStyle = fill;
  ctx.beginPath();
  ctx.arc(x, y, r, 0, Math.PI * 2);
  ctx.fill();
}

/** A closed shape through points x, y, x, y … */
export function polygon(ctx: Ctx, points: readonly number[], fill: Fill): void {
  ctx.fillStyle = fill;
  ctx.beginPath();
  // On an empty path the first lineTo acts as a moveTo. The path stays current after the fill, so
  // a caller can stroke the same outline right afterwards.
  for (let i = 0; i < points.length; i += 2) ctx.lineTo(points[i]!, points[i + 1]!);
  ctx.closePath();
  ctx.fill();
}

/** Corner points of a star. */
export function starPoints(x: number, y: number, r: number, inner = 0.46, rays = 5): number[] {
  const points: number[] = [];
  for (let i = 0; i < rays * 2; i++) {
    const reach = i % 2 ? r * inner : r;
    // Taking off a quarter turn puts point 0 at the top; even points are tips, odd ones notches.
    const angle = (Math.PI * i) / rays - Math.PI / 2;
    points.push(x + reach * Math.cos(angle), y + reach * Math.sin(angle));
  }
  return points;
}
