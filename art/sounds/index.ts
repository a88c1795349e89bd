/**
 * All sounds, made when first asked for:
 * - "audio/<name>": clips (`clips.ts`) and the music of city, battles and login (`music.ts`); a battle's own
 *   music without a piece of that name is the common one
 * - "audio/male/male_<n>", "audio/female/female_<n>": shouts; "Sound/hero<id>": a hero's greeting
 */
import type { SoundData, SoundSource } from '~/engine/sources';
import { member } from '../figures/cast';
import { parseLook } from '../figures/look';
import { clips } from './clips';
import { composing, type Piece, pieces } from './music';
import { greeting, shout } from './speech';
import { mix } from './synth';

const held = new Map<string, SoundData | undefined>();
const written = new Map<string, Promise<SoundData>>();
/** What will be wanted after a piece. */
const following: Readonly<Record<string, string>> = { login: 'BgmCity', BgmCity: 'BgmFight' };
const AHEAD = 3000;
/** Milliseconds between two strokes of the pen. */
const REST = 20;

/** Writes a piece a few milliseconds at a time, so that the game runs on meanwhile. */
async function write(piece: Piece): Promise<SoundData> {
  const work = composing(piece);
  let step = work.next();
  while (!step.done) {
    await new Promise(goOn => setTimeout(goOn, REST));
    step = work.next();
  }
  return step.value;
}

function music(name: string): Promise<SoundData> {
  const piece = written.get(name) ?? write(pieces[name]!);
  written.set(name, piece);
  const next = following[name];
  if (next && !written.has(next)) setTimeout(() => music(next), AHEAD);
  return piece;
}

/** How high a hero speaks, from the face: beards low, soft faces high. */
function voice(id: string): number {
  const one = member(id);
  if (!one) return 0.9;
  const { face, size } = parseLook(one.look);
  const high = face === 'soft' ? 0.86 : face === 'beard' || face === 'tusks' || face === 'stone' ? 0.1 : 0.42;
  return Math.max(0, high - (size - 1) * 1.2);
}

function make(path: string): SoundData | undefined {
  const name = path.slice(path.lastIndexOf('/') + 1);
  if (path.startsWith('Sound/')) {
    const id = name.replace(/\D/g, '') || '1';
    return greeting(Number(id), voice(id));
  }
  const [, gender, number] = /^(male|female)_(\d+)$/.exec(name) ?? [];
  if (gender) return shout(Number(number), gender === 'male' ? 0.25 : 0.85);
  const clip = clips[name];
  return clip && mix(clip.voices, clip.peak);
}

export const sounds: SoundSource = {
  sound(path) {
    if (!/^(audio|Sound)\//.test(path)) return undefined;
    const name = path.slice(6);
    if (pieces[name]) return music(name);
    if (/^Bgm/i.test(name)) return music('BgmFight');
    if (!held.has(path)) held.set(path, make(path));
    return held.get(path);
  },
};
