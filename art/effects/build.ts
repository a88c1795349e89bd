// Effects are figures too: sprites with keyframes, here laid out by small rules instead of by hand.
import type { Body } from '../figures/figure';
import { type Bone, Rig } from '../figures/rig';
import type { Shape } from './shapes';

/** Pairs of time and value, as in clips. */
type Keys = readonly number[];

export interface Spark {
  shape: Shape;
  tint?: string;
  /** Adds its light to what lies below. */
  add?: boolean;
  x?: number;
  y?: number;
  turn?: number;
  /** Size in both directions. */
  size?: Keys;
  sx?: Keys;
  sy?: Keys;
  moveX?: Keys;
  moveY?: Keys;
  spin?: Keys;
  alpha?: Keys;
}

export interface Effect {
  seconds: number;
  sparks: readonly Spark[];
  /** The moment at which a blow lands. */
  hp?: number;
  width?: number;
  height?: number;
}

const text = (keys: Keys) => {
  let out = '';
  for (let i = 0; i < keys.length; i += 2) out += `${keys[i]!.toFixed(3)}:${keys[i + 1]!.toFixed(3)} `;
  return out;
};

export function effectBody({ seconds, sparks, hp, width = 160, height = 160 }: Effect): Body {
  const bones = sparks.map(({ shape, tint, add, x = 0, y = 0, turn }, i): Bone => {
    const bone: Bone = { name: `s${i}`, part: shape, x, y };
    if (tint) bone.tint = tint;
    if (add) bone.add = true;
    if (turn) bone.turn = turn;
    return bone;
  });
  const rig = new Rig(bones);
  const motion: Record<string, string> = {};
  sparks.forEach((spark, i) => {
    const set = (channel: string, keys?: Keys) => {
      if (keys) motion[`s${i}.${channel}`] = text(keys);
    };
    set('sx', spark.sx ?? spark.size);
    set('sy', spark.sy ?? spark.size);
    set('x', spark.moveX);
    set('y', spark.moveY);
    set('turn', spark.spin);
    set('alpha', spark.alpha);
  });
  const clip = rig.clip(seconds, motion, hp ? { hp } : {});
  return { rig, clips: { idle: clip, effect: clip, play: clip, animation: clip }, width, height, scale: 1 };
}

/** Steady scatter: the same effect always looks the same. */
export function scatter(seed: number): (from: number, to: number) => number {
  let state = Math.imul(seed + 77, 2654435761);
  return (from, to) => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 374761393) | 0;
    return from + (((state ^ (state >>> 13)) >>> 0) / 4294967296) * (to - from);
  };
}

interface Burst {
  shape: Shape;
  tints: readonly string[];
  add?: boolean;
  count: number;
  /** How far they fly. */
  reach: readonly [number, number];
  size: readonly [number, number];
  /** First start and last end. */
  time: readonly [number, number];
  /** Directions in degrees, 0 to the right, 90 down. */
  arc?: readonly [number, number];
  /** Falls by so much at the end. */
  drop?: number;
  spin?: number;
  /** Points along its way. */
  aim?: boolean;
  x?: number;
  y?: number;
  seed?: number;
}

/** Things that fly apart from one place. */
export function burst({
  shape,
  tints,
  add,
  count,
  reach,
  size,
  time,
  arc = [0, 360],
  drop = 0,
  spin = 0,
  aim,
  x = 0,
  y = 0,
  seed = 1,
}: Burst): Spark[] {
  const pick = scatter(seed);
  const span = time[1] - time[0];
  return Array.from({ length: count }, (_, i) => {
    const angle = arc[0] + ((arc[1] - arc[0]) * (i + pick(0.15, 0.85))) / count;
    const way = pick(...reach);
    const from = time[0] + pick(0, 0.16) * span;
    const to = time[1] - pick(0, 0.25) * span;
    const mid = from + (to - from) * 0.5;
    const dx = Math.cos((angle * Math.PI) / 180) * way;
    const dy = Math.sin((angle * Math.PI) / 180) * way;
    const s = pick(...size);
    return {
      shape,
      tint: tints[i % tints.length]!,
      add: add ?? false,
      x,
      y,
      turn: aim ? angle : 0,
      moveX: [from, 0, mid, dx * 0.78, to, dx],
      moveY: [from, 0, mid, dy * 0.78 + drop * 0.2, to, dy + drop],
      size: [from, s * 0.3, from + (to - from) * 0.25, s, to, s * 0.25],
      alpha: [from, 0, from + 0.02, 1, mid, 1, to, 0],
      ...(spin && { spin: [from, 0, to, pick(-spin, spin)] }),
    };
  });
}

/** A life that begins at `from` and lasts `life`, as keys of a clip that repeats after `seconds`. */
function around(
  from: number,
  life: number,
  seconds: number,
  points: readonly (readonly [number, number])[],
): Keys {
  const value = (at: number) => {
    const next = points.findIndex(([u]) => u >= at);
    if (next <= 0) return points[next < 0 ? points.length - 1 : 0]![1];
    const [u0, v0] = points[next - 1]!;
    const [u1, v1] = points[next]!;
    return v0 + ((v1 - v0) * (at - u0)) / (u1 - u0);
  };
  const keys = points.map(([u, v]) => [(from + u * life) % seconds, v] as const);
  if (from + life > seconds) {
    const seam = value((seconds - from) / life);
    keys.push([0, seam], [seconds, seam]);
  }
  return keys.sort((a, b) => a[0] - b[0]).flat();
}

interface Rise {
  shape: Shape;
  tints: readonly string[];
  add?: boolean;
  count: number;
  /** Half the width from which they rise. */
  wide: number;
  /** Half the width in the middle that they leave free, such as a face. */
  free?: number;
  /** From and to, downwards positive. */
  way: readonly [number, number];
  size: readonly [number, number];
  seconds: number;
  /** Ends with the clip instead of going on for ever. */
  once?: boolean;
  seed?: number;
}

/** Things that rise one after the other, without a seam between two turns. */
export function rise({
  shape,
  tints,
  add,
  count,
  wide,
  free = 0,
  way,
  size,
  seconds,
  once,
  seed = 1,
}: Rise): Spark[] {
  const pick = scatter(seed);
  const life = seconds * 0.55;
  return Array.from({ length: count }, (_, i) => {
    const from = once
      ? (i / count) * (seconds - life) + 0.001
      : (((i + seed * 0.37) / count) % 1) * seconds + 0.001;
    const s = pick(...size);
    const x = pick(free - wide, wide - free);
    const keys = (...points: (readonly [number, number])[]) => around(from, life, seconds, points);
    return {
      shape,
      tint: tints[i % tints.length]!,
      add: add ?? false,
      x: x + Math.sign(x) * free,
      y: way[0],
      moveY: keys([0, 0], [1, way[1] - way[0]]),
      size: keys([0, s * 0.6], [0.5, s], [1, s * 0.5]),
      alpha: keys([0, 0], [0.2, 1], [0.7, 1], [1, 0]),
    };
  });
}

/** One thing that appears, grows and fades. */
export const flash = (
  shape: Shape,
  tint: string,
  [from, to]: readonly [number, number],
  [small, large]: readonly [number, number],
  more: Partial<Spark> = {},
): Spark => ({
  shape,
  tint,
  add: true,
  size: [from, small, to, large],
  alpha: [from, 0, from + (to - from) * 0.15, 1, from + (to - from) * 0.5, 0.9, to, 0],
  ...more,
});
