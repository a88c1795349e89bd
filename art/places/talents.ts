// The tree on which talents hang: its bare branches, and the same in light.
import { branches, hanging, TREE } from '~/gear/talents/tree';
import { recipe } from '../provider';
import { type Ctx, clear } from './draw';

const { width, height } = TREE;

/** All branches: each leaves its place upwards and bends into the next. */
function trace(ctx: Ctx, colour: string, thick: number): void {
  ctx.strokeStyle = colour;
  ctx.lineWidth = thick;
  ctx.lineCap = 'round';
  ctx.beginPath();
  for (const [from, to] of branches) {
    const [x, y] = [width / 2 + hanging[from]!.right, height - hanging[from]!.up];
    const [toX, toY] = [width / 2 + hanging[to]!.right, height - hanging[to]!.up];
    ctx.moveTo(x, y);
    ctx.bezierCurveTo(x, y - 70, toX, toY + 80, toX, toY);
  }
  ctx.stroke();
}

/** Leaves beside the branches, the same in both pictures. */
function leaves(ctx: Ctx, colour: string): void {
  for (const [i, [from, to]] of branches.entries()) {
    const [a, b] = [hanging[from]!, hanging[to]!];
    for (const side of [-1, 1]) {
      const share = 0.5 + 0.06 * side;
      const x = width / 2 + a.right + (b.right - a.right) * share + 13 * side;
      const y = height - (a.up + (b.up - a.up) * share);
      ctx.fillStyle = colour;
      ctx.beginPath();
      ctx.ellipse(x, y, 10, 4.5, side * (0.5 + 0.1 * (i % 3)), 0, 2 * Math.PI);
      ctx.fill();
    }
  }
}

recipe('talent/tree', {
  ...TREE,
  draw(ctx) {
    trace(ctx, '#121a38', 14);
    trace(ctx, '#46578f', 8);
    leaves(ctx, '#3d5a86');
  },
});

recipe('talent/light', {
  ...TREE,
  draw(ctx) {
    trace(ctx, clear('#ffd76a', 0.35), 18);
    trace(ctx, '#f2c765', 8);
    trace(ctx, '#fff3c8', 3);
    leaves(ctx, '#9be38a');
  },
});
