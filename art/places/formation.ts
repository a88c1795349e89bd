// Cells of the formation's grid: diamonds that lie on the ground, seen from the side.
import { recipe } from '../provider';
import { clear, fall, shape } from './draw';

const WIDTH = 188;
const HEIGHT = 104;

const diamond = (edge: number): string => {
  const [x, y] = [WIDTH / 2, HEIGHT / 2];
  return `M${x},${edge / 2}L${WIDTH - edge},${y}L${x},${HEIGHT - edge / 2}L${edge},${y}Z`;
};

/** As they are, the one that a hero leaves, those of his row, and the one he would go to. */
const tints: Record<string, readonly [ground: string, edge: string, strength: number]> = {
  cell: ['#fffbe6', '#ffffff', 0.34],
  from: ['#8fd0ff', '#dff2ff', 0.45],
  row: ['#ffd86a', '#fff0b0', 0.34],
  to: ['#ffc22e', '#fff7cf', 0.78],
};

for (const [name, [ground, edge, strength]] of Object.entries(tints))
  recipe(`formation/${name}`, {
    width: WIDTH,
    height: HEIGHT,
    draw(ctx) {
      shape(ctx, diamond(2), clear('#20314a', 0.16));
      shape(ctx, diamond(6), fall(ctx, 0, HEIGHT, clear(ground, strength * 0.7), clear(ground, strength)));
      ctx.strokeStyle = clear(edge, Math.min(1, strength + 0.3));
      ctx.lineWidth = 3;
      ctx.lineJoin = 'round';
      ctx.stroke(new Path2D(diamond(7)));
    },
  });
