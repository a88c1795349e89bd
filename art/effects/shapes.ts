// The few shapes that all effects are made of: white, so that each sprite can take a colour of its own.
import { oval, type Pen } from '../figures/pen';
import type { Part } from '../figures/sheet';

/**
 * A box is left, top, width and height with the origin in its middle: square(60) gives -60, -60,
 * 120, 120.
 */
const square = (r: number) => [-r, -r, 2 * r, 2 * r] as const;
const white = (alpha: number) => `rgba(255,255,255,${alpha})`;

/** A path filled with a soft light around it. */
const lit = (path: string, box: Part['box'], blur = 8): Part => ({
  box,
  draw({ ctx }: Pen) {
    ctx.shadowColor = '#ffffff';
    // Canvas uses half of shadowBlur as the deviation of the blur, so doubling makes blur itself
    // the deviation. The box needs room for it: the spark reaches 26 and its box 34, which leaves
    // two deviations of 4.
    ctx.shadowBlur = blur * 2;
    ctx.fillStyle = '#ffffff';
    ctx.fill(new Path2D(path));
  },
});

/**
 * The stops run from the inner to the outer radius as 0 to 1. The last one must have alpha 0,
 * because a gradient keeps its last colour beyond the outer circle and the corners of the filled
 * square would show.
 */
const fade = (inner: number, outer: number, stops: readonly (readonly [number, number])[]): Part => ({
  box: square(outer),
  draw({ ctx }) {
    const light = ctx.createRadialGradient(0, 0, inner, 0, 0, outer);
    for (const [at, alpha] of stops) light.addColorStop(at, white(alpha));
    ctx.fillStyle = light;
    ctx.fillRect(-outer, -outer, outer * 2, outer * 2);
  },
});

/**
 * Each recipe picks its shapes by these keys. In ring, the stops at 0.86 and 0.9 of radius 60 give
 * a full band from 51.6 to 54, with soft edges on both sides.
 */
export const shapes = {
  glow: fade(0, 60, [
    [0, 1],
    [0.25, 0.62],
    [0.6, 0.16],
    [1, 0],
  ]),
  dot: fade(0, 10, [
    [0, 1],
    [0.5, 1],
    [1, 0],
  ]),
  ring: fade(0, 60, [
    [0.68, 0],
    [0.86, 1],
    [0.9, 1],
    [1, 0],
  ]),
  /** A ball of glass, bright at its edge. */
  bubble: {
    box: square(64),
    draw({ ctx }) {
      // Stops count from radius 20 to 62, so the bright rim at 0.94 lies near 59.5. Everything
      // within 20 keeps the faint 0.05.
      const light = ctx.createRadialGradient(0, 0, 20, 0, 0, 62);
      for (const [at, alpha] of [
        [0, 0.05],
        [0.7, 0.18],
        [0.94, 0.85],
        [1, 0],
      ] as const)
        light.addColorStop(at, white(alpha));
      ctx.fillStyle = light;
      ctx.fillRect(-64, -64, 128, 128);
      ctx.fillStyle = white(0.75);
      // The highlight at the upper left comes last, so that it lies over the glass.
      ctx.fill(new Path2D('M-40,-22Q-30,-44 -8,-48Q-24,-38 -31,-18Q-36,-14 -40,-22Z'));
    },
  },
  spark: lit('M0,-26Q2.6,-2.6 26,0Q2.6,2.6 0,26Q-2.6,2.6 -26,0Q-2.6,-2.6 0,-26Z', square(34), 4),
  star: lit('M0,-22L6.5,-8L21,-7L10,3.5L13,18L0,10.5L-13,18L-10,3.5L-21,-7L-6.5,-8Z', square(30), 4),
  /** A beam upwards from the origin. */
  ray: {
    box: [-26, -170, 52, 172],
    draw({ ctx }) {
      // Up is negative y. The light is gone at -168, where the beam is widest, so its far edge
      // does not show.
      const light = ctx.createLinearGradient(0, 0, 0, -168);
      light.addColorStop(0, white(0.9));
      light.addColorStop(1, white(0));
      ctx.fillStyle = light;
      ctx.fill(new Path2D('M-5,0L-25,-168H25L5,0Z'));
    },
  },
  /** A line to the right that tapers at both ends. */
  streak: lit('M-46,0Q10,-6 48,0Q10,6 -46,0Z', [-54, -14, 110, 28], 4),
  slash: {
    box: [-80, -80, 160, 160],
    draw({ ctx }) {
      // The centre is off the origin to follow the curve of the blade; the light peaks at radius
      // 76, which is 30 + 0.92 * 50, and fades to nothing inwards.
      const light = ctx.createRadialGradient(-6, 8, 30, -6, 8, 80);
      light.addColorStop(0, white(0));
      light.addColorStop(0.7, white(0.75));
      light.addColorStop(0.92, white(1));
      light.addColorStop(1, white(0.1));
      ctx.fillStyle = light;
      ctx.fill(new Path2D('M-58,-44C-10,-92 76,-62 70,14C68,38 56,58 38,70C62,22 32,-50 -58,-44Z'));
    },
  },
  claw: lit('M-34,-46Q24,-10 30,50Q6,2 -34,-46Z', [-44, -56, 84, 116], 4),
  flame: {
    box: [-30, -66, 60, 80],
    draw({ ctx }) {
      // The inner circle sits lower than the outer one, which puts the bright heart near the base
      // and leaves the tip at 0.2.
      const light = ctx.createRadialGradient(0, -8, 2, 0, -16, 44);
      light.addColorStop(0, white(1));
      light.addColorStop(0.6, white(0.85));
      light.addColorStop(1, white(0.2));
      ctx.fillStyle = light;
      ctx.fill(
        new Path2D(
          'M0,-62C4,-42 26,-30 24,-8C23,8 10,12 0,12C-10,12 -23,8 -24,-8C-25,-22 -12,-26 -12,-42C-4,-38 0,-48 0,-62Z',
        ),
      );
    },
  },
  plus: lit('M-5,-16h10v11h11v10h-11v11h-10v-11h-11v-10h11Z', square(26), 4),
  chevron: lit('M0,-16L20,4V14L0,-5L-20,14V4Z', square(30), 4),
  shard: {
    box: [-16, -46, 32, 92],
    draw({ ctx }) {
      ctx.fillStyle = white(0.78);
      ctx.fill(new Path2D('M0,-44L13,-8L0,44L-13,-8Z'));
      ctx.fillStyle = '#ffffff';
      ctx.fill(new Path2D('M0,-44L13,-8L2,-2Z'));
      // This facet lies over the 0.78 of the body, so it comes out at about 0.89, between the
      // plain body and the full white facet.
      ctx.fillStyle = white(0.5);
      ctx.fill(new Path2D('M-13,-8L2,-2L0,44Z'));
    },
  },
  bolt: lit('M8,-150L-22,-64L2,-70L-16,0L30,-92L6,-86L26,-150Z', [-34, -160, 76, 170], 7),
  puff: {
    box: square(36),
    draw({ ctx }) {
      ctx.fillStyle = white(0.85);
      // One path and one fill: filled separately, the ovals would add up to about 0.98 where they
      // overlap and show their outlines.
      ctx.fill(new Path2D([oval(-12, 4, 18), oval(12, 5, 17), oval(0, -9, 19)].join('')));
    },
  },
  drop: lit('M0,-12C7,-2 9,3 9,7A9,9 0 0,1 -9,7C-9,3 -7,-2 0,-12Z', square(22), 3),
  /** A circle of signs on the ground. */
  rune: {
    box: square(84),
    draw({ ctx }) {
      ctx.strokeStyle = '#ffffff';
      ctx.shadowColor = '#ffffff';
      ctx.shadowBlur = 8;
      for (const [r, width] of [
        [74, 4],
        [56, 2.4],
        [24, 2.4],
      ] as const) {
        ctx.lineWidth = width;
        ctx.stroke(new Path2D(oval(0, 0, r)));
      }
      ctx.lineWidth = 2.4;
      // The corners lie 56 from the middle, so both triangles touch the second circle and form a
      // star with six points.
      for (const turn of [0, 60]) {
        // Without save and restore the turn would carry over to the dots drawn afterwards.
        ctx.save();
        ctx.rotate((turn * Math.PI) / 180);
        ctx.stroke(new Path2D('M0,-56L48.5,28L-48.5,28Z'));
        ctx.restore();
      }
      for (let i = 0; i < 12; i++) {
        const a = (i * Math.PI) / 6;
        ctx.fillStyle = '#ffffff';
        // Radius 65 is midway between the circles of 56 and 74; the twelve dots stand 30 degrees
        // apart.
        ctx.fill(new Path2D(oval(Math.cos(a) * 65, Math.sin(a) * 65, 3.4)));
      }
    },
  },
  /** The parts below keep their colours. */
  coin: {
    box: square(18),
    // Sprite tints multiply, so recipes give white to leave these colours as painted, as coins
    // does.
    draw(pen) {
      pen.solid(oval(0, 0, 14), '#ffc63e', { light: 0.7 });
      pen.line(oval(0, 0, 9), '#c97c1b', 2.2);
      pen.flat('M-3,-5h6v10h-6Z', '#c97c1b');
    },
  },
  arrow: {
    box: [-46, -14, 92, 28],
    draw(pen) {
      pen.solid('M-30,-2H28V2H-30Z', '#b9853f', { line: 2 });
      pen.solid('M26,-9L44,0L26,9Z', '#eaf1fb', { line: 2.2 });
      pen.solid('M-30,0L-42,-9H-24L-16,0L-24,9H-42Z', '#e8503a', { line: 2 });
    },
  },
  hammer: {
    box: [-40, -100, 90, 116],
    draw(pen) {
      // The origin lies near the lower end of the handle, so spinning about it swings the head.
      // The head is painted later and covers the top of the handle.
      pen.solid('M-5,-70H5V12H-5Z', '#9a6236');
      pen.solid('M-30,-92h60q5,0 5,5v24q0,5 -5,5h-60q-5,0 -5,-5v-24q0,-5 5,-5Z', '#aab4cc');
      pen.solid('M-10,-92h20v34h-20Z', '#f0c04c');
    },
  },
  fist: {
    box: square(34),
    draw(pen) {
      pen.solid(
        'M-20,-14q8,-10 18,-6q10,-6 18,2q10,2 8,14q2,14 -10,18q-14,6 -26,-2q-14,-8 -8,-26Z',
        '#f3cda4',
      );
      pen.line('M-4,-14v12M6,-14v12M15,-10v10', '#a8704e', 2.6);
    },
  },
} satisfies Record<string, Part>;

/**
 * The names come from the table itself: satisfies checks the parts but keeps the exact keys, where
 * a Record annotation would widen them to string.
 */
export type Shape = keyof typeof shapes;
