// Makes sounds from their names; the worker's part of the work.
import type { SoundData } from '~/engine/sources';
import { clips } from './clips';
import { composing, pieces } from './music';
import { greeting, shout } from './speech';
import { mix } from './synth';

/** What a path stands for; nothing for a path without a sound. */
export function nameOf(path: string): string | undefined {
  const [, folder, name = ''] = /^(audio|Sound)\/(?:.*\/)?(.+)$/.exec(path) ?? [];
  if (folder === 'Sound') return `hero_${name.replace(/\D/g, '') || 1}`;
  if (pieces[name] || clips[name] || /^(male|female)_\d+$/.test(name)) return name;
  return /^Bgm/i.test(name) ? 'BgmFight' : undefined;
}

/** Writes a piece a few milliseconds at a time, so that others get their turn meanwhile. */
async function write(name: string, rest: number): Promise<SoundData> {
  const work = composing(pieces[name]!);
  let step = work.next();
  while (!step.done) {
    await new Promise(goOn => setTimeout(goOn, rest));
    step = work.next();
  }
  return step.value;
}

/** `high` is how high a hero speaks, 0 to 1; `rest` the milliseconds between two strokes of the composer's pen. */
export function compose(name: string, high: number, rest = 0): SoundData | Promise<SoundData> {
  if (pieces[name]) return write(name, rest);
  const clip = clips[name];
  if (clip) return mix(clip.voices, clip.peak);
  const [who, number] = name.split('_');
  if (who === 'hero') return greeting(Number(number), high);
  return shout(Number(number), who === 'male' ? 0.25 : 0.85);
}
