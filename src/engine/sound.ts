import { wallClock } from './clock';
import type { SoundData, SoundSource } from './sources';
import { inSpareTime } from './spare';

/** A sound ready to be played. */
export interface Clip {
  readonly path: string;
  /** Nothing until it is made. */
  data?: SoundData;
}

/** A sound at play. Loops are known before they can be heard; one that is still being made begins then. */
interface Voice {
  clip: Clip;
  loop: boolean;
  volume: number;
  player?: AudioBufferSourceNode;
  gain?: GainNode;
}

const buffers = new WeakMap<SoundData, AudioBuffer>();
const copies = new WeakMap<SoundData, Generator>();
/** Samples that are copied at once: music has millions. */
const PIECE = 2 ** 16;

function* copy(data: SoundData): Generator {
  const { rate, channels } = data;
  if (typeof AudioBuffer === 'undefined' || !channels[0]?.length) return;
  const { length } = channels[0];
  const buffer = new AudioBuffer({ length, numberOfChannels: channels.length, sampleRate: rate });
  for (const [channel, samples] of channels.entries()) {
    for (let at = 0; at < length; at += PIECE)
      yield buffer.copyToChannel(samples.subarray(at, at + PIECE), channel, at);
  }
  buffers.set(data, buffer);
}

/** Makes a sound ready for the device, a piece at each turn. */
function copyOf(data: SoundData): Generator {
  const begun = copies.get(data) ?? copy(data);
  copies.set(data, begun);
  return begun;
}

function bufferOf(data: SoundData): AudioBuffer | undefined {
  if (!buffers.has(data)) while (!copyOf(data).next().done);
  return buffers.get(data);
}

/** After the first touch the game has things to do; browsers still count what happens within a second as its effect. */
const OPENING_MS = 500;

/**
 * Plays clips. Browsers stay silent until the first touch: a loop then begins, single sounds from before are
 * dropped. Without a way to be heard everything keeps its state in silence.
 */
class Sounds {
  private recipes?: SoundSource;
  private context?: AudioContext;
  private readonly voices = new Map<number, Voice>();
  private lastId = 0;
  private paused = false;
  private opening?: () => void;

  /** Where sounds come from. Setting it also begins to wait for the first touch. */
  get source(): SoundSource | undefined {
    return this.recipes;
  }
  set source(source: SoundSource | undefined) {
    this.recipes = source;
    if (typeof window === 'undefined') return;
    for (const event of ['pointerup', 'touchend', 'keydown']) {
      window.addEventListener(event, this.unlock, { capture: true, passive: true });
    }
  }

  /** The clip of a path; nothing for a path without a sound. */
  load(path: string): Clip | undefined {
    const data = this.recipes?.sound(path);
    if (!(data instanceof Promise)) {
      if (data) inSpareTime(copyOf(data));
      return data && { path, data };
    }
    const clip: Clip = { path };
    void data.then(made => {
      clip.data = made;
      inSpareTime(copyOf(made));
      for (const [id, voice] of this.voices) if (voice.clip === clip) this.sound(id, voice);
    });
    return clip;
  }

  /** Answers an id for `stop` and `setVolume`. */
  play(clip: Clip, loop = false, volume = 1): number {
    const id = ++this.lastId;
    const voice: Voice = { clip, loop, volume };
    // One that is still being made is heard a moment later
    if (loop || (this.context && !this.paused && !clip.data)) this.voices.set(id, voice);
    if (this.context && (loop || !this.paused)) this.sound(id, voice);
    return id;
  }

  stop(id: number): void {
    const voice = this.voices.get(id);
    this.voices.delete(id);
    voice?.player?.stop();
  }

  stopAll(): void {
    for (const id of [...this.voices.keys()]) this.stop(id);
  }

  setVolume(id: number, volume: number): void {
    const voice = this.voices.get(id);
    if (!voice) return;
    voice.volume = volume;
    if (voice.gain) voice.gain.gain.value = volume;
  }

  /** Holds every sound; single sounds asked for meanwhile are dropped. */
  pauseAll(): void {
    this.paused = true;
    this.context?.suspend().catch(() => {});
  }

  resumeAll(): void {
    this.paused = false;
    this.context?.resume().catch(() => {});
  }

  /** Paths of the loops and sounds at play. */
  get playing(): string[] {
    return [...this.voices.values()].map(voice => voice.clip.path);
  }

  /** A touch or key: from now on the browser lets sounds be heard. */
  readonly unlock = (): void => {
    if (typeof AudioContext === 'undefined') return;
    if (this.context) {
      if (!this.paused && this.context.state !== 'running') this.resumeAll();
    } else this.opening ??= wallClock.after(OPENING_MS, () => this.open());
  };

  /** Opening the device takes a while. */
  private open(): void {
    this.opening = undefined;
    this.context = new AudioContext();
    for (const [id, voice] of this.voices) this.sound(id, voice);
    if (this.paused) this.pauseAll();
    else if (this.context.state !== 'running') this.resumeAll();
  }

  private sound(id: number, voice: Voice): void {
    const buffer = this.context && voice.clip.data && bufferOf(voice.clip.data);
    if (!this.context || !buffer) return;
    voice.gain = new GainNode(this.context, { gain: voice.volume });
    voice.player = new AudioBufferSourceNode(this.context, { buffer, loop: voice.loop });
    voice.player.connect(voice.gain).connect(this.context.destination);
    voice.player.onended = () => {
      voice.gain?.disconnect();
      this.voices.delete(id);
    };
    voice.player.start();
    this.voices.set(id, voice);
  }
}

export const sounds = new Sounds();

export function useSounds(source?: SoundSource): void {
  sounds.source = source;
}
