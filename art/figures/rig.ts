/** Joints, clips and the arithmetic that turns a moment of a clip into places. No drawing here. */

export interface Bone {
  name: string;
  /** The bone it hangs on; the ground when left out. */
  parent?: string;
  /** Place of its joint, seen from the parent's joint at rest; y grows downwards. */
  x: number;
  y: number;
  /** Degrees at rest, clockwise. */
  turn?: number;
  /** 0 for parts that only some clips show. */
  alpha?: number;
  /** The drawn part it shows, when several share one; else the part of its own name. */
  part?: string;
  tint?: string;
  /** Adds its light to what lies below. */
  add?: boolean;
}

/** Values a clip can move, in the order in which a pose stores them. */
const channels = ['turn', 'x', 'y', 'sx', 'sy', 'alpha'] as const;
const WIDTH = channels.length;

interface Track {
  /** Place of the value in a pose. */
  slot: number;
  /** Time and value in turns; times rise. */
  keys: Float32Array;
  /** Scales and opacity multiply the value at rest, all others add to it. */
  multiply: boolean;
}

export interface Clip {
  seconds: number;
  tracks: Track[];
  /** Key events in order of time. */
  events: readonly { at: number; name: string }[];
}

/** Motion as text: bone and channel → "time:value time:value …". */
export type Motion = Readonly<Record<string, string>>;

export class Rig {
  readonly bones: readonly Bone[];
  /** Parents before children. */
  private readonly order: readonly number[];
  private readonly parents: readonly number[];
  private readonly rest: Float32Array;

  /** Bones in drawing order, the hindmost first. */
  constructor(bones: readonly Bone[]) {
    this.bones = bones;
    const index = (name?: string) => bones.findIndex(bone => bone.name === name);
    this.parents = bones.map(bone => index(bone.parent));
    const order: number[] = [];
    const visit = (i: number) => {
      if (i < 0 || order.includes(i)) return;
      visit(this.parents[i]!);
      order.push(i);
    };
    bones.forEach((_, i) => {
      visit(i);
    });
    this.order = order;
    this.rest = new Float32Array(bones.length * WIDTH);
    bones.forEach((bone, i) => {
      this.rest.set([bone.turn ?? 0, bone.x, bone.y, 1, 1, bone.alpha ?? 1], i * WIDTH);
    });
  }

  /** An empty pose, or a place list for `place`. */
  pose(): Float32Array {
    return this.rest.slice();
  }

  clip(seconds: number, motion: Motion, events: Readonly<Record<string, number>> = {}): Clip {
    const tracks = Object.entries(motion).map(([target, text]) => {
      const [name = '', channel = 'turn'] = target.split('.');
      const bone = this.bones.findIndex(b => b.name === name);
      const at = channels.indexOf(channel as (typeof channels)[number]);
      if (bone < 0 || at < 0) throw new Error(`no joint ${target}`);
      const keys = Float32Array.from(text.trim().split(/[\s:]+/), Number);
      return { slot: bone * WIDTH + at, keys, multiply: at > 2 && this.rest[bone * WIDTH + at] !== 0 };
    });
    const list = Object.entries(events).map(([name, at]) => ({ name, at }));
    return { seconds, tracks, events: list.sort((a, b) => a.at - b.at) };
  }

  /** Fills `pose` with a moment of a clip. */
  sample(clip: Clip, time: number, pose: Float32Array): void {
    pose.set(this.rest);
    for (const { slot, keys, multiply } of clip.tracks) {
      const value = valueAt(keys, time);
      if (multiply) pose[slot]! *= value;
      else pose[slot]! += value;
    }
  }

  /** Turns a pose into places on the ground: parents carry and turn their children, but don't scale them. */
  place(pose: Float32Array, places: Float32Array): void {
    for (const bone of this.order) {
      const at = bone * WIDTH;
      const parent = this.parents[bone]! * WIDTH;
      let turn = (pose[at]! * Math.PI) / 180;
      let x = pose[at + 1]!;
      let y = pose[at + 2]!;
      if (parent >= 0) {
        const angle = places[parent]!;
        const cos = Math.cos(angle);
        const sin = Math.sin(angle);
        const px = x;
        x = places[parent + 1]! + cos * px - sin * y;
        y = places[parent + 2]! + sin * px + cos * y;
        turn += angle;
      }
      places[at] = turn;
      places[at + 1] = x;
      places[at + 2] = y;
      places[at + 3] = pose[at + 3]!;
      places[at + 4] = pose[at + 4]!;
      places[at + 5] = pose[at + 5]!;
    }
  }
}

/** Value between two keys, easing in and out of each. */
function valueAt(keys: Float32Array, time: number): number {
  const last = keys.length - 2;
  if (time >= keys[last]!) return keys[last + 1]!;
  if (time <= keys[0]!) return keys[1]!;
  let i = 2;
  while (keys[i]! < time) i += 2;
  const from = keys[i - 2]!;
  const t = (time - from) / (keys[i]! - from);
  return keys[i - 1]! + (keys[i + 1]! - keys[i - 1]!) * t * t * (3 - 2 * t);
}

/** Reads one bone's place out of a list that `place` filled. */
export const placeOf = (places: Float32Array, bone: number) => ({
  turn: places[bone * WIDTH]!,
  x: places[bone * WIDTH + 1]!,
  y: places[bone * WIDTH + 2]!,
  sx: places[bone * WIDTH + 3]!,
  sy: places[bone * WIDTH + 4]!,
  alpha: places[bone * WIDTH + 5]!,
});

export const POSE_WIDTH = WIDTH;
