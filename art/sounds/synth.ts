// Sounds as layers of swept tones and filtered noise. Everything is worked out from time alone.
import type { SoundData } from '~/engine/sources';

export const RATE = 22_050;

interface Layer {
  /** Start in seconds. */
  at?: number;
  seconds: number;
  gain: number;
  /** Seconds until full strength. */
  attack?: number;
  /** How quickly it dies away; higher is shorter. */
  fade?: number;
}

/** A tone that may slide from one pitch to another. */
export interface Tone extends Layer {
  from: number;
  to?: number;
  /** Strength of each overtone: [times the pitch, strength, extra fading]. */
  over?: readonly (readonly [number, number, number?])[];
  /** Swing of the pitch: times a second, share. */
  swing?: readonly [number, number];
}

/** Noise around a pitch that may slide. */
export interface Hiss extends Layer {
  hiss: number;
  to?: number;
  /** 0 wide, 1 whistling. */
  narrow?: number;
}

export type Voice = Tone | Hiss;

/** Overtones of some instruments. */
export const bell = [
  [1, 1],
  [2.76, 0.34, 3],
  [5.4, 0.14, 6],
] as const;
export const string = [
  [1, 1],
  [2, 0.5, 1.5],
  [3, 0.24, 3],
  [4, 0.12, 4],
  [5, 0.06, 5],
] as const;
export const brass = [
  [1, 1],
  [2, 0.7],
  [3, 0.5, 0.6],
  [4, 0.3, 1],
  [5, 0.16, 1.4],
] as const;

/** Noise that is the same every time. */
export function noise(seed: number): () => number {
  let state = seed | 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return state / 2147483648;
  };
}

const envelope = (t: number, { seconds, attack = 0.003, fade = 4 }: Layer) =>
  t < attack ? t / attack : Math.exp((-fade * (t - attack)) / seconds) * Math.min(1, (seconds - t) / 0.012);

export function addTone(out: Float32Array, tone: Tone): void {
  const { at = 0, seconds, gain, from, to = from, over = [[1, 1]], swing } = tone;
  const start = Math.round(at * RATE);
  const length = Math.min(Math.round(seconds * RATE), out.length - start);
  for (const [times, strength, extra = 0] of over) {
    let phase = 0;
    for (let i = 0; i < length; i++) {
      const t = i / RATE;
      const pitch =
        from * (to / from) ** (t / seconds) * (swing ? 1 + swing[1] * Math.sin(6.283 * swing[0] * t) : 1);
      phase += (6.283185 * pitch * times) / RATE;
      out[start + i]! +=
        Math.sin(phase) * strength * gain * envelope(t, tone) * (extra ? Math.exp(-extra * t) : 1);
    }
  }
}

export function addHiss(out: Float32Array, hiss: Hiss, seed = 7): void {
  const { at = 0, seconds, gain, hiss: from, to = from, narrow = 0.5 } = hiss;
  const start = Math.round(at * RATE);
  const length = Math.min(Math.round(seconds * RATE), out.length - start);
  const next = noise(seed * 7919 + 13);
  const damp = 1.6 * (1 - narrow * 0.94);
  let low = 0;
  let band = 0;
  for (let i = 0; i < length; i++) {
    const t = i / RATE;
    const f = 2 * Math.sin((Math.PI * Math.min(from * (to / from) ** (t / seconds), RATE / 6.5)) / RATE);
    const high = next() - low - damp * band;
    band += f * high;
    low += f * band;
    out[start + i]! += band * gain * envelope(t, hiss);
  }
}

/** Mixes voices and brings the loudest moment to `peak`. */
export function mix(voices: readonly Voice[], peak: number): SoundData {
  const seconds = Math.max(...voices.map(({ at = 0, seconds }) => at + seconds));
  const out = new Float32Array(Math.ceil(seconds * RATE) + 64);
  voices.forEach((voice, i) => {
    if ('hiss' in voice) addHiss(out, voice, i + 1);
    else addTone(out, voice);
  });
  return { rate: RATE, channels: [level(out, peak)] };
}

export function level(out: Float32Array<ArrayBuffer>, peak: number): Float32Array<ArrayBuffer> {
  let top = 0;
  for (let i = 0; i < out.length; i++) top = Math.max(top, Math.abs(out[i]!));
  const gain = top ? peak / top : 0;
  for (let i = 0; i < out.length; i++) out[i]! *= gain;
  return out;
}

/** Pitch of a key, 69 being the a of 440. */
export const pitch = (key: number) => 440 * 2 ** ((key - 69) / 12);
