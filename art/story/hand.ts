/*
 * Registers the glove, two frames of flame and a ring as recipes, each painted by its own draw
 * function. All of them build up from back to front: a wide or dark layer goes down first, and a
 * narrower or lighter one over it leaves a rim. The order of the calls therefore makes the
 * outlines.
 */
import { shape, stroke } from '../places/draw';
import { recipe } from '../provider';
import { down } from '../skin/brush';

/** A gloved hand; the finger's tip is the upper left corner. */
recipe('hand_point', {
  width: 64,
  height: 92,
  draw(ctx) {
    const glove =
      'M4,6C8,0 16,2 18,9L27,34C34,29 40,32 42,36C47,33 52,36 53,41C58,40 62,44 61,50C62,60 60,66 56,73L60,84L34,92L29,81C20,76 12,66 8,57C6,50 13,47 18,51L20,52Z';
    stroke(ctx, glove, '#3b1d12', 7);
    shape(ctx, glove, down(ctx, 0, 92, '#ffffff', '#ffeccb', '#f0c48c'));
    stroke(ctx, 'M28,36L32,48M42,38L44,49M53,43L53,52', '#c98a58', 2.6);
    shape(ctx, 'M29,80L57,71L61,85L35,93Z', '#d8433c');
    stroke(ctx, 'M31,84L58,75', '#ffd36a', 3);
  },
});

/** A flame as wide as a short text; its tongues reach up (2) or down (1) to the hand. */
for (const [frame, side] of [
  ['hand_flame_1', 1],
  ['hand_flame_2', -1],
] as const)
  recipe(frame, {
    width: 168,
    height: 66,
    draw(ctx) {
      // With the origin in the middle of the 168 × 66 picture, a scale of -1 flips the flame in
      // place.
      ctx.translate(84, 33);
      ctx.scale(1, side);
      // `grow` moves the outline outwards: 2 for the dark shape and -1 for the bright one leave a
      // rim of about 3. At 2 it reaches 82 to each side and 32 up and down, just inside 84 and 33.
      const flame = (grow: number) =>
        `M${-80 - grow},-6Q${-80 - grow},${-30 - grow} -56,${-28 - grow}H56Q${80 + grow},${-30 - grow} ${80 + grow},-6` +
        `Q${80 + grow},${10 + grow} 62,${13 + grow}Q58,${20 + grow} 48,${24 + grow}Q48,${16 + grow} 36,${15 + grow}` +
        `Q26,${16 + grow} 20,${30 + grow}Q10,${22 + grow} 8,${15 + grow}H-16Q-26,${17 + grow} -34,${27 + grow}Q-42,${20 + grow} -42,${14 + grow}H-58Q${-80 - grow},${10 + grow} ${-80 - grow},-6Z`;
      shape(ctx, flame(2), '#5a1a12');
      shape(ctx, flame(-1), down(ctx, -30, 30, '#e0462e', '#f07a2e', '#ffc04a'));
    },
  });

recipe('hand_ring', {
  width: 96,
  height: 96,
  draw(ctx) {
    for (const [line, colour] of [
      [9, 'rgba(255,196,74,0.5)'],
      [4, '#fff3c4'],
    ] as const) {
      // The wide line reaches 41 + 4.5 = 45.5 from the middle, so it fits the half width of 48.
      ctx.strokeStyle = colour;
      ctx.lineWidth = line;
      ctx.beginPath();
      ctx.arc(48, 48, 41, 0, Math.PI * 2);
      ctx.stroke();
    }
  },
});
