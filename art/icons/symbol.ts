// One symbol of the icon set, painted as a solid little figure.
import type { Ctx } from '../provider/recipes';
import { down, gradient } from '../skin/brush';
import { cream } from '../skin/colors';
import { icons } from './icons.generated';
import type { Material } from './materials';

/** Symbols are drawn on a square of this many units. */
const UNITS = 512;

const paths = new Map<string, Path2D>();

function pathOf(name: string): Path2D {
  let path = paths.get(name);
  if (!path) {
    path = new Path2D(icons[name]);
    paths.set(name, path);
  }
  return path;
}

export interface SymbolStyle {
  /** Two colours in place of the cream. */
  metal?: readonly [string, string];
  /** A dark line all round, for figures that lie on anything. */
  outline?: string;
}

export function drawSymbol(
  ctx: Ctx,
  name: string,
  x: number,
  y: number,
  size: number,
  { metal, outline }: SymbolStyle = {},
): void {
  const path = pathOf(name);
  const unit = UNITS / size;
  ctx.save();
  ctx.translate(x, y);
  ctx.scale(1 / unit, 1 / unit);
  if (outline) {
    ctx.lineJoin = 'round';
    ctx.lineWidth = 5 * unit;
    ctx.strokeStyle = outline;
    ctx.translate(0, unit);
    ctx.stroke(path);
    ctx.fillStyle = outline;
    ctx.fill(path);
    ctx.translate(0, -unit);
  } else {
    ctx.translate(0, 3 * unit);
    ctx.fillStyle = 'rgba(34,12,4,.34)';
    ctx.fill(path);
    ctx.translate(0, -1.6 * unit);
    ctx.fillStyle = 'rgba(96,52,18,.75)';
    ctx.fill(path);
    ctx.translate(0, -1.4 * unit);
  }
  ctx.fillStyle = metal
    ? down(ctx, 40, UNITS - 40, ...metal)
    : down(ctx, 40, UNITS - 20, cream.light, cream.mid, cream.deep);
  ctx.fill(path);
  ctx.restore();
}

/** Width of the outline, of the lit edge and of the shadow below, in shares of the figure's size. */
const EDGE = 1 / 15;
const LIT = 1 / 52;
const SHADOW = 3;

/** A symbol as a thing that is made of something: outlined, lit from the upper left. */
export function drawThing(ctx: Ctx, name: string, x: number, y: number, size: number, made: Material): void {
  const path = pathOf(name);
  const unit = UNITS / size;
  const lit = LIT * UNITS;
  ctx.save();
  ctx.translate(x, y);
  ctx.scale(1 / unit, 1 / unit);
  ctx.lineJoin = 'round';
  ctx.lineWidth = EDGE * UNITS;
  // As low as the outline's own shadow would reach, at half its price
  const low = SHADOW * unit + ctx.lineWidth / 2;
  ctx.translate(0, low);
  ctx.fillStyle = 'rgba(6,6,20,.4)';
  ctx.fill(path);
  ctx.translate(0, -low);
  ctx.strokeStyle = made.outline;
  ctx.stroke(path);
  ctx.fillStyle = made.light;
  ctx.fill(path);
  ctx.clip(path);
  ctx.translate(lit, lit);
  ctx.fillStyle = made.dark;
  ctx.fill(path);
  ctx.clip(path);
  ctx.translate(-2 * lit, -2 * lit);
  ctx.fillStyle = gradient(ctx, 60, 40, UNITS - 90, UNITS - 30, [made.light, made.mid, made.dark]);
  ctx.fill(path);
  ctx.restore();
}
