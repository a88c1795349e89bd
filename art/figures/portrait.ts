import type { Body } from './figure';
import { type Ctx, Pen } from './pen';
import { placeOf } from './rig';
import type { Parts } from './sheet';

/** Draws a figure at a moment of a clip straight into a picture, its feet at the origin. */
export function drawFigure(ctx: Ctx, body: Body, parts: Parts, clip = 'idle', time = 0): void {
  const { rig, clips, scale } = body;
  const pose = rig.pose();
  const places = rig.pose();
  rig.sample(clips[clip] ?? clips.idle!, time, pose);
  rig.place(pose, places);
  const pen = new Pen(ctx);
  ctx.save();
  ctx.scale(scale, scale);
  rig.bones.forEach(({ name, part: shown = name }, i) => {
    const part = parts[shown];
    const { x, y, turn, sx, sy, alpha } = placeOf(places, i);
    if (!part || alpha < 0.01) return;
    ctx.save();
    ctx.globalAlpha *= alpha;
    ctx.translate(x, y);
    ctx.rotate(turn);
    ctx.scale(sx, sy);
    part.draw(pen);
    ctx.restore();
  });
  ctx.restore();
}
