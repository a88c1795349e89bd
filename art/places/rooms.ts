/*
 * Two painters of whole backdrops that work straight on the given context and return nothing. Both
 * build from back to front: first an opaque gradient over the full area, then thin light and
 * ornament, so the order of calls decides what stays visible. Measures follow from width and
 * height, except for ornaments such as pillars, banners and the round platform, which keep fixed
 * sizes.
 */
import { at, ball, type Ctx, clear, darker, fall, glow, lighter, random, shape, stroke } from './draw';

/** The calm ground behind every full page: night blue with a little light from above. */
export function paintPage(ctx: Ctx, width: number, height: number): void {
  ctx.fillStyle = fall(ctx, 0, height, '#2c3f6e', '#1f2d56', '#141d36');
  ctx.fillRect(0, 0, width, height);
  glow(ctx, width / 2, 0, width * 0.9, '#6f8fd8', 0.3);
  // Clouds woven into the cloth, hardly there.
  ctx.strokeStyle = 'rgba(140,170,235,0.055)';
  ctx.lineWidth = 3;
  // Odd rows start at 0 and even ones at 64, half the step of 128, so the arches interlock. The
  // bounds run past the edges to leave no bare margin.
  for (let row = 0, y = 60; y < height + 60; row++, y += 74)
    for (let x = row % 2 ? 0 : 64; x < width + 64; x += 128)
      for (const r of [30, 20, 10]) {
        ctx.beginPath();
        ctx.arc(x, y, r, Math.PI, 0);
        ctx.stroke();
      }
  ctx.fillStyle = fall(ctx, height * 0.7, height, 'rgba(8,12,30,0)', 'rgba(8,12,30,0.45)');
  ctx.fillRect(0, height * 0.7, width, height * 0.3);
}

/** A hall where one hero stands in the light. */
export function paintHall(ctx: Ctx, width: number, height: number, tint: string): void {
  const middle = width / 2;
  const floor = height * 0.72;
  ctx.fillStyle = fall(ctx, 0, height, darker(tint, 0.55), darker(tint, 0.25), darker(tint, 0.62));
  ctx.fillRect(0, 0, width, height);
  glow(ctx, middle, height * 0.42, height * 0.5, lighter(tint, 0.5), 0.5);
  // Measures in here count from the middle of the hall, so one description serves the pillars and
  // banner of both sides.
  for (const side of [-1, 1])
    at(ctx, middle, 0, side, () => {
      for (const [x, w] of [
        [width * 0.25, 30],
        [width * 0.41, 44],
      ] as const) {
        const stone = ctx.createLinearGradient(x - w / 2, 0, x + w / 2, 0);
        stone.addColorStop(0, lighter(tint, 0.3));
        stone.addColorStop(1, darker(tint, 0.45));
        shape(ctx, `M${x - w / 2},0h${w}V${floor}h${-w}Z`, stone);
        shape(ctx, `M${x - w * 0.8},${floor - 14}h${w * 1.6}v18h${-w * 1.6}Z`, lighter(tint, 0.16));
        stroke(ctx, `M${x - w / 2},90h${w}M${x - w / 2},100h${w}`, clear('#f0c766', 0.7), 3);
      }
      const x = width * 0.33;
      shape(ctx, `M${x - 24},30h48v190l-24,-20l-24,20Z`, fall(ctx, 30, 220, '#c0453c', '#7a2436'));
      stroke(ctx, `M${x - 27},30h54`, '#e9bd58', 5);
      shape(ctx, `M${x},86l13,20l-13,20l-13,-20Z`, '#ffd978');
    });
  // Three beams lie over each other, so the light is strongest in the middle. For a width of 640
  // the widest is 67 to each side at the top and 230 at the bottom.
  for (const [spread, alpha] of [
    [0.3, 0.1],
    [0.2, 0.12],
    [0.1, 0.12],
  ] as const)
    shape(
      ctx,
      `M${middle - width * spread * 0.35},0H${middle + width * spread * 0.35}L${middle + width * spread * 1.2},${floor + 30}H${middle - width * spread * 1.2}Z`,
      fall(ctx, 0, floor + 30, clear('#fff6d8', alpha * 1.6), clear('#fff6d8', alpha * 0.3)),
    );
  // The floor comes after pillars and beams because it has to cover their lower ends: the plinths
  // reach 4 below its edge, the beams 30.
  shape(
    ctx,
    `M0,${floor}H${width}V${height}H0Z`,
    fall(ctx, floor, height, lighter(tint, 0.05), darker(tint, 0.6)),
  );
  for (let i = -5; i <= 5; i++)
    stroke(
      ctx,
      `M${middle + i * 50},${floor}L${middle + i * 130},${height}`,
      clear(darker(tint, 0.8), 0.3),
      2,
    );
  const y = floor + 42;
  // Stacked from the lowest disc to the highest; a smaller lift lies further up.
  for (const [r, lift, colour] of [
    [190, 26, darker(tint, 0.4)],
    [190, 12, lighter(tint, 0.12)],
    [158, 8, darker(tint, 0.25)],
    [158, -6, lighter(tint, 0.3)],
  ] as const)
    ball(ctx, middle, y + lift, r, colour, r * 0.24);
  ctx.lineWidth = 4;
  for (const [r, lift] of [
    [190, 12],
    [150, -6],
  ] as const) {
    ctx.strokeStyle = '#e9bd58';
    ctx.beginPath();
    ctx.ellipse(middle, y + lift, r, r * 0.24, 0, 0, Math.PI * 2);
    ctx.stroke();
  }
  glow(ctx, middle, y - 8, 150, '#fff0c0', 0.35);
  // Each spark takes four numbers in the order x, y, radius, opacity; one more draw in between
  // shifts all that follow.
  const rnd = random(3);
  for (let i = 0; i < 34; i++)
    ball(
      ctx,
      middle + (rnd() - 0.5) * width * 0.6,
      rnd() * floor,
      0.8 + rnd() * 2,
      clear('#fff3cf', 0.2 + rnd() * 0.6),
    );
}
