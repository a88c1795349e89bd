import { Component } from './component';
import type { Picture } from './sources';
import { Sprite } from './sprite';

type Moved = 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'rotation' | 'opacity' | 'width' | 'height';

/** One property over time; between two keys it changes evenly. */
export interface Track {
  /** Path of a node below the player's; without one its own node moves. */
  at?: string;
  moves: Moved;
  keys: readonly (readonly [seconds: number, value: number])[];
}

/** Pictures in a row, movements by keys, or both. It lasts as long as the longest of what it holds. */
export interface Clip {
  frames?: readonly (Picture | undefined)[];
  /** Frames a second. */
  rate?: number;
  tracks?: readonly Track[];
  events?: readonly (readonly [seconds: number, name: string])[];
  loop?: boolean;
}

const RATE = 12;

const lengthOf = ({ frames = [], rate = RATE, tracks = [], events = [] }: Clip): number =>
  Math.max(
    frames.length / rate,
    ...tracks.map(({ keys }) => keys.at(-1)?.[0] ?? 0),
    ...events.map(([at]) => at),
  );

function valueAt(keys: Track['keys'], time: number): number | undefined {
  const next = keys.findIndex(([at]) => at > time);
  if (next < 0) return keys.at(-1)?.[1];
  const [to, end] = keys[next]!;
  const [from, begin] = keys[next - 1] ?? [to, end];
  return to > from ? begin + ((end - begin) * (time - from)) / (to - from) : end;
}

/**
 * Plays clips on its node by name. Emits "event" (event, clip) where a clip has one, and "finished" (clip) at the
 * end of one that doesn't loop.
 */
export class ClipPlayer extends Component {
  clips: { readonly [name: string]: Clip | undefined } = {};
  speed = 1;
  /** What plays, or played last. */
  name = '';
  private clip?: Clip;
  private time = 0;

  /** Begins a clip anew; a name without a clip changes nothing. */
  play(name: string): void {
    const clip = this.clips[name];
    if (!clip) return;
    this.name = name;
    this.clip = clip;
    this.time = 0;
    this.show(clip);
  }

  stop(): void {
    this.clip = undefined;
  }

  update(seconds: number): void {
    const { clip } = this;
    if (!clip) return;
    const length = lengthOf(clip);
    let from = this.time;
    this.time += seconds * this.speed;
    while (clip.loop && length > 0 && this.time >= length) {
      this.tell(clip, from, length);
      if (this.clip !== clip) return;
      this.time -= length;
      from = 0;
    }
    const isOver = !clip.loop && this.time >= length;
    this.show(clip);
    this.tell(clip, from, isOver ? Number.POSITIVE_INFINITY : this.time);
    if (!isOver || this.clip !== clip) return;
    this.clip = undefined;
    this.node.emit('finished', this.name);
  }

  /** A listener may begin another clip: the rest of this one's events is dropped. */
  private tell(clip: Clip, from: number, to: number): void {
    for (const [at, event] of clip.events ?? []) {
      if (this.clip === clip && at >= from && at < to) this.node.emit('event', event, this.name);
    }
  }

  private show({ frames, rate = RATE, tracks = [] }: Clip): void {
    if (frames?.length) {
      const at = Math.min(Math.floor(this.time * rate + 1e-6), frames.length - 1);
      this.node.getComponent(Sprite)?.show(frames[at]);
    }
    for (const { at, moves, keys } of tracks) {
      const node = at ? this.node.find(at) : this.node;
      const value = valueAt(keys, this.time);
      if (node && value !== undefined) node[moves] = value;
    }
  }
}
