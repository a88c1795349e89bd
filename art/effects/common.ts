// What several effects are made of.
import { burst, type Effect, flash, type Spark } from './build';

export const gold = '#ffd45e';
export const pale = '#fff3c4';
export const fire = '#ff7a2e';

/** A flash with sparks, the way every blow ends. */
export const impact = (tints: readonly [string, string], from: number, size = 1): Spark[] => [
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

/**
 * A shaft of light with two rings spreading at its foot, the second 0.18 seconds later. The rings
 * grow far more in width than in height, so they seem to lie on the ground. The last key is at
 * 0.75 seconds, which the clip has to reach for the light to fade out.
 */
export const pillars = (tint: string, bright: string): Spark[] => [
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

/**
 * A missing or zero `hp` is left out altogether. Width and height are not set either, so
 * `effectBody` gives its 160 by 160.
 */
export const once = (sparks: readonly Spark[], seconds: number, hp?: number): Effect => ({
  seconds,
  sparks,
  ...(hp && { hp }),
});
