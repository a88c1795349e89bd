// The short sounds: what is tapped, won and struck.
import { bell, brass, pitch, string, type Tone, type Voice } from './synth';

/**
 * The type of a voice's `over` without `undefined`, so `run` insists on getting one.
 */
type Over = NonNullable<Tone['over']>;

/** Notes one after the other, each ringing on. */
const run = (
  keys: readonly number[],
  step: number,
  seconds: number,
  gain: number,
  over: Over,
  at = 0,
  fade = 5,
): Voice[] => keys.map((key, i) => ({ at: at + i * step, seconds, gain, from: pitch(key), over, fade }));

/**
 * A dull blow: the tone drops from 190 to 52 within its 0.2 seconds. `gain` weighs it against the
 * other voices of its clip, and `at` delays it, as in the two helpers below.
 */
const thump = (gain: number, at = 0): Voice => ({ at, seconds: 0.2, gain, from: 190, to: 52, fade: 5 });
/**
 * Noise in place of a tone: `hiss` stands where a tone has `from`, and `to` is again where it
 * ends.
 */
const crack = (gain: number, at = 0): Voice => ({
  at,
  seconds: 0.12,
  gain,
  hiss: 2400,
  to: 500,
  narrow: 0.2,
  fade: 7,
});
/**
 * The attack is a share of the length, so long and short sweeps swell alike: 0.24 seconds give
 * 0.096 of rising, 1.5 seconds give 0.6. With `from` below `to` it sweeps upwards, as for a panel
 * that opens, and the other way round for one that closes.
 */
const whoosh = (gain: number, seconds: number, from: number, to: number, at = 0): Voice => ({
  at,
  seconds,
  gain,
  hiss: from,
  to,
  narrow: 0.62,
  attack: seconds * 0.4,
  fade: 3,
});

interface Clip {
  /**
   * The gains count against one another and not as final loudness, since `compose` hands `peak` to
   * `mix` beside them; so one may pass 1, as the thump of `worldMap_seal` does with 1.2.
   */
  voices: readonly Voice[];
  /** How loud its loudest moment is, from 0 to 1. */
  peak: number;
}

/**
 * A key is the last part of a path as `nameOf` cuts it out, so "audio/ui/button_click" finds
 * `button_click`; a piece of music of the same name would go first. Within a clip the voices are
 * placed by their own `at`, not by their order in the list, and a `run` with a step of 0 is a
 * chord.
 */
export const clips: Readonly<Record<string, Clip>> = {
  button_click: {
    peak: 0.32,
    voices: [
      {
        seconds: 0.07,
        gain: 1,
        from: 980,
        to: 640,
        fade: 6,
        over: [
          [1, 1],
          [2.4, 0.25, 40],
        ],
      },
      { seconds: 0.014, gain: 0.5, hiss: 3000, narrow: 0.2 },
    ],
  },
  panelOpen: {
    peak: 0.26,
    voices: [whoosh(0.5, 0.24, 420, 2200), ...run([74, 81], 0.06, 0.3, 0.5, string, 0.05)],
  },
  panelOut: {
    peak: 0.22,
    voices: [whoosh(0.5, 0.2, 2000, 420), ...run([81, 74], 0.05, 0.24, 0.45, string, 0.01)],
  },
  sureLogin: {
    peak: 0.42,
    voices: [
      thump(0.3),
      ...run([62, 69, 74, 78], 0.08, 0.9, 0.5, string),
      ...run([86], 0, 1.1, 0.25, bell, 0.3),
    ],
  },
  reward: {
    peak: 0.42,
    voices: [...run([74, 78, 81, 86], 0.075, 0.7, 0.5, bell), ...run([93, 98], 0.06, 0.5, 0.14, bell, 0.34)],
  },
  coins: {
    peak: 0.2,
    voices: [0, 0.05, 0.09, 0.15, 0.19, 0.26, 0.34].map(
      (at, i): Voice => ({
        at,
        seconds: 0.22,
        gain: 0.7 - i * 0.06,
        from: 2350 + ((i * 7) % 5) * 190,
        fade: 6,
        over: [
          [1, 1],
          [1.52, 0.7, 8],
          [2.31, 0.3, 14],
        ],
      }),
    ),
  },
  // Bars that fill and numbers that rise, a card that turns, a light that runs on
  rise: { peak: 0.16, voices: run([74, 76, 78, 81], 0.07, 0.2, 0.4, string) },
  flip: { peak: 0.2, voices: [whoosh(0.5, 0.14, 700, 2600), crack(0.2, 0.1)] },
  // Light gathers before a draw; then a card of each grade, from 2
  summoning: {
    peak: 0.42,
    voices: [
      whoosh(0.7, 1.5, 240, 3200),
      ...run([50, 57, 62, 66, 69, 74, 78, 81], 0.17, 0.6, 0.3, string, 0.1),
      thump(0.9, 1.5),
      ...run([86, 90, 93], 0.05, 1, 0.24, bell, 1.5),
    ],
  },
  ...Object.fromEntries(
    [[74], [74, 78], [74, 78, 81], [74, 78, 81, 86], [74, 78, 81, 86, 90], [74, 78, 81, 86, 90, 93, 98]].map(
      (keys, i) => {
        // `i` counts from 0 and the names from 2, so the seven lists give `card2` to `card8`, and
        // the chord with its blow comes in from `card6` on.
        const isGreat = i > 3;
        // The step of 0 lets the four brass notes start together, 0.05 seconds after the blow and
        // the first bell. For the lower grades the empty list adds nothing to the spread below.
        const chord = isGreat ? [...run([62, 69, 74, 78], 0, 1.2, 0.3, brass, 0.05, 3), thump(0.7)] : [];
        // Each grade is louder by 0.05 than the one before, from 0.2 for `card2` to 0.5 for
        // `card8`, and its run of bells grows with its list, from one note to seven.
        return [
          `card${i + 2}`,
          { peak: 0.2 + 0.05 * i, voices: [...run(keys, 0.07, 0.6, 0.45, bell), ...chord] },
        ];
      },
    ),
  ),
  tick: { peak: 0.17, voices: run([86], 0, 0.09, 0.5, bell, 0, 8) },
  levelUp: {
    peak: 0.5,
    voices: [
      ...run([62, 66, 69, 74], 0.09, 0.4, 0.45, brass),
      ...run([74, 78, 81], 0, 1.1, 0.34, brass, 0.4, 3),
      ...run([86, 90, 93, 98], 0.06, 0.7, 0.2, bell, 0.44),
      thump(0.6, 0.4),
    ],
  },
  success: {
    peak: 0.52,
    voices: [
      ...run([69, 69, 69], 0.11, 0.14, 0.5, brass),
      ...run([74, 78, 81], 0, 0.5, 0.36, brass, 0.33, 2),
      ...run([76, 79, 83], 0, 0.4, 0.34, brass, 0.72, 2),
      ...run([78, 81, 86], 0, 1.5, 0.38, brass, 1.02, 3),
      thump(0.7, 0.33),
      thump(0.9, 1.02),
      ...run([93, 98, 102], 0.08, 0.9, 0.14, bell, 1.1),
    ],
  },
  failure: {
    peak: 0.4,
    voices: [
      ...run([66, 64, 62, 59], 0.26, 0.9, 0.5, string, 0, 3),
      ...run([47, 50], 0, 1.6, 0.4, string, 0.78, 3),
      thump(0.4, 0.78),
    ],
  },
  // Heard on the road all day long
  Battleblow: { peak: 0.2, voices: [thump(1), crack(0.9)] },
  // Heard when the blow lands
  sword: {
    peak: 0.42,
    voices: [
      whoosh(0.8, 0.12, 900, 3000),
      {
        at: 0.03,
        seconds: 0.34,
        gain: 0.26,
        from: 2480,
        fade: 7,
        over: [
          [1, 1],
          [1.41, 0.8, 6],
          [2.17, 0.5, 10],
        ],
      },
      crack(0.7, 0.03),
      thump(0.5, 0.03),
    ],
  },
  arrow: {
    peak: 0.38,
    voices: [
      { seconds: 0.1, gain: 0.5, from: 240, to: 150, over: string },
      whoosh(0.8, 0.22, 1400, 2800, 0.02),
      thump(0.7, 0.2),
      crack(0.6, 0.2),
    ],
  },
  magic: {
    peak: 0.24,
    voices: [
      {
        seconds: 0.5,
        gain: 0.4,
        from: 330,
        to: 1180,
        attack: 0.1,
        swing: [17, 0.03],
        over: [
          [1, 1],
          [2, 0.4],
        ],
      },
      ...run([86, 91, 95, 98], 0.05, 0.5, 0.24, bell, 0.2),
      whoosh(0.4, 0.5, 700, 3000),
      thump(0.5, 0.42),
    ],
  },
  heal: {
    peak: 0.36,
    voices: [
      ...run([69, 74, 78, 81, 86], 0.085, 0.8, 0.4, bell),
      { seconds: 0.9, gain: 0.2, from: 294, to: 440, attack: 0.3, fade: 2 },
    ],
  },
  worldMap_seal: {
    peak: 0.5,
    voices: [
      whoosh(0.4, 0.14, 1600, 600),
      thump(1.2, 0.13),
      crack(0.5, 0.13),
      { at: 0.14, seconds: 0.3, gain: 0.2, hiss: 420, narrow: 0.3, fade: 7 },
    ],
  },
  bjzxq: { peak: 0.36, voices: run([81, 86, 90], 0.09, 0.7, 0.5, bell) },
  charm: {
    peak: 0.36,
    voices: [
      ...run([74, 76, 78, 81, 83, 86, 88, 90], 0.05, 0.8, 0.4, string),
      ...run([98], 0, 0.8, 0.2, bell, 0.42),
    ],
  },
};
