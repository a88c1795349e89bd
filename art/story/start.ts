/*
 * Draws a button plate pointed at both ends and registers it as two recipes. The selected one
 * first lays a wide translucent stroke, whose outer half stays visible as a glow around the shared
 * drawing.
 */
import { type Ctx, fall, shape, stroke } from '../places/draw';
import { recipe } from '../provider';

const W = 280;
const H = 104;
/**
 * Works out to x 8 to 272 and y 12 to 90, which leaves a margin for the strokes and the copy
 * shifted 6 down.
 */
const plate = `M26,12H${W - 26}L${W - 8},${H / 2}L${W - 26},${H - 14}H26L8,${H / 2}Z`;

function signpost(ctx: Ctx, colours: readonly string[]): void {
  ctx.save();
  ctx.translate(0, 6);
  shape(ctx, plate, '#5a2410');
  ctx.restore();
  stroke(ctx, plate, '#7a3a10', 8);
  shape(ctx, plate, fall(ctx, 12, H - 14, ...colours));
  stroke(ctx, `M32,19H${W - 32}`, 'rgba(255,255,255,0.6)', 3);
}

/** The button that sets the squad off, and how it looks every other second. */
recipe('start_normal', {
  width: W,
  height: H,
  draw: ctx => signpost(ctx, ['#ffe79a', '#f3b53c', '#d98a22']),
});
recipe('start_selected', {
  width: W,
  height: H,
  draw(ctx) {
    stroke(ctx, plate, 'rgba(255,226,140,0.45)', 16);
    signpost(ctx, ['#fffbe0', '#ffd766', '#f0a52e']);
  },
});
