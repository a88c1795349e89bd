import { Container, Sprite as Drawing } from 'pixi.js';
import { Component } from './component';
import { random } from './random';
import type { Picture } from './sources';

/** One value, or the two ends between which chance takes one. */
export type Span = number | readonly [from: number, to: number];

/** How particles come, fly and go. Lengths in design units, times in seconds, angles in degrees: 90 is up. */
export interface Spray {
  /** Without one nothing flies. */
  picture?: Picture;
  /** New ones a second. */
  rate: number;
  life: Span;
  angle: Span;
  speed: Span;
  /** Pulls down, a second. */
  gravity?: number;
  /** Where they come from, around the node's origin. */
  area?: { width: number; height: number };
  /** From their first moment to their last. */
  scale?: readonly [first: number, last: number];
  opacity?: readonly [first: number, last: number];
  /** Degrees a second. */
  spin?: Span;
}

interface Particle {
  drawing: Drawing;
  age: number;
  life: number;
  vx: number;
  vy: number;
  spin: number;
}

const pick = (span: Span = 0): number =>
  typeof span === 'number' ? span : span[0] + (span[1] - span[0]) * random();
const between = ([first, last]: readonly [number, number], part: number) => first + (last - first) * part;

/** Small pictures that spring from its node. Emits "finished" when the last one is gone after `stop`. */
export class Particles extends Component {
  spray?: Spray;
  private readonly layer = new Container();
  private readonly flying: Particle[] = [];
  private readonly resting: Drawing[] = [];
  private due = 0;
  private isOn = false;

  attached(): void {
    this.node.draw(this.layer);
  }

  play(): void {
    this.isOn = true;
  }
  /** No new ones; those in the air fly on. */
  stop(): void {
    this.isOn = false;
  }
  /** So many at once. */
  burst(count: number): void {
    for (let i = 0; i < count; i++) this.emit();
  }

  get count(): number {
    return this.flying.length;
  }

  update(seconds: number): void {
    const had = this.flying.length;
    for (let i = had - 1; i >= 0; i--) if (!this.move(this.flying[i]!, seconds)) this.land(i);
    if (this.isOn && this.spray) {
      this.due += this.spray.rate * seconds;
      for (; this.due >= 1; this.due--) this.emit();
    } else if (had && !this.flying.length) this.node.emit('finished');
  }

  private emit(): void {
    const { spray } = this;
    if (!spray?.picture) return;
    const { picture, area = { width: 0, height: 0 }, angle, speed } = spray;
    const drawing = this.resting.pop() ?? new Drawing();
    drawing.texture = picture.texture;
    drawing.anchor.set(0.5);
    drawing.position.set((random() - 0.5) * area.width, (random() - 0.5) * area.height);
    drawing.angle = 0;
    this.layer.addChild(drawing);
    const way = (pick(angle) * Math.PI) / 180;
    const pace = pick(speed);
    const particle = {
      drawing,
      age: 0,
      life: pick(spray.life),
      vx: Math.cos(way) * pace,
      vy: -Math.sin(way) * pace,
      spin: pick(spray.spin),
    };
    this.flying.push(particle);
    this.move(particle, 0);
  }

  /** Answers whether it is still in the air. */
  private move(particle: Particle, seconds: number): boolean {
    const { drawing, life } = particle;
    const { gravity = 0, scale = [1, 1], opacity = [255, 0] } = this.spray!;
    particle.age += seconds;
    if (particle.age >= life) return false;
    particle.vy += gravity * seconds;
    drawing.x += particle.vx * seconds;
    drawing.y += particle.vy * seconds;
    drawing.angle += particle.spin * seconds;
    const part = particle.age / life;
    drawing.scale.set(between(scale, part));
    drawing.alpha = between(opacity, part) / 255;
    return true;
  }

  private land(at: number): void {
    const [{ drawing }] = this.flying.splice(at, 1) as [Particle];
    this.layer.removeChild(drawing);
    this.resting.push(drawing);
  }

  onDestroy(): void {
    for (const drawing of this.resting) drawing.destroy();
  }
}
