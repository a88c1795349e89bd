// Brushes for landscapes: no outlines, so that figures stand out before them.
import { clear, darker, lighter } from '../figures/pen';

export { clear, darker, lighter, mix } from '../figures/pen';

export type Ctx = CanvasRenderingContext2D;
export type Random = () => number;

/** The same numbers for the same seed, so that a place never changes. */
export function random(seed: number): Random {
  let state = seed * 2654435761;
  return () => {
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 374761393;
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
  };
}

/** Fills path text ("M0,0L…Z"). */
export function shape(ctx: Ctx, path: string, fill: string | CanvasGradient): void {
  ctx.fillStyle = fill;
  ctx.fill(new Path2D(path));
}

export function stroke(ctx: Ctx, path: string, colour: string, width: number): void {
  ctx.strokeStyle = colour;
  ctx.lineWidth = width;
  ctx.lineCap = 'round';
  ctx.lineJoin = 'round';
  ctx.stroke(new Path2D(path));
}

export function ball(
  ctx: Ctx,
  x: number,
  y: number,
  rx: number,
  fill: string | CanvasGradient,
  ry = rx,
): void {
  ctx.fillStyle = fill;
  ctx.beginPath();
  ctx.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2);
  ctx.fill();
}

export function fall(ctx: Ctx, y0: number, y1: number, ...colours: string[]): CanvasGradient {
  const made = ctx.createLinearGradient(0, y0, 0, y1);
  colours.forEach((colour, i) => {
    made.addColorStop(i / Math.max(1, colours.length - 1), colour);
  });
  return made;
}

export function glow(ctx: Ctx, x: number, y: number, radius: number, colour: string, alpha: number): void {
  const light = ctx.createRadialGradient(x, y, 0, x, y, radius);
  light.addColorStop(0, clear(colour, alpha));
  light.addColorStop(0.35, clear(colour, alpha * 0.45));
  light.addColorStop(1, clear(colour, 0));
  ctx.fillStyle = light;
  ctx.fillRect(x - radius, y - radius, radius * 2, radius * 2);
}

/** Draws something that stands at a place, at a scale; a negative one mirrors it. */
export function at(ctx: Ctx, x: number, y: number, scale: number, draw: () => void): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.scale(scale, Math.abs(scale));
  draw();
  ctx.restore();
}

/** Height of a rolling line at x: three waves that never repeat on one screen. */
export const roll = (x: number, seed: number) =>
  Math.sin(x * 0.0075 + seed * 1.7) * 0.55 +
  Math.sin(x * 0.0163 + seed * 4.1) * 0.3 +
  Math.sin(x * 0.031 + seed * 2.3) * 0.15;

/** A rolling band from its ridge down to `bottom`, with a lit rim. */
export function hill(
  ctx: Ctx,
  width: number,
  y: number,
  swell: number,
  seed: number,
  bottom: number,
  colour: string,
  below = darker(colour, 0.16),
): void {
  let path = `M0,${bottom}`;
  let rim = '';
  for (let x = 0; x <= width; x += 12) {
    const at = (y + roll(x, seed) * swell).toFixed(1);
    path += `L${x},${at}`;
    rim += `${rim ? 'L' : 'M'}${x},${at}`;
  }
  shape(ctx, `${path}L${width},${bottom}Z`, fall(ctx, y - swell, bottom, colour, below));
  stroke(ctx, rim, clear(lighter(colour, 0.5), 0.55), 3);
}

/** Mountains with a lit left and a shaded right side, and snow where there is some. */
export function mountains(
  ctx: Ctx,
  width: number,
  base: number,
  height: number,
  seed: number,
  colour: string,
  snow?: string,
): void {
  const rnd = random(seed);
  for (let x = -60; x < width + 60; x += 90 + rnd() * 70) {
    const h = height * (0.55 + rnd() * 0.45);
    const w = h * (0.75 + rnd() * 0.35);
    const top = base - h;
    const bend = (rnd() - 0.5) * w * 0.2;
    shape(
      ctx,
      `M${x - w},${base}L${x - w * 0.42},${top + h * 0.46}L${x},${top}L${x + w * 0.36},${top + h * 0.42}L${x + w},${base}Z`,
      fall(ctx, top, base, colour, lighter(colour, 0.28)),
    );
    shape(
      ctx,
      `M${x},${top}L${x + w * 0.36},${top + h * 0.42}L${x + w},${base}L${x + bend + w * 0.16},${base}L${x + bend - w * 0.05},${top + h * 0.5}L${x + w * 0.08},${top + h * 0.26}Z`,
      clear(darker(colour, 0.5), 0.22),
    );
    if (!snow) continue;
    shape(
      ctx,
      `M${x},${top}L${x + w * 0.2},${top + h * 0.235}L${x + w * 0.1},${top + h * 0.2}L${x + w * 0.03},${top + h * 0.3}L${x - w * 0.06},${top + h * 0.21}L${x - w * 0.16},${top + h * 0.29}L${x - w * 0.21},${top + h * 0.235}Z`,
      snow,
    );
    shape(
      ctx,
      `M${x},${top}L${x + w * 0.2},${top + h * 0.235}L${x + w * 0.1},${top + h * 0.2}L${x + w * 0.05},${top + h * 0.27}Z`,
      clear(darker(snow, 0.4), 0.25),
    );
  }
}

/** A soft heap of cloud, lit from above. */
export function cloud(ctx: Ctx, x: number, y: number, scale: number, colour: string, alpha = 0.9): void {
  ctx.save();
  ctx.globalAlpha = alpha;
  at(ctx, x, y, scale, () => {
    const path =
      'M-70,10C-90,10 -92,-14 -70,-16C-70,-36 -40,-42 -28,-28C-20,-52 22,-54 30,-28C46,-40 70,-30 66,-12C88,-12 90,10 70,10Z';
    shape(ctx, path, fall(ctx, -50, 12, colour, clear(colour, 0.55)));
    ctx.clip(new Path2D(path));
    ball(ctx, -18, 12, 40, clear(darker(colour, 0.5), 0.1), 18);
    ball(ctx, 44, 12, 34, clear(darker(colour, 0.5), 0.1), 16);
  });
  ctx.restore();
}
