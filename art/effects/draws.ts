// The thrill of a draw: light that gathers, and what shines from a card by its grade.
import { quality } from '../skin/colors';
import { burst, type Effect, flash, rise, type Spark, scatter } from './build';
import { gold, once, pale } from './common';

/**
 * The second at which the gathered light bursts. Lights and slashes end by then, while rays and
 * the white flash start 0.1 earlier, so that no dark moment falls between.
 */
const GATHERED = 1.5;
const VIOLET = '#a884ff';

/**
 * One seeded row of numbers serves all the lights, three picks each: duration, distance, size.
 * Another pick in between, or another order, changes every light after it.
 */
const pick = scatter(31);
/** Lights that are drawn in from all sides, later ones faster. */
const inwards = Array.from({ length: 34 }, (_, i): Spark => {
  // In radians, about 137.5 degrees: the golden angle, which spreads the lights evenly round the
  // centre while neighbours in time come from different sides.
  const angle = i * 2.4;
  const from = 0.02 + (i / 34) * 0.95;
  // Starts run from 0.02 to about 0.94 seconds. Lights that would arrive after the burst are cut
  // to its moment and so have less time for their way.
  const to = Math.min(GATHERED, from + pick(0.4, 0.65));
  const far = pick(210, 330);
  // The place where the light starts; its keys lead from here to 0, the centre.
  const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far];
  return {
    shape: i % 3 ? 'dot' : 'spark',
    tint: [gold, VIOLET, pale][i % 3]!,
    add: true,
    moveX: [from, x, to, 0],
    moveY: [from, y, to, 0],
    size: [from, pick(0.5, 1), to, 0.2],
    alpha: [from, 0, from + 0.08, 1, to, 0.6, Math.min(to + 0.02, 1.6), 0],
  };
});

/** Before the cards: what was called comes through the gate. */
const summoning: Effect = {
  seconds: 2,
  width: 640,
  height: 640,
  sparks: [
    {
      shape: 'glow',
      tint: '#6a4af0',
      add: true,
      size: [0, 0.6, GATHERED, 3.6, 1.7, 7, 2, 8],
      alpha: [0, 0, 0.3, 0.8, GATHERED, 1, 2, 0],
    },
    ...[0, 1, 2].map(
      (i): Spark => ({
        shape: 'ring',
        tint: i % 2 ? gold : VIOLET,
        add: true,
        size: [0, 1.6 + i * 0.9, GATHERED, 1 + i * 0.4, 1.7, 3.5 + i],
        alpha: [0, 0, 0.2 + i * 0.15, 0.9, GATHERED, 1, 1.85, 0],
      }),
    ),
    ...[0, 120, 240].map(
      (turn, i): Spark => ({
        shape: 'slash',
        tint: i % 2 ? gold : '#c8a8ff',
        add: true,
        turn,
        spin: [0, 0, 0.8, 200, GATHERED, 620],
        size: [0, 2.2, GATHERED, 1.1],
        alpha: [0, 0, 0.2, 0.9, 1.4, 0.9, GATHERED, 0],
      }),
    ),
    ...inwards,
    ...Array.from(
      { length: 14 },
      (_, i): Spark => ({
        shape: 'ray',
        tint: i % 2 ? pale : gold,
        add: true,
        turn: (i * 360) / 14,
        size: [GATHERED - 0.1, 0.2, 1.7, 2.6, 2, 3],
        alpha: [GATHERED - 0.1, 0, 1.6, 0.9, 2, 0],
      }),
    ),
    flash('glow', '#ffffff', [GATHERED - 0.1, 2], [1, 9]),
  ],
};

/** A card's face comes into view: the better it is, the larger its light. */
const opened = (grade: number): Effect => {
  const { light, dark } = quality[grade]!;
  const isRare = grade >= 6;
  // Grade 2 gives 0.6 and grade 5 gives 0.96; the bonus for rare cards then makes a leap to 1.48
  // at grade 6 and 1.6 at grade 7. The number of sparks grows as well, from 6 to 16.
  const size = 0.6 + (grade - 2) * 0.12 + (isRare ? 0.4 : 0);
  return once(
    [
      flash('glow', dark, [0, 0.5], [0.8 * size, 2.1 * size]),
      flash('ring', light, [0, 0.5], [0.4 * size, 1.7 * size]),
      ...(isRare
        ? Array.from(
            { length: 10 },
            (_, i): Spark => ({
              shape: 'ray',
              tint: light,
              add: true,
              turn: i * 36,
              spin: [0, 0, 1, 40],
              size: [0, 0.2, 0.25, size * 0.9, 1, size],
              alpha: [0, 0, 0.12, 0.8, 0.5, 0.7, 1, 0],
            }),
          )
        : []),
      ...burst({
        shape: isRare ? 'star' : 'spark',
        tints: [light, pale, '#ffffff'],
        add: !isRare,
        count: 2 * grade + 2,
        reach: [50 * size, 96 * size],
        size: [0.3, 0.45 + grade * 0.06],
        time: [0.02, 0.9],
        drop: isRare ? 30 : 0,
        spin: 160,
        seed: grade,
      }),
    ],
    1,
  );
};

/** Stays round a rare card, which covers its middle. */
const halo = (grade: number): Effect => {
  const { light } = quality[grade]!;
  // The clip repeats, so the glow ends on the values it began with. The rising sparks keep 54 free
  // on each side of the middle and stay within 78, so they show beside the card and not behind it.
  return {
    seconds: 4,
    sparks: [
      {
        shape: 'glow',
        tint: light,
        add: true,
        sx: [0, 1.9, 2, 2.2, 4, 1.9],
        sy: [0, 2.3, 2, 2.6, 4, 2.3],
        alpha: [0, 0.8, 2, 1, 4, 0.8],
      },
      ...Array.from(
        { length: 12 },
        (_, i): Spark => ({
          shape: 'ray',
          tint: light,
          add: true,
          turn: i * 30,
          spin: [0, 0, 4, 30],
          size: [0, i % 2 ? 0.72 : 0.95],
          alpha: [0, 0.55],
        }),
      ),
      ...rise({
        shape: 'spark',
        tints: [light, pale],
        add: true,
        count: 10,
        wide: 78,
        free: 54,
        way: [78, -90],
        size: [0.3, 0.6],
        seconds: 4,
        seed: grade,
      }),
    ],
  };
};

/**
 * Each grade needs its entry in `quality`, which is read as soon as this module loads. The names
 * below are put together from these numbers, "cardOpen2" to "cardHalo7".
 */
const grades = [2, 3, 4, 5, 6, 7];

export const draws: Readonly<Record<string, Effect>> = {
  summoning,
  ...Object.fromEntries(grades.map(grade => [`cardOpen${grade}`, opened(grade)])),
  ...Object.fromEntries(grades.map(grade => [`cardHalo${grade}`, halo(grade)])),
};
