// Calm loops: plucked strings and a soft pad on five notes. What rings past the end goes on at the beginning.
import type { SoundData } from '~/engine/sources';
import { noise, pitch } from './synth';

/** Plucked strings have nothing above 8 kHz, so fewer samples do. */
const RATE = 16_000;

export interface Piece {
  /** Beats a minute; a bar has four. */
  tempo: number;
  bars: number;
  /** Lowest note of the scale, as a key: a D, or a B in minor, since all clips are in D. */
  root: number;
  scale: readonly number[];
  /** Steps of the chords' roots above the root, one for two bars, again and again. */
  chords: readonly number[];
  /** Share of half beats on which the melody speaks. */
  busy: number;
  /** Strength of drums. */
  drums: number;
  /** A running figure below the melody. */
  figure: boolean;
  seed: number;
}

const MAJOR = [0, 2, 4, 7, 9];
const MINOR = [0, 3, 5, 7, 10];

export const pieces: Readonly<Record<string, Piece>> = {
  BgmCity: {
    tempo: 76,
    bars: 24,
    root: 62,
    scale: MAJOR,
    chords: [0, 9, 5, 7],
    busy: 0.42,
    drums: 0,
    figure: true,
    seed: 21,
  },
  BgmFight: {
    tempo: 104,
    bars: 24,
    root: 59,
    scale: MINOR,
    chords: [0, 8, 3, 10],
    busy: 0.5,
    drums: 0.5,
    figure: true,
    seed: 34,
  },
  login: {
    tempo: 66,
    bars: 16,
    root: 62,
    scale: MAJOR,
    chords: [0, 5, 9, 7],
    busy: 0.34,
    drums: 0,
    figure: false,
    seed: 8,
  },
};

type Stereo = readonly [Float32Array<ArrayBuffer>, Float32Array<ArrayBuffer>];

/** Adds a sound at a moment of the loop; `side` from -1, left, to 1, right. */
function put([left, right]: Stereo, sound: Float32Array, at: number, gain: number, side: number): void {
  const length = left.length;
  const l = gain * Math.sqrt((1 - side) / 2);
  const r = gain * Math.sqrt((1 + side) / 2);
  let place = Math.round(at * RATE) % length;
  for (let i = 0; i < sound.length; i++) {
    const value = sound[i]!;
    left[place]! += value * l;
    right[place]! += value * r;
    if (++place === length) place = 0;
  }
}

/** Sine waves by turning a pointer, which costs two products a sample. */
function addSine(out: Float32Array, frequency: number, gain: number, fade: number): void {
  const step = (2 * Math.PI * frequency) / RATE;
  const shrink = Math.exp(-fade / RATE);
  const cos = Math.cos(step) * shrink;
  const sin = Math.sin(step) * shrink;
  let x = gain;
  let y = 0;
  for (let i = 0; i < out.length; i++) {
    out[i]! += y;
    const next = x * cos - y * sin;
    y = x * sin + y * cos;
    x = next;
  }
}

/** A plucked string: high overtones die first. */
function pluck(key: number): Float32Array {
  const out = new Float32Array(Math.round(1.7 * RATE));
  const f = pitch(key);
  [1, 0.42, 0.22, 0.1, 0.05].forEach((gain, i) => {
    if (f * (i + 1) < 5000) addSine(out, f * (i + 1) * (1 + i * i * 0.0003), gain, 2.1 + i * 2.3 + f / 900);
  });
  return edges(out, 0.004, 0.2);
}

/** A breath of three voices, each slightly out of tune with itself. */
function pad(keys: readonly number[], seconds: number): Float32Array {
  const out = new Float32Array(Math.round(seconds * RATE));
  for (const key of keys)
    for (const [times, gain] of [
      [0.9985, 0.5],
      [1.0015, 0.5],
      [2.001, 0.12],
    ] as const)
      addSine(out, pitch(key) * times, gain, 0);
  return edges(out, seconds * 0.42, seconds * 0.45);
}

function edges(out: Float32Array, rise: number, fall: number): Float32Array {
  const up = rise * RATE;
  const down = fall * RATE;
  for (let i = 0; i < up; i++) out[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / up);
  for (let i = 0; i < down; i++) out[out.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / down);
  return out;
}

function drum(): Float32Array {
  const out = new Float32Array(Math.round(0.4 * RATE));
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    phase += (2 * Math.PI * (52 + 74 * Math.exp(-t * 26))) / RATE;
    out[i] = Math.sin(phase) * Math.exp(-t * 11);
  }
  return edges(out, 0.002, 0.05);
}

function shaker(): Float32Array {
  const next = noise(99);
  const out = new Float32Array(Math.round(0.07 * RATE));
  let before = 0;
  for (let i = 0; i < out.length; i++) {
    const value = next();
    out[i] = (value - before) * 0.5 * Math.exp((-i / RATE) * 60);
    before = value;
  }
  return edges(out, 0.006, 0.01);
}

/** Echoes that run around the loop, so that the seam can't be heard. */
function* echo(tracks: Stereo, seconds: number, gain: number): Generator<undefined, void> {
  const [left, right] = tracks;
  const shift = Math.round(seconds * RATE);
  const dry = [left.slice(), right.slice()] as const;
  for (let turn = 1; turn <= 3; turn++) {
    const strength = gain ** turn;
    // Each echo comes from the other side.
    const from = turn % 2 ? [dry[1], dry[0]] : dry;
    for (let c = 0; c < 2; c++) {
      yield;
      const source = from[c]!;
      const target = tracks[c]!;
      let place = (shift * turn) % source.length;
      for (let i = 0; i < source.length; i++) {
        target[place]! += source[i]! * strength;
        if (++place === source.length) place = 0;
      }
    }
  }
}

/**
 * Composes and plays a piece; the same seed gives the same music. Pauses every few milliseconds, so that it can
 * be made while the game runs.
 */
export function* composing({
  tempo,
  bars,
  root,
  scale,
  chords,
  busy,
  drums,
  figure,
  seed,
}: Piece): Generator<undefined, SoundData> {
  const beat = 60 / tempo;
  const length = Math.round(bars * 4 * beat * RATE);
  const tracks: Stereo = [new Float32Array(length), new Float32Array(length)];
  const next = noise(seed * 7907 + 5);
  for (let i = 0; i < 9; i++) next();
  const chance = () => (next() + 1) / 2;
  const strings = new Map<number, Float32Array>();
  const breaths = new Map<number, Float32Array>();
  const play = (key: number, at: number, gain: number, side: number) => {
    let sound = strings.get(key);
    if (!sound) {
      sound = pluck(key);
      strings.set(key, sound);
    }
    put(tracks, sound, at, gain, side);
  };
  const key = (step: number) => root + scale[((step % 5) + 5) % 5]! + 12 * Math.floor(step / 5);
  /** The note of the scale that lies nearest to a chord's. */
  const inScale = (wanted: number) => {
    const tone = ((wanted % 12) + 12) % 12;
    return scale.reduce((best, note) => (Math.abs(note - tone) < Math.abs(best - tone) ? note : best));
  };

  for (let bar = 0; bar < bars; bar += 2) {
    const chord = chords[(bar / 2) % chords.length]!;
    const low = root - 12 + (chord > 6 ? chord - 12 : chord);
    const fifth = inScale(chord + 7);
    let breath = breaths.get(chord);
    if (!breath) {
      breath = pad([low, low + 12, root + fifth, root + inScale(chord + 4)], beat * 11);
      breaths.set(chord, breath);
      yield;
    }
    put(tracks, breath, bar * 4 * beat + length / RATE - beat * 1.5, 0.1, bar % 4 ? 0.25 : -0.25);
    yield;
    if (!figure) continue;
    // Broken chords, softer where the melody is busy.
    for (let half = 0; half < 16; half++) {
      if (half % 4 === 3 || (half % 2 && chance() < 0.45)) continue;
      const notes = [low, root - 12 + fifth, low + 12, root + inScale(chord + 4)];
      play(notes[(half >> 1) % 4]!, (bar * 4 + half / 2) * beat, 0.1 + 0.03 * chance(), -0.4);
    }
  }

  // Four bars of melody, the same with another ending, four bars of rest; then a new thought.
  let thought: { half: number; step: number }[] = [];
  for (let phrase = 0; phrase * 4 < bars; phrase++) {
    if (phrase % 3 === 2) continue;
    const kept = phrase % 3 ? thought.filter(({ half }) => half < 16) : [];
    let step = kept[kept.length - 1]?.step ?? 3 + Math.floor(chance() * 4);
    thought = kept;
    for (let half = kept.length ? 16 : 0; half < 26; half++) {
      if (chance() > (half % 4 === 0 ? busy + 0.3 : half % 2 ? busy * 0.45 : busy)) continue;
      step = Math.max(1, Math.min(10, step + Math.round((chance() - 0.5) * 4)));
      thought.push({ half, step });
    }
    // Home at last.
    thought.push({ half: 28, step: step > 7 ? 10 : 5 });
    yield;
    for (const { half, step: at } of thought) {
      const time = (phrase * 16 + half / 2 + 0.01 * chance()) * beat;
      const high = root < 60 ? 12 : 0;
      play(key(at) + high, time, 0.2 + 0.06 * chance(), 0.3);
      if (chance() < 0.16) play(key(at + 2) + high, time + 0.03, 0.1, 0.45);
    }
  }

  if (drums) {
    const deep = drum();
    const light = shaker();
    for (let at = 0; at < bars * 4; at++) {
      if (at % 4 === 0 || at % 8 === 5) put(tracks, deep, at * beat, 0.62 * drums, 0);
      if (at % 8 === 7) put(tracks, deep, (at + 0.5) * beat, 0.34 * drums, 0.1);
      for (const half of [0, 0.5]) put(tracks, light, (at + half) * beat, (half ? 0.2 : 0.1) * drums, 0.5);
    }
  }
  yield* echo(tracks, beat * 0.75, 0.32);
  yield;

  let top = 0;
  for (const track of tracks) for (let i = 0; i < length; i++) top = Math.max(top, Math.abs(track[i]!));
  for (const track of tracks) for (let i = 0; i < length; i++) track[i]! *= 0.5 / top;
  return { rate: RATE, channels: [...tracks] };
}
