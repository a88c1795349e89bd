import { type Effect, rise } from './build';
import { fire, gold, once, pale, pillars } from './common';
import type { Shape } from './shapes';

const AURA = 1.6;

/** A coloured ring under the feet: added light would turn white on bright ground. */
const circle = (tint: string, bright: string): Effect => ({
  seconds: AURA,
  sparks: [
    {
      shape: 'glow',
      tint,
      sx: [0, 1.3, AURA / 2, 1.5, AURA, 1.3],
      sy: [0, 0.42],
      alpha: [0, 0.6, AURA / 2, 0.85, AURA, 0.6],
    },
    {
      shape: 'ring',
      tint: bright,
      sx: [0, 1.15],
      sy: [0, 0.36],
      alpha: [0, 0.5, AURA / 2, 0.8, AURA, 0.5],
    },
  ],
  width: 150,
  height: 60,
});

/** Small lights that rise from it on both sides of the figure, clear of its face. */
const motes = (tint: string, bright: string, shapes: readonly Shape[]): Effect => ({
  seconds: AURA,
  sparks: shapes.flatMap((shape, i) =>
    rise({
      shape,
      tints: [tint, bright],
      count: 6,
      wide: 66,
      free: 42,
      way: [4, -110],
      size: [0.16, 0.4],
      seconds: AURA,
      seed: 2 + i,
    }),
  ),
  width: 150,
  height: 150,
});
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

/** A ball of light around whom it guards; `strength` is its share of full light. */
const bubble = (tint: string, strength = 1): Effect => ({
  seconds: 1.6,
  sparks: [
    {
      shape: 'bubble',
      tint,
      add: true,
      size: [0, 1.25, 0.8, 1.32, 1.6, 1.25],
      alpha: [0, 0.75 * strength, 0.8, 0.95 * strength, 1.6, 0.75 * strength],
    },
    {
      shape: 'spark',
      tint: '#ffffff',
      add: true,
      x: -40,
      y: -46,
      size: [0, 0.2, 0.4, 0.7, 0.8, 0.2],
      alpha: [0, 0, 0.4, strength, 0.8, 0],
    },
    {
      shape: 'spark',
      tint: '#ffffff',
      add: true,
      x: 46,
      y: 30,
      size: [0.8, 0.2, 1.2, 0.6, 1.6, 0.2],
      alpha: [0.8, 0, 1.2, strength, 1.6, 0],
    },
  ],
});

/** Help, harm and glows that last, and what flies from one to another. */
export const lasting: Readonly<Record<string, Effect>> = {
  /** Small lights that rise through the night, all over the screen. */
  embers: {
    seconds: 16,
    sparks: rise({
      shape: 'glow',
      tints: [gold, fire, pale],
      add: true,
      count: 22,
      wide: 330,
      way: [640, -520],
      size: [0.1, 0.24],
      seconds: 16,
    }),
    width: 640,
    height: 1136,
  },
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
  guard: bubble('#8fd4ff'),
  /** Strong heroes wear it all the time: they stay what one looks at. */
  heroShield: bubble('#ffc24a', 0.35),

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
};
