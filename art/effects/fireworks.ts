/*
 * Builds two one-shot explosions by layering flashes, impacts and bursts, each with its own time
 * window inside the length given to once. Crackers turns five points into staggered pops: point i
 * starts at 0.07 * i, so the last starts at 0.28 and its sparks run to 0.78, within the 0.9 s. The
 * impacts get their place by a map that overwrites x and y, while burst takes the place as an
 * option. A longer stagger or more points needs a longer total, as does any later window in
 * thunder, whose puffs run to 1 of 1.05 s.
 */
import { burst, type Effect, flash } from './build';
import { fire, gold, impact, once, pale } from './common';

const red = '#ff5a3c';

/** What bursts when the festival's beast is hunted; the origin is where it lands. */
export const fireworks: Readonly<Record<string, Effect>> = {
  /** A string of crackers, one after the other. */
  crackers: once(
    [
      ...[
        [-40, 16],
        [26, -26],
        [-8, 30],
        [44, 24],
        [-30, -34],
      ].flatMap(([x, y], i) => [
        ...impact([red, pale], 0.07 * i, 0.55).map(spark => ({ ...spark, x: x!, y: y! })),
        ...burst({
          shape: 'spark',
          tints: [gold, pale, red],
          add: true,
          count: 6,
          reach: [24, 62],
          size: [0.25, 0.5],
          time: [0.07 * i, 0.07 * i + 0.5],
          drop: 26,
          x: x!,
          y: y!,
          seed: 3 + i,
        }),
      ]),
      ...burst({
        shape: 'puff',
        tints: ['#d8c8d8', '#b7a6c0'],
        count: 6,
        reach: [20, 70],
        size: [0.4, 0.8],
        time: [0.15, 0.85],
        seed: 9,
      }),
    ],
    0.9,
  ),
  /** One great thunder. */
  thunder: once(
    [
      flash('glow', '#ffffff', [0, 0.3], [1, 4.4]),
      flash('glow', fire, [0.05, 0.8], [1.4, 4]),
      flash('ring', pale, [0, 0.5], [0.4, 4.2]),
      flash('ring', red, [0.1, 0.65], [0.4, 3.4]),
      ...impact([gold, '#ffffff'], 0, 2),
      ...burst({
        shape: 'star',
        tints: [gold, pale, red],
        count: 16,
        reach: [80, 190],
        size: [0.35, 0.8],
        time: [0.02, 0.85],
        drop: 60,
        spin: 260,
        seed: 4,
      }),
      ...burst({
        shape: 'puff',
        tints: ['#6a5a72', '#8f7d94', '#cbbccc'],
        count: 12,
        reach: [40, 130],
        size: [0.7, 1.4],
        time: [0.1, 1],
        seed: 6,
      }),
    ],
    1.05,
  ),
};
