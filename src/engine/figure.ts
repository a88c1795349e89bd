import { Component } from './component';
import type { FigureSource, FigureView } from './sources';

let source: FigureSource | undefined;

/** Sets where figures come from; the game does it once, before the first scene. */
export function useFigures(from: FigureSource | undefined): void {
  source = from;
}

/** A fresh figure for a path; nothing, and one line on the console, for a path without one. */
export function makeFigure(path: string): FigureView | undefined {
  const made = source?.figure(path);
  if (!made && source) console.warn(`no figure: ${path}`);
  return made;
}

/** Plays one jointed figure on its node, feet on the node's origin. Emits "event" and "complete" on the node. */
export class Figure extends Component {
  path = '';
  clip = 'idle';
  private figure?: FigureView;
  private looping = true;
  private rate = 1;
  private still = false;
  private isGrey = false;

  /** Shows the figure of a path; the one before it stays when there is none. */
  load(path: string): boolean {
    if (path === this.path && this.figure) return true;
    const next = makeFigure(path);
    if (!next) return false;
    this.drop();
    this.path = path;
    this.figure = next;
    next.speed = this.rate;
    next.paused = this.still;
    next.grey = this.isGrey;
    next.onEvent = (event, clip) => this.node.emit('event', event, clip);
    next.onComplete = clip => this.node.emit('complete', clip);
    this.node.draw(next.view);
    this.node.setSize(next.width, next.height);
    next.play(this.clip, this.looping);
    return true;
  }

  play(clip: string, loop = true, track = 0): void {
    if (!track) {
      this.clip = clip;
      this.looping = loop;
    }
    this.figure?.play(clip, loop, track);
  }

  has(clip: string): boolean {
    return !!this.figure?.clips.includes(clip);
  }

  get speed(): number {
    return this.rate;
  }
  set speed(value: number) {
    this.rate = value;
    if (this.figure) this.figure.speed = value;
  }

  get paused(): boolean {
    return this.still;
  }
  set paused(value: boolean) {
    this.still = value;
    if (this.figure) this.figure.paused = value;
  }

  get grey(): boolean {
    return this.isGrey;
  }
  set grey(on: boolean) {
    this.isGrey = on;
    if (this.figure) this.figure.grey = on;
  }

  update(seconds: number): void {
    this.figure?.update(seconds);
  }

  onDestroy(): void {
    this.drop();
  }

  private drop(): void {
    if (!this.figure) return;
    this.node.undraw(this.figure.view);
    this.figure.destroy();
    this.figure = undefined;
  }
}
