// All effects by name. Origin: the middle of whom or what they happen to; glows of heroes stand on the feet.
import { burst, type Effect, flash, rise, type Spark, scatter } from './build';
import type { Shape } from './shapes';

const gold = '#ffd45e';
const pale = '#fff3c4';
const fire = '#ff7a2e';

/** A flash with sparks, the way every blow ends. */
const impact = (tints: readonly [string, string], from: number, size = 1): Spark[] => [
  flash('glow', tints[0], [from, from + 0.26], [0.5 * size, 1.3 * size]),
  flash('ring', tints[1], [from, from + 0.3], [0.2 * size, 1.15 * size]),
  ...burst({
    shape: 'streak',
    tints,
    add: true,
    count: 9,
    reach: [34 * size, 76 * size],
    size: [0.35 * size, 0.7 * size],
    time: [from, from + 0.3],
    aim: true,
    seed: 4,
  }),
  flash('spark', '#ffffff', [from, from + 0.2], [0.6 * size, 2 * size]),
];

const AURA = 1.6;

/** A ring of light under the feet. */
const circle = (tint: string, bright: string): Effect => ({
  seconds: AURA,
  sparks: [
    {
      shape: 'glow',
      tint,
      add: true,
      sx: [0, 1.3, AURA / 2, 1.5, AURA, 1.3],
      sy: [0, 0.42],
      alpha: [0, 0.8, AURA / 2, 1, AURA, 0.8],
    },
    {
      shape: 'ring',
      tint: bright,
      add: true,
      sx: [0, 1.15],
      sy: [0, 0.36],
      alpha: [0, 0.6, AURA / 2, 1, AURA, 0.6],
    },
  ],
  width: 150,
  height: 60,
});

/** What rises from it before the figure. */
const motes = (tint: string, bright: string, shapes: readonly Shape[]): Effect => ({
  seconds: AURA,
  sparks: shapes.flatMap((shape, i) =>
    rise({
      shape,
      tints: [tint, bright],
      add: true,
      count: 6,
      wide: 52,
      way: [4, -130],
      size: [0.35, 0.8],
      seconds: AURA,
      seed: 2 + i,
    }),
  ),
  width: 150,
  height: 150,
});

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

const bullet = (shape: Shape, tint: string, bright: string): Effect => ({
  seconds: 0.4,
  sparks: [
    { shape: 'glow', tint, add: true, size: [0, 0.62, 0.2, 0.74, 0.4, 0.62] },
    {
      shape: 'streak',
      tint,
      add: true,
      x: -30,
      sx: [0, 0.9, 0.2, 1.15, 0.4, 0.9],
      sy: [0, 2.2],
      alpha: [0, 0.8],
    },
    {
      shape,
      tint: bright,
      add: shape !== 'arrow',
      spin: shape === 'arrow' ? [0, 0] : [0, 0, 0.4, 90],
      size: [0, 0.8, 0.2, 0.95, 0.4, 0.8],
    },
    { shape: 'dot', tint: '#ffffff', size: [0, shape === 'arrow' ? 0.01 : 0.9] },
  ],
  width: 60,
  height: 40,
});

const pillars = (tint: string, bright: string): Spark[] => [
  {
    shape: 'ray',
    tint,
    add: true,
    y: 70,
    sx: [0, 0.4, 0.18, 2.4, 0.7, 1.6],
    sy: [0, 0.4, 0.22, 1.3, 0.7, 1.4],
    alpha: [0, 0, 0.1, 0.9, 0.4, 0.8, 0.75, 0],
  },
  {
    shape: 'ring',
    tint: bright,
    add: true,
    y: 62,
    sx: [0, 0.3, 0.5, 1.6],
    sy: [0, 0.1, 0.5, 0.55],
    alpha: [0, 0, 0.05, 1, 0.3, 0.8, 0.5, 0],
  },
  {
    shape: 'ring',
    tint: bright,
    add: true,
    y: 62,
    sx: [0.18, 0.3, 0.7, 1.8],
    sy: [0.18, 0.1, 0.7, 0.6],
    alpha: [0.18, 0, 0.24, 1, 0.5, 0.7, 0.7, 0],
  },
];

const once = (sparks: readonly Spark[], seconds: number, hp?: number): Effect => ({
  seconds,
  sparks,
  ...(hp && { hp }),
});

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

const shine: Effect = {
  seconds: 3,
  sparks: [
    { shape: 'glow', tint: gold, add: true, size: [0, 1.9, 1.5, 2.1, 3, 1.9], alpha: [0, 0.7] },
    ...rays(pale, 3),
  ],
  width: 300,
  height: 300,
};

const twinkle = scatter(12);

export const effects: Readonly<Record<string, Effect>> = {
  // Blows
  hit: once(impact(['#ffb04a', pale], 0), 0.34, 0.06),
  slash: once(
    [
      flash('slash', '#bfe4ff', [0, 0.3], [0.9, 1.25], { spin: [0, -50, 0.14, 20, 0.3, 34] }),
      flash('slash', '#ffffff', [0.03, 0.26], [0.75, 1.1], { spin: [0, -46, 0.14, 22, 0.3, 34] }),
      ...impact(['#8fd0ff', '#ffffff'], 0.12, 0.8),
    ],
    0.46,
    0.14,
  ),
  claw: once(
    [
      ...[-24, 0, 24].map((x, i) =>
        flash('claw', i === 1 ? '#ffffff' : '#ffb0a0', [i * 0.04, 0.34 + i * 0.04], [1, 1.08], {
          x,
          sy: [i * 0.04, 0.2, i * 0.04 + 0.1, 1.15],
        }),
      ),
      ...impact(['#ff6a4a', '#ffd0b0'], 0.12, 0.7),
    ],
    0.46,
    0.14,
  ),
  smash: once(
    [
      ...impact(['#ffb04a', '#ffffff'], 0.06, 1.35),
      ...burst({
        shape: 'puff',
        tints: ['#d9bf9c', '#bfa07c'],
        count: 8,
        reach: [50, 92],
        size: [0.5, 0.9],
        time: [0.06, 0.6],
        arc: [170, 370],
        y: 40,
        seed: 2,
      }),
      ...burst({
        shape: 'shard',
        tints: ['#a9927c', '#7f6a5c'],
        count: 7,
        reach: [40, 84],
        size: [0.22, 0.42],
        time: [0.06, 0.6],
        arc: [200, 340],
        drop: 60,
        spin: 300,
        y: 30,
        seed: 3,
      }),
    ],
    0.62,
    0.08,
  ),
  arrow: once(
    [
      { shape: 'arrow', moveX: [0, -130, 0.12, 0], alpha: [0, 0, 0.02, 1, 0.3, 1, 0.4, 0] },
      {
        shape: 'streak',
        tint: pale,
        add: true,
        moveX: [0, -170, 0.12, -50],
        sx: [0, 1.3],
        alpha: [0, 0, 0.02, 0.9, 0.2, 0],
      },
      ...impact(['#ffe08a', '#ffffff'], 0.12, 0.7),
    ],
    0.44,
    0.12,
  ),
  fire: once(
    [
      {
        shape: 'glow',
        tint: fire,
        add: true,
        size: [0, 0.4, 0.16, 1.7, 0.7, 1.1],
        alpha: [0, 0, 0.08, 1, 0.4, 0.8, 0.72, 0],
      },
      ...burst({
        shape: 'flame',
        tints: ['#ff5a1e', fire, '#ffc04a'],
        add: true,
        count: 12,
        reach: [26, 74],
        size: [0.7, 1.25],
        time: [0.04, 0.72],
        arc: [190, 350],
        y: 26,
        seed: 5,
      }),
      ...impact(['#ffb03a', '#fff0a8'], 0.06, 1.05),
      ...burst({
        shape: 'puff',
        tints: ['#6a4a52'],
        count: 4,
        reach: [50, 84],
        size: [0.4, 0.7],
        time: [0.3, 0.8],
        arc: [230, 310],
        seed: 9,
      }),
    ],
    0.8,
    0.14,
  ),
  ice: once(
    [
      flash('glow', '#8fe0ff', [0.02, 0.6], [0.9, 1.5]),
      ...[-44, -22, 0, 22, 44].map(
        (x, i): Spark => ({
          shape: 'shard',
          tint: i % 2 ? '#a8eaff' : '#d8f8ff',
          x,
          y: 46,
          turn: x * 0.55,
          sx: [0.04 * i, 0.4, 0.04 * i + 0.1, 1.2],
          sy: [0.04 * i, 0, 0.04 * i + 0.1, 1.5 - Math.abs(x) * 0.012],
          moveY: [0.04 * i, 30, 0.04 * i + 0.1, -14],
          alpha: [0.04 * i, 0, 0.04 * i + 0.03, 1, 0.52, 1, 0.66, 0],
        }),
      ),
      ...burst({
        shape: 'spark',
        tints: ['#ffffff', '#b8f0ff'],
        add: true,
        count: 10,
        reach: [30, 80],
        size: [0.25, 0.5],
        time: [0.14, 0.7],
        seed: 7,
      }),
    ],
    0.72,
    0.16,
  ),
  thunder: once(
    [
      ...[0, 0.1, 0.22].map((from, i) =>
        flash('bolt', i === 1 ? '#ffffff' : '#ffe87a', [from, from + 0.14], [1.15, 1.2], {
          x: (i - 1) * 20,
          y: 48,
          ...(i === 1 && { sx: [0, -1.15] }),
        }),
      ),
      flash('glow', '#9fb0ff', [0, 0.4], [1, 2]),
      ...impact(['#ffe87a', '#ffffff'], 0.08, 1.05),
    ],
    0.48,
    0.1,
  ),
  wind: once(
    [
      ...[0, 120, 240].map((turn, i) =>
        flash('slash', i ? '#b8f5d8' : '#ffffff', [0, 0.62], [0.6, 1.35], { turn, spin: [0, 0, 0.62, 420] }),
      ),
      ...burst({
        shape: 'streak',
        tints: ['#d8ffec', '#8fe8c0'],
        add: true,
        count: 10,
        reach: [30, 86],
        size: [0.3, 0.6],
        time: [0.06, 0.62],
        aim: true,
        seed: 3,
      }),
    ],
    0.64,
    0.2,
  ),
  dark: once(
    [
      {
        shape: 'glow',
        tint: '#3a1a66',
        size: [0, 0.4, 0.2, 1.7, 0.7, 1.2],
        alpha: [0, 0, 0.1, 0.95, 0.45, 0.85, 0.7, 0],
      },
      {
        shape: 'rune',
        tint: '#c06aff',
        add: true,
        size: [0, 0.3, 0.24, 0.95, 0.7, 1.05],
        spin: [0, 0, 0.7, 140],
        alpha: [0, 0, 0.1, 1, 0.5, 1, 0.7, 0],
      },
      ...burst({
        shape: 'flame',
        tints: ['#7a3ad0', '#c06aff'],
        add: true,
        count: 9,
        reach: [30, 72],
        size: [0.5, 0.9],
        time: [0.1, 0.7],
        arc: [180, 360],
        seed: 4,
      }),
      ...impact(['#c06aff', '#f0c8ff'], 0.2, 0.85),
    ],
    0.74,
    0.22,
  ),
  star: once(
    [
      {
        shape: 'rune',
        tint: gold,
        add: true,
        y: 50,
        sx: [0, 0.3, 0.3, 1.3],
        sy: [0, 0.1, 0.3, 0.46],
        spin: [0, 0],
        alpha: [0, 0, 0.1, 1, 0.7, 1, 0.95, 0],
      },
      ...[-52, 40, -10].map(
        (x, i): Spark => ({
          shape: 'star',
          tint: i === 2 ? '#ffffff' : gold,
          add: true,
          x,
          size: [0, 1.5 + i * 0.4],
          moveX: [0.1 * i, 90, 0.1 * i + 0.2, 0],
          moveY: [0.1 * i, -190, 0.1 * i + 0.2, 20],
          spin: [0.1 * i, 0, 0.1 * i + 0.2, 260],
          alpha: [0.1 * i, 0, 0.1 * i + 0.04, 1, 0.1 * i + 0.22, 1, 0.1 * i + 0.26, 0],
        }),
      ),
      ...impact([gold, '#ffffff'], 0.38, 1.5),
      ...burst({
        shape: 'star',
        tints: [gold, pale],
        count: 9,
        reach: [50, 110],
        size: [0.3, 0.6],
        time: [0.38, 0.95],
        drop: 30,
        spin: 260,
        seed: 2,
      }),
    ],
    1,
    0.4,
  ),

  // Help and harm that lasts
  heal: once(
    [
      ...pillars('#6fe08a', '#d8ffcf'),
      ...rise({
        shape: 'plus',
        tints: ['#8ff0a0', '#e0ffd8'],
        count: 8,
        wide: 48,
        way: [52, -72],
        size: [0.6, 1.1],
        seconds: 0.98,
        once: true,
        seed: 3,
      }),
    ],
    1,
    0.25,
  ),
  buff: {
    seconds: 1.2,
    sparks: [
      {
        shape: 'ring',
        tint: gold,
        add: true,
        y: 56,
        sx: [0, 0.95, 0.6, 1.05, 1.2, 0.95],
        sy: [0, 0.3],
        alpha: [0, 0.9],
      },
      ...rise({
        shape: 'chevron',
        tints: [gold, pale],
        add: true,
        count: 6,
        wide: 40,
        way: [50, -44],
        size: [0.5, 0.8],
        seconds: 1.2,
        seed: 2,
      }),
    ],
  },
  debuff: {
    seconds: 1.2,
    sparks: [
      {
        shape: 'ring',
        tint: '#b06ae0',
        add: true,
        y: 56,
        sx: [0, 1.05, 0.6, 0.95, 1.2, 1.05],
        sy: [0, 0.3],
        alpha: [0, 0.9],
      },
      ...rise({
        shape: 'chevron',
        tints: ['#c07af0', '#7a4ac0'],
        count: 6,
        wide: 40,
        way: [-50, 46],
        size: [0.5, 0.8],
        seconds: 1.2,
        seed: 5,
      }).map(s => ({ ...s, turn: 180 })),
    ],
  },
  guard: {
    seconds: 1.6,
    sparks: [
      {
        shape: 'bubble',
        tint: '#8fd4ff',
        add: true,
        size: [0, 1.25, 0.8, 1.32, 1.6, 1.25],
        alpha: [0, 0.75, 0.8, 0.95, 1.6, 0.75],
      },
      {
        shape: 'spark',
        tint: '#ffffff',
        add: true,
        x: -40,
        y: -46,
        size: [0, 0.2, 0.4, 0.7, 0.8, 0.2],
        alpha: [0, 0, 0.4, 1, 0.8, 0],
      },
      {
        shape: 'spark',
        tint: '#ffffff',
        add: true,
        x: 46,
        y: 30,
        size: [0.8, 0.2, 1.2, 0.6, 1.6, 0.2],
        alpha: [0.8, 0, 1.2, 1, 1.6, 0],
      },
    ],
  },

  // What flies
  bulletArrow: bullet('arrow', '#ffe6a0', '#ffffff'),
  bulletMagic: bullet('spark', '#a86aff', '#f0d8ff'),
  bulletLight: bullet('star', '#ffd45e', '#ffffff'),
  bulletFire: bullet('flame', fire, '#ffe08a'),

  // Around heroes: one layer below the feet, one above
  zhenHero_down: circle('#4fa8ff', '#c8ecff'),
  zhenHero_up: motes('#4fa8ff', '#c8ecff', ['dot', 'spark']),
  shenHero_down: circle('#ffb62e', '#fff0a8'),
  shenHero_up: motes('#ffb62e', '#fff0a8', ['dot', 'spark']),
  devilHero_down: circle('#e0405a', '#ffb0a0'),
  devilHero_up: motes('#e0405a', '#ffb0a0', ['flame', 'dot']),
  boss_effect_down: circle('#8a2a8f', '#ff7a9a'),
  boss_effect_up: motes('#8a2a8f', '#ff7a9a', ['flame']),

  // On panels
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

/** Names that the game uses for some of them. */
export const names: Readonly<Record<string, string>> = {
  qianghua: 'strengthen',
  intensify: 'strengthen',
  effectFire: 'flames',
  alwayschargeanim: 'sparkle',
  effect_powerUp: 'powerUp',
  effect_heroLvUp: 'levelUp',
  effect_lvUp: 'levelUp',
  effect_upgrade: 'levelUp',
  effect_particle: 'particles',
  effect_progress: 'progress',
  effect_hammer: 'hammer',
  effect_task: 'sparkle',
  effect_damage: 'hit',
  attack01: 'slash',
  hudun100: 'guard',
  hudun200: 'guard',
  daojuguang: 'shine',
  functionOpen_down: 'shine',
  vortexEff: 'vortex',
  liuxing1: 'meteorGold',
  liuxing2: 'meteorBlue',
  touchEffect: 'touch',
  tx_xingxingfang: 'starIn',
  tx_jiesuanjipo: 'smash',
};
