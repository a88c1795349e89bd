// The wings of faith: golden feathers around a light.
import { recipe } from '../provider';
import { type Ctx, clear, fall, glow, shape, stroke } from './draw';

/** A feather from the shoulder outwards: its length, and how far it is raised. */
function feather(ctx: Ctx, length: number, turn: number, tones: readonly [string, string, string]): void {
  ctx.save();
  ctx.rotate(turn);
  const wide = 15 + length * 0.07;
  const path = `M0,${-wide * 0.4}C${length * 0.3},${-wide * 1.3} ${length * 0.8},${-wide} ${length},${-wide * 0.1}C${length * 0.8},${wide * 0.9} ${length * 0.3},${wide} 0,${wide * 0.5}Z`;
  stroke(ctx, path, '#5a2e06', 6);
  shape(ctx, path, fall(ctx, -wide, wide, ...tones));
  stroke(ctx, `M8,0Q${length * 0.5},${-wide * 0.3} ${length * 0.92},0`, clear('#8a4a08', 0.45), 2);
  ctx.restore();
}

recipe('wings/pair', {
  width: 420,
  height: 300,
  draw(ctx, _, { width, height }) {
    glow(ctx, width / 2, height / 2, 148, '#ffe39a', 0.8);
    for (const side of [-1, 1]) {
      ctx.save();
      ctx.translate(width / 2 + 16 * side, height * 0.56);
      ctx.scale(side, 1);
      // Long ones behind, short ones before them
      for (let i = 0; i < 7; i++)
        feather(ctx, 178 - 14 * i, -0.95 + 0.27 * i, ['#fff3b0', '#ffc93c', '#d98a1c']);
      for (let i = 0; i < 5; i++)
        feather(ctx, 108 - 10 * i, -0.9 + 0.3 * i, ['#fffdf0', '#ffe9a8', '#f0b840']);
      ctx.restore();
    }
    glow(ctx, width / 2, height * 0.52, 70, '#ffffff', 0.9);
  },
});
