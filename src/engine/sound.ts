import { wallClock } from './clock';
import { guard } from './guard';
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
  /** The device's time at which it would have begun with its first sample. */
  begun?: number;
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
  // The device has them now, and music takes millions of bytes
  channels.length = 0;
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

/** Seconds in which a loop comes or goes, and in which a single sound that is cut short ends without a crack. */
const FADE = { loop: 0.3, single: 0.02 };

/** Leads a sound to another volume, also out of a fade that still runs; answers when it is there. */
function fade({ gain, loop }: Voice, volume: number, now: number): number {
  const seconds = loop ? FADE.loop : FADE.single;
  gain!.gain.setTargetAtTime(volume, now, seconds / 5);
  return now + seconds;
}

/**
 * Plays clips. Browsers stay silent until the first touch: a loop then begins, single sounds from before are
 * dropped. Without a way to be heard everything keeps its state in silence.
 */
class Sounds {
  /** Whether the player wants to hear anything. While not, the device rests. */
  isWanted = () => true;
  private recipes?: SoundSource;
  private context?: AudioContext;
  private readonly voices = new Map<number, Voice>();
  /** Seconds into the loops that were stopped, by path: there they go on. */
  private readonly places = new Map<string, number>();
  /** How many the device plays, also those that fade away. */
  private sounding = 0;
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
    // What the device or the sound itself isn't ready for is heard a moment later
    if (loop || (!this.paused && (this.context || this.opening))) {
      const voice: Voice = { clip, loop, volume };
      this.voices.set(id, voice);
      this.sound(id, voice);
    }
    return id;
  }

  stop(id: number): void {
    const voice = this.voices.get(id);
    this.voices.delete(id);
    if (!this.context || !voice?.player) return;
    const { currentTime } = this.context;
    const { buffer } = voice.player;
    if (voice.loop) this.places.set(voice.clip.path, (currentTime - voice.begun!) % buffer!.duration);
    voice.player.stop(fade(voice, 0, currentTime));
  }

  /** A loop that was stopped begins anew the next time. */
  rewind({ path }: Clip): void {
    this.places.delete(path);
  }

  stopAll(): void {
    for (const id of [...this.voices.keys()]) this.stop(id);
  }

  setVolume(id: number, volume: number): void {
    const voice = this.voices.get(id);
    if (!voice) return;
    voice.volume = volume;
    if (this.context && voice.gain) fade(voice, volume, this.context.currentTime);
  }

  /** Holds every sound; single sounds asked for meanwhile are dropped. */
  pauseAll(): void {
    this.paused = true;
    this.wakeOrRest();
  }

  resumeAll(): void {
    this.paused = false;
    this.wakeOrRest();
  }

  /** The device takes power also while it plays nothing. */
  private wakeOrRest(): void {
    const { context } = this;
    const rests = this.paused || !(this.sounding || this.isWanted());
    if (rests) context?.suspend().catch(() => {});
    else if (context?.state !== 'running') context?.resume().catch(() => {});
  }

  /** Paths of the loops and sounds at play. */
  get playing(): string[] {
    return [...this.voices.values()].map(voice => voice.clip.path);
  }

  /** A touch or key: from now on the browser lets sounds be heard. */
  readonly unlock = (): void => {
    if (typeof AudioContext === 'undefined') return;
    if (this.context) this.wakeOrRest();
    else this.opening ??= wallClock.after(OPENING_MS, () => this.open());
  };

  /** Opening the device takes a while. Where it fails, the next touch tries again, and what was asked for has passed. */
  private open(): void {
    this.opening = undefined;
    this.context = guard(() => new AudioContext(), undefined);
    if (!this.context) {
      for (const [id, { loop }] of this.voices) if (!loop) this.voices.delete(id);
      return;
    }
    for (const [id, voice] of this.voices) this.sound(id, voice);
    this.wakeOrRest();
  }

  private sound(id: number, voice: Voice): void {
    const { context } = this;
    const { clip, loop, volume } = voice;
    const buffer = context && clip.data && bufferOf(clip.data);
    if (!context || !buffer) return;
    const { currentTime } = context;
    const place = (loop && this.places.get(clip.path)) || 0;
    voice.gain = new GainNode(context, { gain: loop ? 0 : volume });
    if (loop) fade(voice, volume, currentTime);
    voice.player = new AudioBufferSourceNode(context, { buffer, loop });
    voice.player.connect(voice.gain).connect(context.destination);
    voice.player.onended = () => {
      voice.gain?.disconnect();
      this.voices.delete(id);
      this.sounding--;
      this.wakeOrRest();
    };
    voice.begun = currentTime - place;
    voice.player.start(0, place);
    this.sounding++;
    this.wakeOrRest();
  }
}

export const sounds = new Sounds();

export function useSounds(source?: SoundSource): void {
  sounds.source = source;
}
