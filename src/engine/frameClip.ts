/*
 * Picks the picture for the time since `play` and hands it to the sprite on the same node, round
 * and round or up to the last one.
 */
import { Component } from './component';
import type { Picture } from './sources';
import { Sprite } from './sprite';

/** Pictures that a sprite shows one after the other. Emits "finished" on the node. */
export class FrameClip extends Component {
  name = '';
  frames: readonly (Picture | undefined)[] = [];
  /** Frames a second. */
  rate = 12;
  loop = false;
  private time = 0;
  private playing = false;

  play(): void {
    this.time = 0;
    this.playing = this.frames.length > 0;
    this.show(0);
  }
  stop(): void {
    this.playing = false;
  }

  update(seconds: number): void {
    if (!this.playing) return;
    this.time += seconds;
    // Summed steps can fall just short: at 10 a second, 0.1 s must give 1, not 0.
    const at = Math.floor(this.time * this.rate + 1e-6);
    const { length } = this.frames;
    if (this.loop) this.show(at % length);
    else {
      this.show(Math.min(at, length - 1));
      if (at < length) return;
      // Cleared before the event, so that a listener may call `play` again.
      this.playing = false;
      this.node.emit('finished', this.name);
    }
  }

  private show(at: number): void {
    this.node.getComponent(Sprite)?.show(this.frames[at]);
  }
}
