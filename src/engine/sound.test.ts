import { afterEach, expect, test, vi } from 'vitest';
import { HandClock, useClock } from './clock';
import { sounds, useSounds } from './sound';
import { spendRest } from './spare';

afterEach(() => {
  sounds.stopAll();
  useSounds();
  useClock();
  vi.unstubAllGlobals();
});

test('music that begins while it is still being copied is whole', () => {
  class AudioBuffer {
    readonly filled: number[] = [];
    copyToChannel({ length }: Float32Array, channel: number): void {
      this.filled[channel] = (this.filled[channel] ?? 0) + length;
    }
  }
  const heard: number[][] = [];
  const silent = { connect: (next: unknown) => next, disconnect() {} };
  class Player {
    connect = silent.connect;
    constructor(_: unknown, { buffer }: { buffer: AudioBuffer }) {
      heard.push([...buffer.filled]);
    }
    start(): void {}
    stop(): void {}
  }
  vi.stubGlobal('AudioBuffer', AudioBuffer);
  vi.stubGlobal('AudioBufferSourceNode', Player);
  vi.stubGlobal('GainNode', function GainNode() {
    return silent;
  });
  vi.stubGlobal('AudioContext', function AudioContext() {
    return { state: 'running' };
  });
  const clock = new HandClock();
  useClock(clock);
  const length = 1_000_000;
  useSounds({
    sound: () => ({ rate: 8000, channels: [new Float32Array(length), new Float32Array(length)] }),
  });

  const clip = sounds.load('audio/long')!;
  // No time is left: a single piece
  spendRest(performance.now() - 1000);
  sounds.unlock();
  clock.advance(1000);
  sounds.play(clip, true);
  expect(heard).toEqual([[length, length]]);
});
