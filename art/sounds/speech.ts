// Voices without words: a few syllables, each hero with a pitch and a melody of their own.
import type { SoundData } from '~/engine/sources';
import { level, noise, RATE } from './synth';

/** First two resonances of the mouth for a, e, i, o, u. */
const vowels = [
  [800, 1250],
  [480, 1900],
  [320, 2250],
  [480, 900],
  [340, 800],
] as const;

interface Mouth {
  low: number;
  band: number;
}

function resonate(mouth: Mouth, input: number, pitch: number, damp: number): number {
  const f = 2 * Math.sin((Math.PI * pitch) / RATE);
  const high = input - mouth.low - damp * mouth.band;
  mouth.band += f * high;
  mouth.low += f * mouth.band;
  return mouth.band;
}

/** `high` runs from 0, a deep man's voice, to 1, a child's. */
function speak(seed: number, high: number, syllables: number, shout: boolean): SoundData {
  const next = noise(seed * 104_729 + 17);
  const pick = (from: number, to: number) => from + ((next() + 1) / 2) * (to - from);
  for (let i = 0; i < 8; i++) next();
  const length = shout ? 0.26 : 0.15;
  const out = new Float32Array(Math.ceil((syllables * length + 0.06) * RATE));
  const base = 120 * 2 ** (high * 1.25);
  const mouths = [0, 1, 2].map(() => ({ low: 0, band: 0 }));
  let phase = 0;
  for (let s = 0; s < syllables; s++) {
    const [first, second] = vowels[shout ? 0 : Math.floor(pick(0, 4.99))]!;
    const from = base * pick(0.92, 1.2) * (shout ? 1.25 : 1);
    const to = from * (s === syllables - 1 ? 0.84 : pick(0.94, 1.1));
    const size = 1 + high * 0.22;
    const count = Math.round(length * RATE);
    for (let i = 0; i < count; i++) {
      const t = i / count;
      phase += (from + (to - from) * t) / RATE;
      phase -= Math.floor(phase);
      const breath = next() * (t < 0.16 ? 0.5 : 0.05);
      const source = (1 - 2 * phase) * 0.8 + breath;
      const voice =
        resonate(mouths[0]!, source, first * size, 0.16) +
        resonate(mouths[1]!, source, second * size, 0.12) * 0.6 +
        resonate(mouths[2]!, source, 2700 * size, 0.16) * 0.16;
      const shape = Math.min(1, t / 0.12) * Math.min(1, (1 - t) / (shout ? 0.7 : 0.3));
      out[s * count + i]! += voice * shape;
    }
  }
  return { rate: RATE, channels: [level(out, shout ? 0.34 : 0.3)] };
}

/** A hero's greeting. */
export const greeting = (hero: number, high: number) => speak(hero, high, 3 + (hero % 3), false);

/** A shout in battle. */
export const shout = (number: number, high: number) => speak(number + 50, high, 1, true);
