/*
 * Plays clips of silence on the device from `audioDevice` and reads from its record where each one
 * began. The device's clock is moved by hand. All tests share the one `sounds`, so `isWanted` has
 * to be put back after use.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sounds, useSounds } from './sound';
import { spendRest } from './spare';
import { audioDevice } from './testing';

const RATE = 8000;
const SECONDS = 76;
let device: ReturnType<typeof audioDevice>;

beforeEach(() => {
  device = audioDevice();
  // Each load gets fresh arrays, because `copy` empties `channels` once the buffer is filled.
  const channel = () => new Float32Array(SECONDS * RATE);
  useSounds({ sound: () => ({ rate: RATE, channels: [channel(), channel()] }) });
});
afterEach(() => device.remove());

test('music that begins while it is still being copied is whole', () => {
  const clip = sounds.load('audio/long')!;
  // No time is left: a single piece
  spendRest(performance.now() - 1000);
  device.touch();
  // The 608000 samples take ten pieces a channel; `bufferOf` runs the same generator on to its end
  // before the loop starts.
  sounds.play(clip, true);
  expect(device.begun).toEqual([{ place: 0, filled: [SECONDS * RATE, SECONDS * RATE] }]);
});

test('music goes on where it stopped, round after round, and begins anew once it is rewound', () => {
  device.touch();
  const city = sounds.load('audio/city')!;
  const playFor = (seconds: number, clip = sounds.load('audio/city')!) => {
    const id = sounds.play(clip, true);
    device.currentTime += seconds;
    sounds.stop(id);
  };
  playFor(21);
  playFor(30, sounds.load('audio/fight'));
  playFor(60);
  playFor(1);
  sounds.rewind(city);
  playFor(1);
  // The city loop stops at 21, then at 21 + 60 = 81, which is 5 in a round of 76. Places are kept
  // by path, so the fight music begins at 0 and leaves the city's place alone.
  expect(device.begun.map(({ place }) => place)).toEqual([0, 0, 21, 81 - SECONDS, 0]);
});

test('what is asked for with the first touch is heard as soon as the device is open, what came before is not', () => {
  const clip = sounds.load('audio/click')!;
  sounds.play(clip);
  // From here an opening is pending, which is enough for `play` to keep a single sound.
  sounds.unlock();
  sounds.play(clip);
  expect(device.begun).toHaveLength(0);
  device.touch();
  expect(device.begun).toHaveLength(1);
});

test('a device that fails once is opened with the next touch, and plays nothing that was asked for long before', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const works = AudioContext;
  vi.stubGlobal('AudioContext', function AudioContext() {
    throw new Error('no device');
  });
  sounds.play(sounds.load('audio/city')!, true);
  const click = sounds.load('audio/click')!;
  const tap = () => {
    sounds.unlock();
    sounds.play(click);
    device.touch();
  };
  tap();
  tap();
  vi.stubGlobal('AudioContext', works);
  tap();
  // Each failed opening drops its click but keeps the loop, so what begins is the loop and the
  // last click.
  expect([sounds.playing, device.begun.length]).toEqual([['audio/city', 'audio/click'], 2]);
  told.mockRestore();
});

test('the device rests while nobody wants to hear anything, once the last sound has ended', () => {
  let isWanted = true;
  const before = sounds.isWanted;
  sounds.isWanted = () => isWanted;
  device.touch();
  const id = sounds.play(sounds.load('audio/city')!, true);
  isWanted = false;
  sounds.unlock();
  const states = [device.state];
  sounds.stop(id);
  // Phones tell of the same touch once more, while the music still fades
  sounds.unlock();
  states.push(device.state);
  device.touch();
  states.push(device.state);
  // A sound that starts wakes the device even while `isWanted` answers false.
  sounds.play(sounds.load('audio/city')!, true);
  states.push(device.state);
  expect(states).toEqual(['running', 'running', 'suspended', 'running']);
  sounds.isWanted = before;
});
