// One symbol of the icon set, painted as a solid little figure.
import type { Ctx } from '../provider/recipes';
import { down } from '../skin/brush';
import { cream } from '../skin/colors';
import { icons } from './icons.generated';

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
  /** Warms or cools the lower half of the cream. */
  tint?: string;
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
  { tint, metal, outline }: SymbolStyle = {},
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
    : down(ctx, 40, UNITS - 20, cream.light, cream.mid, tint ?? cream.deep);
  ctx.fill(path);
  ctx.restore();
}
