/**
 * All sounds, made when first asked for and then kept:
 * - "audio/<name>": clips (`clips.ts`) and the music of city, battles and login (`music.ts`); a battle's own
 *   music without a piece of that name is the common one
 * - "audio/male/male_<n>", "audio/female/female_<n>": shouts; "Sound/hero<id>": a hero's greeting
 */
import type { SoundData, SoundSource } from '~/engine/sources';
import { member } from '../figures/cast';
import { parseLook } from '../figures/look';
import { compose, nameOf } from './compose';

type Made = SoundData | Promise<SoundData>;

const held = new Map<string, Made>();
/** What will be wanted after a piece. */
const following: Readonly<Record<string, string>> = { login: 'BgmCity', BgmCity: 'BgmFight' };
const AHEAD = 3000;

/** How high a hero speaks, from the face: beards low, soft faces high. */
function voice(id: string): number {
  const one = member(id);
  if (!one) return 0.9;
  const { face, size } = parseLook(one.look);
  const high = face === 'soft' ? 0.86 : face === 'beard' || face === 'tusks' || face === 'stone' ? 0.1 : 0.42;
  return Math.max(0, high - (size - 1) * 1.2);
}

let worker: Worker | undefined;
const waiting = new Map<string, (made: SoundData) => void>();

/** Has a sound made beside the game, or in place where there is no worker. */
function make(name: string): Made {
  const high = name.startsWith('hero') ? voice(name.slice(5)) : 0;
  if (typeof Worker === 'undefined') return compose(name, high, 20);
  if (!worker) {
    worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' });
    worker.onmessage = ({ data }) => {
      held.set(data.name, data.made);
      waiting.get(data.name)?.(data.made);
      waiting.delete(data.name);
    };
  }
  worker.postMessage({ name, high });
  return new Promise(done => waiting.set(name, done));
}

function ask(name: string): Made {
  const known = held.get(name);
  if (known) return known;
  const made = make(name);
  held.set(name, made);
  const next = following[name];
  if (next) setTimeout(() => ask(next), AHEAD);
  return made;
}

export const sounds: SoundSource = {
  sound(path) {
    const name = nameOf(path);
    return name ? ask(name) : undefined;
  },
};
