import { vi } from 'vitest';
import { HandClock, useClock } from './clock';
import { sounds, useSounds } from './sound';

/** Milliseconds until the audio device is surely open after a touch. */
const OPEN = 1000;

/** An audio device that notes what it plays; its time and the wall clock stand still until a test moves them. */
export function audioDevice() {
  const clock = new HandClock();
  const device = {
    state: 'running',
    /** Seconds. */
    currentTime: 0,
    /** What was begun: where in the sound, and how many samples its channels had by then. */
    begun: [] as { place: number; filled: number[] }[],
    /** The first touch, and the moment in which the device opens. */
    touch(): void {
      sounds.unlock();
      clock.advance(OPEN);
    },
    async suspend() {
      device.state = 'suspended';
    },
    async resume() {
      device.state = 'running';
    },
    remove(): void {
      sounds.stopAll();
      clock.advance(OPEN);
      useSounds();
      useClock();
      vi.unstubAllGlobals();
      Object.assign(sounds, { context: undefined });
    },
  };
  class AudioBuffer {
    readonly filled: number[] = [];
    readonly duration: number;
    constructor({ length, sampleRate }: AudioBufferOptions) {
      this.duration = length / sampleRate;
    }
    copyToChannel({ length }: Float32Array, channel: number): void {
      this.filled[channel] = (this.filled[channel] ?? 0) + length;
    }
  }
  class Part {
    gain = { setTargetAtTime() {} };
    connect = (next: unknown) => next;
    disconnect(): void {}
  }
  class Player extends Part {
    onended?: () => void;
    readonly buffer: AudioBuffer;
    constructor(_: unknown, { buffer }: { buffer: AudioBuffer }) {
      super();
      this.buffer = buffer;
    }
    start(_ = 0, place = 0): void {
      device.begun.push({ place, filled: [...this.buffer.filled] });
    }
    stop(at: number): void {
      clock.after(1000 * (at - device.currentTime), () => this.onended?.());
    }
  }
  const parts = { AudioBuffer, GainNode: Part, AudioBufferSourceNode: Player };
  for (const [name, part] of Object.entries(parts)) vi.stubGlobal(name, part);
  vi.stubGlobal('AudioContext', function AudioContext() {
    return device;
  });
  useClock(clock);
  return device;
}
