/*
 * Plays the clips of a jointed figure by moving one sprite for each bone that has a part. `play`
 * only chooses the clip and notes the pose to fade from; `update` moves the time on, tells
 * listeners of events and ends, and then draws. Drawing samples the clip into a flat array, blends
 * in the former pose, lets the rig turn it into places and copies these to the sprites. Listeners
 * may start another clip or destroy the figure during an update, which therefore checks for both
 * after calling them. Whoever owns a figure must call `destroy`, which gives the sheet back.
 */
import { Color, Container, Sprite } from 'pixi.js';
import type { FigureView } from '~/engine/sources';
import { type Clip, POSE_WIDTH, type Rig } from './rig';
import type { Sheet } from './sheet';

/** Seconds in which one clip melts into the next. */
const MELT = 0.09;

/** Other names under which clips are asked for. */
const aliases: Readonly<Record<string, string>> = { attack1: 'attack', attack2: 'skill', damage: 'hit' };

export interface Body {
  rig: Rig;
  clips: Readonly<Record<string, Clip>>;
  /** Size at rest, before scaling. */
  width: number;
  height: number;
  scale: number;
}

/** A figure of jointed parts: one sprite a part, all from one sheet. */
export class Figure implements FigureView {
  readonly view = new Container();
  readonly width: number;
  readonly height: number;
  readonly clips: readonly string[];
  speed = 1;
  paused = false;
  onEvent?: (event: string, clip: string) => void;
  onComplete?: (clip: string) => void;

  private readonly inner: Container;
  private readonly parts: (Sprite | undefined)[];
  /** Place of the bone whose scale and opacity hold for the whole figure; negative without one. */
  private readonly root: number;
  private readonly pose: Float32Array;
  private readonly places: Float32Array;
  /** Pose at the last change of clip. */
  private readonly before: Float32Array;
  private isGrey = false;
  private melt = 0;
  private clip!: Clip;
  private name = '';
  private time = 0;
  private loop = true;
  private ended = false;
  private gone = false;
  /** Counts calls of `play`: a clip that a listener changed is not followed any further. */
  private turn = 0;

  constructor(
    private readonly body: Body,
    private readonly sheet: Sheet,
  ) {
    this.width = body.width * body.scale;
    this.height = body.height * body.scale;
    this.clips = Object.keys(body.clips);
    this.pose = body.rig.pose();
    this.places = body.rig.pose();
    this.before = body.rig.pose();
    const inner = new Container();
    this.inner = inner;
    this.root = body.rig.bones.findIndex(bone => bone.name === 'root') * POSE_WIDTH;
    this.parts = body.rig.bones.map(({ name, part: shown = name, tint, add }) => {
      const part = sheet.parts[shown];
      if (!part) return undefined;
      const sprite = new Sprite(part.texture);
      if (tint) sprite.tint = tint;
      if (add) sprite.blendMode = 'add';
      sprite.anchor.set(part.anchorX, part.anchorY);
      inner.addChild(sprite);
      return sprite;
    });
    this.view.addChild(inner);
    this.play('idle', true);
    // `play` has just asked for a melt, but nothing has been drawn yet that could be faded from,
    // so the first drawing shows idle in full.
    this.melt = 0;
    this.draw();
  }

  get grey(): boolean {
    return this.isGrey;
  }
  set grey(on: boolean) {
    if (on === this.isGrey) return;
    this.isGrey = on;
    const parts = on ? this.sheet.grey() : this.sheet.parts;
    this.body.rig.bones.forEach(({ name, part = name, tint = 0xffffff }, i) => {
      const sprite = this.parts[i];
      if (!sprite) return;
      sprite.texture = parts[part]!.texture;
      const [red = 0, green = 0, blue = 0] = new Color(tint).toArray();
      // The tint is turned to grey by the mean of its channels, or it would colour the grey
      // texture again: 0xff0000 becomes a third of full light.
      const light = (red + green + blue) / 3;
      sprite.tint = on ? [light, light, light] : tint;
    });
  }

  play(clip: string, loop: boolean, _track = 0): void {
    const { clips } = this.body;
    const name = aliases[clip] ?? clip;
    // `pose` holds what was last drawn, blend included, so a change in the middle of a melt goes
    // on from there without a jump.
    this.before.set(this.pose);
    this.melt = MELT;
    this.name = clip;
    this.clip = clips[name] ?? clips.idle!;
    this.loop = loop;
    this.time = 0;
    this.ended = false;
    this.turn++;
  }

  update(seconds: number): void {
    if (this.paused || this.view.destroyed) return;
    let left = seconds * this.speed;
    this.melt = Math.max(0, this.melt - left);
    // One step may cross several ends. A looped clip of 0.4 s given 1 s runs 0.4, 0.4 and 0.2, and
    // calls `onComplete` twice. A looped clip has to last longer than 0 s, or `left` would never
    // shrink.
    while (left > 0 && !this.ended) {
      const { turn, clip, name } = this;
      const from = this.time;
      const to = Math.min(from + left, clip.seconds);
      left -= to - from;
      this.time = to;
      for (const event of clip.events) {
        // The span leaves out its start and includes its end, so an event on the border of two
        // steps is told once, and one at the very end comes before `onComplete`.
        if (event.at <= from || event.at > to) continue;
        this.onEvent?.(event.name, name);
        if (this.turn !== turn || this.view.destroyed) return;
      }
      if (to < clip.seconds) break;
      if (this.loop) this.time = 0;
      else this.ended = true;
      this.onComplete?.(name);
      if (this.turn !== turn || this.view.destroyed) return;
    }
    this.draw();
  }

  destroy(): void {
    // A second call must not release the sheet again, for instance when a listener has already
    // destroyed the figure.
    if (this.gone) return;
    this.gone = true;
    if (!this.view.destroyed) this.view.destroy({ children: true });
    this.sheet.release();
  }

  private draw(): void {
    const { pose, places, before } = this;
    this.body.rig.sample(this.clip, this.time, pose);
    if (this.melt > 0) {
      // With 0.03 of the 0.09 s left, a third of the old pose remains.
      const old = this.melt / MELT;
      for (let i = 0; i < pose.length; i++) pose[i]! += (before[i]! - pose[i]!) * old;
    }
    this.body.rig.place(pose, places);
    const { inner, root } = this;
    const { scale } = this.body;
    if (root >= 0) {
      inner.alpha = places[root + 5]!;
      inner.scale.set(scale * places[root + 3]!, scale * places[root + 4]!);
    }
    for (let i = 0, at = 0; i < this.parts.length; i++, at += POSE_WIDTH) {
      const part = this.parts[i];
      if (!part) continue;
      const alpha = places[at + 5]!;
      // Unseen parts stay: to take one out the renderer lays out all that it draws anew
      part.alpha = alpha > 0.01 ? alpha : 0;
      if (!part.alpha) continue;
      part.rotation = places[at]!;
      part.position.set(places[at + 1]!, places[at + 2]!);
      part.scale.set(places[at + 3]!, places[at + 4]!);
    }
  }
}
