/*
 * Checks the audio player against replaced storage and sound sources, so nothing needs a real file
 * or speaker. The player is one shared object, therefore its fields are reset before each test
 * along with the storage behind them. Most checks read what the sound engine was asked to play;
 * two use a fake device with a clock of its own to see when and from which place a track begins.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Clip, sounds, useSounds } from '~/engine/sound';
import { storage, useStorage } from '~/engine/storage';
import { audioDevice } from '~/engine/testing';
import audioPlayer from './audioPlayer';

/**
 * Paths under audio/ give 8 samples at 8000 a second, a sound of one millisecond; other paths have
 * no sound.
 */
const loaded = vi.fn((path: string) =>
  path.startsWith('audio/') ? { rate: 8000, channels: [new Float32Array(8)] } : undefined,
);
const play = vi.spyOn(sounds, 'play');
const fresh = { bgMusicAudio: undefined, bgId: undefined, musicVolume: undefined, effectVolume: undefined };
/**
 * Passing a callback turns playNow off, so the clip goes to playBgMusic and is not played as an
 * effect too.
 */
const music = (path: string) => audioPlayer.loadSound(path, clip => audioPlayer.playBgMusic(clip));

beforeEach(() => {
  const texts = new Map<string, string>();
  useStorage({
    getItem: key => texts.get(key) ?? null,
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
  });
  useSounds({ sound: loaded });
  sounds.stopAll();
  // Clearing the volumes makes the player read them from the new storage again. The crowd sizes
  // stay, so a test that compares volumes needs effect paths that no other test uses.
  Object.assign(audioPlayer, fresh, { soundCache: {} });
  vi.clearAllMocks();
});
afterEach(() => {
  useSounds();
  useStorage();
});
afterAll(() => play.mockRestore());

it('plays at full volume after a fresh install and notes both volumes', () => {
  music('audio/login');
  music('audio/BgmCity');
  expect(sounds.playing).toEqual(['audio/BgmCity']);
  expect(play).toHaveBeenLastCalledWith(expect.objectContaining({ path: 'audio/BgmCity' }), true, 1);
  expect([storage.get('musicVolume'), storage.get('effectVolume')]).toEqual(['1', '1']);
});

it('plays each of many equal effects softer than the one before, others as loud as ever', () => {
  // Played back to back, the swords form crowds of nearly 1, 2 and 3, so their volumes are about
  // 1, 0.5 and 0.33. The bound of 0.7 tolerates some delay between them. The other path has a
  // crowd of its own and stays at 1.
  for (const path of ['audio/sword', 'audio/sword', 'audio/sword', 'audio/heal']) audioPlayer.loadSound(path);
  const [first, second, third, other] = play.mock.calls.map(([, , volume]) => volume!);
  expect([first, other]).toEqual([1, 1]);
  expect(second).toBeLessThan(0.7);
  expect(third).toBeLessThan(second!);
});

it('remembers a track asked for while music is off and starts it when it is turned on', () => {
  audioPlayer.setMusicOpenState(false);
  // The player notes the track before it looks at the switch, which is why turning music on can
  // start it later.
  music('audio/BgmCity');
  expect(sounds.playing).toEqual([]);
  audioPlayer.setMusicOpenState(true);
  expect(sounds.playing).toEqual(['audio/BgmCity']);
  audioPlayer.setMusicOpenState(false);
  expect(sounds.playing).toEqual([]);
});

it.each([
  [undefined, true],
  ['', true],
  ['true', true],
  ['false', false],
  ['0', false],
])('reads the stored switch %j as %s', (text, on) => {
  // The undefined row stores nothing and so covers a missing entry, while '' covers an empty one.
  // Only the text 'true' or no text counts as on, so '0' is off.
  if (text !== undefined) for (const key of ['musicOpenState', 'effectOpenState']) storage.set(key, text);
  expect([audioPlayer.getMusicOpenState(), audioPlayer.getEffectOpenState()]).toEqual([on, on]);
});

it('answers what became of an effect', () => {
  const clip: Clip = { path: 'audio/charm' };
  expect(audioPlayer.playEffect(undefined)).toBeUndefined();
  expect(audioPlayer.playEffect(clip)).toBeGreaterThan(0);
  audioPlayer.setEffectVolume(0);
  expect(audioPlayer.playEffect(clip)).toBe(-1);
  audioPlayer.setEffectOpenState(false);
  expect(audioPlayer.playEffect(clip)).toBeUndefined();
  // Volume 0 and a switched off effect both return before the engine is asked, leaving the one
  // audible call.
  expect(play).toHaveBeenCalledTimes(1);
});

it('loads an effect once and calls back for the first time only', () => {
  const done = vi.fn();
  audioPlayer.loadSound('audio/panelOpen', done, true);
  audioPlayer.loadSound('audio/panelOpen', done, true);
  audioPlayer.loadSound('audio/panelOpen');
  audioPlayer.loadSound('no/sound', done, true);
  // Two loads: one for panelOpen, which is kept afterwards, and one for the path without a sound.
  // The callback runs on the first load alone, while all three panelOpen calls play.
  expect([loaded.mock.calls.length, done.mock.calls.length, play.mock.calls.length]).toEqual([2, 1, 3]);
});

it('goes on with a track after another one, and begins it anew where music is turned on', () => {
  const device = audioDevice();
  useSounds({ sound: () => ({ rate: 8000, channels: [new Float32Array(80_000)] }) });
  device.touch();
  for (const track of ['audio/BgmCity', 'audio/BgmFight', 'audio/BgmCity']) {
    music(track);
    device.currentTime += 3;
  }
  audioPlayer.setMusicOpenState(true);
  // The tracks last 10 seconds. The city track stops after 3, the fight starts at 0, and the city
  // goes on at 3; turning music on rewinds it, so the last place is 0.
  expect(device.begun.map(({ place }) => place)).toEqual([0, 0, 3, 0]);
  device.remove();
});

it('hears a track as soon as it is written, unless another one plays by then', async () => {
  const device = audioDevice();
  device.touch();
  const written = { rate: 8000, channels: [new Float32Array(8)] };
  useSounds({ sound: () => Promise.resolve(written) });
  music('audio/BgmCity');
  music('audio/BgmFight');
  // Both sounds are still promises here, so the second track counts as playing although the device
  // has begun nothing. Once they resolve, the replaced city track must stay silent, leaving one
  // start.
  expect([sounds.playing, device.begun.length]).toEqual([['audio/BgmFight'], 0]);
  await Promise.resolve();
  expect(device.begun).toHaveLength(1);
  device.remove();
});
