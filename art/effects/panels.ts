/*
 * Builds the table of effects for the interface out of layered sparks. Recipes wrapped in once
 * pass their length as its second argument, while the others are plain objects that state seconds
 * themselves. Animated values are flat lists of time and value in turn, so [0, 0.9, 0.5, 1.05, 1,
 * 0.9] swells until 0.5 s and is back at 1 s. Times count from the start of the effect, so a
 * changed length means going through the keys of its layers too.
 */
import { burst, type Effect, flash, rise, type Spark, scatter } from './build';
import { fire, gold, impact, once, pale, pillars } from './common';

/** Rays that turn slowly behind what is shown. */
const rays = (tint: string, seconds: number, count = 12): Spark[] =>
  Array.from({ length: count }, (_, i) => ({
    shape: 'ray' as const,
    tint,
    add: true,
    turn: (i * 360) / count,
    spin: [0, 0, seconds, 360 / count],
    size: [0, i % 2 ? 0.8 : 1.05],
    alpha: [0, i % 2 ? 0.34 : 0.5],
  }));
/**
 * The three chevrons start 0.12 s apart at 30 and all stop at 0.9 s, at -70, -44 and -18, so they
 * end stacked 26 apart. Their fade-in ends at 0.26 + i * 0.12, which is 0.5 for the last one and
 * must stay below the fixed key at 0.7: with five chevrons it would reach 0.74 and the times would
 * no longer ascend.
 */
const levelUp: Effect = once(
  [
    ...pillars(gold, pale),
    ...burst({
      shape: 'star',
      tints: [gold, pale, '#ffffff'],
      count: 10,
      reach: [40, 96],
      size: [0.4, 0.8],
      time: [0.1, 0.95],
      arc: [200, 340],
      drop: 26,
      spin: 200,
      seed: 3,
    }),
    ...[0, 1, 2].map(i => ({
      shape: 'chevron' as const,
      tint: pale,
      add: true,
      y: 20,
      moveY: [0.1 + i * 0.12, 30, 0.9, -70 + i * 26],
      size: [0, 1.5],
      alpha: [0.1 + i * 0.12, 0, 0.26 + i * 0.12, 1, 0.7, 1, 0.95, 0],
    })),
  ],
  1,
);

/**
 * The impact and the sparks share the start at 0.12 s, so shift both together. The sparks run
 * until 0.7, just inside the 0.75 s. Three names in the effects table lead here, so a change shows
 * in all of those places.
 */
const strengthen: Effect = once(
  [
    ...impact([gold, pale], 0.12, 0.9),
    ...burst({
      shape: 'spark',
      tints: [pale, '#ffffff', gold],
      add: true,
      count: 10,
      reach: [26, 62],
      size: [0.3, 0.6],
      time: [0.12, 0.7],
      drop: 12,
      seed: 8,
    }),
  ],
  0.75,
);

/**
 * The length of 1 s is repeated in both calls of rise and in the last key of the glow; change them
 * together. The glow returns to its first size of 0.9, so a repeat joins without a jump.
 */
const flames: Effect = {
  seconds: 1,
  sparks: [
    { shape: 'glow', tint: fire, add: true, y: 8, size: [0, 0.9, 0.5, 1.05, 1, 0.9], alpha: [0, 0.6] },
    ...rise({
      shape: 'flame',
      tints: ['#ff5a1e', fire, '#ffb03a'],
      add: true,
      count: 9,
      wide: 26,
      way: [26, -34],
      size: [0.5, 0.9],
      seconds: 1,
      seed: 2,
    }),
    ...rise({
      shape: 'dot',
      tints: ['#ffe08a'],
      add: true,
      count: 6,
      wide: 30,
      way: [10, -64],
      size: [0.2, 0.4],
      seconds: 1,
      seed: 5,
    }),
  ],
  width: 90,
  height: 90,
};

/**
 * Streak and spark both travel by -320 and 200 in 0.7 s, which is a heading of 148 degrees, the
 * turn of the streak. The spark starts 38 further left and 24 lower and keeps that distance, so it
 * rides at the head of the streak. A new path has to change both moves and the turn. Both have
 * faded out at 0.7 s, which leaves the other 1.7 s of the length empty.
 */
const meteor = (tint: string): Effect =>
  once(
    [
      {
        shape: 'streak',
        tint,
        add: true,
        turn: 148,
        moveX: [0, 160, 0.7, -160],
        moveY: [0, -100, 0.7, 100],
        sx: [0, 1.4],
        alpha: [0, 0, 0.1, 1, 0.5, 1, 0.7, 0],
      },
      {
        shape: 'spark',
        tint: '#ffffff',
        add: true,
        moveX: [0, 122, 0.7, -198],
        moveY: [0, -76, 0.7, 124],
        size: [0, 0.6],
        alpha: [0, 0, 0.1, 1, 0.5, 1, 0.7, 0],
      },
    ],
    2.4,
  );

/**
 * The arc from -50 to 30 spans 80 degrees, so the sparks fly to one side instead of all round.
 * Their window ends exactly at the length of 0.8 s, so neither can be changed alone.
 */
const particles: Effect = once(
  burst({
    shape: 'spark',
    tints: [gold, pale, '#ffffff'],
    add: true,
    count: 14,
    reach: [40, 110],
    size: [0.3, 0.7],
    time: [0, 0.8],
    arc: [-50, 30],
    drop: 20,
    seed: 6,
  }),
  0.8,
);

/**
 * The 3 handed to rays has to equal seconds, otherwise their turn no longer fills the whole
 * length. The glow peaks at the halfway key of 1.5 s and comes back to 1.9.
 */
const shine: Effect = {
  seconds: 3,
  sparks: [
    { shape: 'glow', tint: gold, add: true, size: [0, 1.9, 1.5, 2.1, 3, 1.9], alpha: [0, 0.7] },
    ...rays(pale, 3),
  ],
  width: 300,
  height: 300,
};

/**
 * Made once on loading and called fourteen times by sparkle, x before y for each of its seven
 * lights, so the places are settled then and not on each showing.
 */
const twinkle = scatter(12);

/** Effects on panels and buttons. */
export const onPanels: Readonly<Record<string, Effect>> = {
  touch: once(
    [
      flash('ring', pale, [0, 0.36], [0.15, 0.62]),
      flash('glow', gold, [0, 0.28], [0.2, 0.5]),
      ...burst({
        shape: 'spark',
        tints: [pale, gold],
        add: true,
        count: 6,
        reach: [20, 38],
        size: [0.2, 0.36],
        time: [0.02, 0.42],
        seed: 2,
      }),
    ],
    0.44,
  ),
  levelUp,
  strengthen,
  shine,
  sparkle: {
    seconds: 2,
    sparks: Array.from({ length: 7 }, (_, i): Spark => {
      // Lights start 0.24 s apart and last 0.44 s, so neighbours overlap by 0.2 s. The seventh
      // runs from 1.44 to 1.88, inside the 2 s; an eighth would end at 2.12, past the end.
      const from = i * 0.24;
      return {
        shape: 'spark',
        tint: i % 2 ? pale : '#ffffff',
        add: true,
        x: twinkle(-46, 46),
        y: twinkle(-46, 46),
        size: [from, 0.1, from + 0.22, 0.7, from + 0.44, 0.1],
        spin: [from, 0, from + 0.44, 60],
        alpha: [from, 0, from + 0.2, 1, from + 0.44, 0],
      };
    }),
  },
  coins: once(
    [
      flash('glow', gold, [0, 0.5], [0.6, 1.5]),
      ...burst({
        shape: 'coin',
        tints: ['#ffffff'],
        count: 14,
        reach: [50, 120],
        size: [0.7, 1.1],
        time: [0, 0.9],
        arc: [215, 325],
        drop: 130,
        spin: 240,
        seed: 7,
      }),
      ...burst({
        shape: 'spark',
        tints: [pale],
        add: true,
        count: 7,
        reach: [30, 90],
        size: [0.3, 0.5],
        time: [0.1, 0.8],
        arc: [200, 340],
        seed: 8,
      }),
    ],
    0.95,
  ),
  flames,
  shieldBurst: once(
    [
      flash('glow', '#4fb3f6', [0, 0.6], [0.8, 3.2]),
      flash('ring', '#dff6ff', [0, 0.45], [0.4, 3.4]),
      flash('ring', '#7fd4ff', [0.12, 0.6], [0.4, 3]),
      ...burst({
        shape: 'spark',
        tints: ['#dff6ff', '#7fd4ff', '#ffffff'],
        add: true,
        count: 16,
        reach: [80, 170],
        size: [0.4, 0.8],
        time: [0.02, 0.65],
        seed: 9,
      }),
    ],
    0.7,
  ),
  vortex: {
    seconds: 2,
    sparks: [
      { shape: 'glow', tint: '#6a4af0', add: true, size: [0, 1.3] },
      ...[0, 90, 180, 270].map(
        (turn, i): Spark => ({
          shape: 'slash',
          tint: i % 2 ? '#c8a8ff' : '#7ad0ff',
          add: true,
          turn,
          spin: [0, 0, 1, 180, 2, 360],
          size: [0, 0.9 - i * 0.06],
          alpha: [0, 0.8],
        }),
      ),
      { shape: 'glow', tint: '#ffffff', add: true, size: [0, 0.4, 1, 0.5, 2, 0.4] },
    ],
  },
  meteorGold: meteor(gold),
  meteorBlue: meteor('#8fd4ff'),
  hammer: once(
    [
      {
        shape: 'hammer',
        x: 46,
        y: 34,
        spin: [0, 10, 0.2, 62, 0.32, -52, 0.5, -44, 0.75, -20],
        alpha: [0, 0, 0.06, 1, 0.6, 1, 0.78, 0],
      },
      ...impact([gold, '#ffffff'], 0.3, 0.9).map(s => ({ ...s, x: -22, y: 6 })),
      ...burst({
        shape: 'dot',
        tints: [gold, fire],
        add: true,
        count: 12,
        reach: [36, 84],
        size: [0.3, 0.6],
        time: [0.3, 0.8],
        arc: [190, 350],
        drop: 50,
        x: -22,
        y: 6,
        seed: 4,
      }),
    ],
    0.85,
    0.3,
  ),
  starIn: once(
    [
      {
        shape: 'star',
        tint: gold,
        size: [0, 4, 0.2, 1.5, 0.28, 1.8, 0.36, 1.6],
        spin: [0, -140, 0.22, 0],
        alpha: [0, 0, 0.1, 1],
      },
      ...impact([gold, '#ffffff'], 0.2, 0.7),
    ],
    0.6,
  ),
  particles,
  powerUp: once(
    [
      {
        shape: 'streak',
        tint: gold,
        add: true,
        sx: [0, 0.4, 0.2, 4, 0.8, 4.6],
        sy: [0, 5],
        alpha: [0, 0, 0.12, 0.7, 0.5, 0.5, 0.9, 0],
      },
      ...burst({
        shape: 'spark',
        tints: [pale, gold],
        add: true,
        count: 12,
        reach: [70, 170],
        size: [0.3, 0.7],
        time: [0.05, 0.95],
        arc: [-25, 25],
        seed: 3,
      }),
      ...burst({
        shape: 'spark',
        tints: [pale, gold],
        add: true,
        count: 12,
        reach: [70, 170],
        size: [0.3, 0.7],
        time: [0.05, 0.95],
        arc: [155, 205],
        seed: 4,
      }),
    ],
    1,
  ),
  progress: once(
    [
      {
        shape: 'streak',
        tint: pale,
        add: true,
        moveX: [0, -120, 0.5, 120],
        sx: [0, 1.6],
        sy: [0, 2],
        alpha: [0, 0, 0.1, 1, 0.4, 1, 0.5, 0],
      },
    ],
    0.55,
  ),
};
