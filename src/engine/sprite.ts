import { Sprite as Drawing, NineSliceSprite, Rectangle, Texture } from 'pixi.js';
import { Component } from './component';
import { frame, greyOf, picture } from './pictures';
import type { Picture } from './sources';

/**
 * Shows one picture in its node's box: stretched, nine-sliced where the picture has a border, filled in part, or
 * covering the box in its own shape.
 */
export class Sprite extends Component {
  /** What is shown now; nothing leaves the place empty. */
  shown?: Picture;
  /** The node takes each new picture's own size. */
  ownSize = false;
  /** The picture keeps its shape and fills the whole box. What is left over stands out at two sides. */
  cover = false;
  private drawing?: Drawing | NineSliceSprite;
  private part = 1;
  private cut?: Texture;
  private isGrey = false;

  attached(): void {
    this.node.resized = () => this.fit();
  }

  /** Shows a frame of an atlas; an empty name clears the sprite. */
  setFrame(atlas: string, name: string): void {
    this.show(frame(atlas, name));
  }

  /** Shows a picture by its path; an empty path clears the sprite. */
  setPicture(path: string): void {
    this.show(picture(path));
  }

  show(next: Picture | undefined): void {
    if (next === this.shown && this.drawing) return;
    this.shown = next;
    if (!next) {
      this.drop();
      return;
    }
    const sliced = !!next.border;
    if (this.drawing && sliced !== this.drawing instanceof NineSliceSprite) this.drop();
    const { texture } = this;
    if (next.border) {
      const { left, top, right, bottom } = next.border;
      const sides = { leftWidth: left, topHeight: top, rightWidth: right, bottomHeight: bottom };
      if (this.drawing) Object.assign(this.drawing, { texture }, sides);
      else this.put(new NineSliceSprite({ texture, ...sides }));
    } else if (this.drawing) this.drawing.texture = texture;
    else this.put(new Drawing(texture));
    if (this.ownSize) this.node.setSize(next.width, next.height);
    this.fit();
  }

  /** The share of the picture that is shown, from its left edge: 0 to 1. */
  get fill(): number {
    return this.part;
  }
  set fill(value: number) {
    const part = Math.max(0, Math.min(1, value || 0));
    if (part === this.part) return;
    this.part = part;
    this.fit();
  }

  /** Drawn without its colours. */
  get grey(): boolean {
    return this.isGrey;
  }
  set grey(on: boolean) {
    if (on === this.isGrey) return;
    this.isGrey = on;
    if (this.drawing) this.drawing.texture = this.texture;
    this.fit();
  }

  /** The shown picture, in its colours or without. */
  private get texture(): Texture {
    return (this.isGrey ? greyOf(this.shown!) : this.shown!).texture;
  }

  private put(drawing: Drawing | NineSliceSprite): void {
    this.drawing = drawing;
    this.node.draw(drawing);
  }

  private drop(): void {
    if (!this.drawing) return;
    this.node.undraw(this.drawing);
    this.drawing.destroy();
    this.drawing = undefined;
  }

  private fit(): void {
    const d = this.drawing;
    const { width, height, left, bottom } = this.node;
    if (!d || !this.shown) return;
    d.visible = this.part > 0 && width > 0 && height > 0;
    if (!d.visible) return;
    d.position.set(left, -bottom - height);
    if (d instanceof NineSliceSprite) {
      d.width = width * this.part;
      d.height = height;
      return;
    }
    const whole = this.texture;
    if (this.part < 1) {
      this.cut ??= new Texture({ source: whole.source, frame: whole.frame.clone(), dynamic: true });
      const f = whole.frame;
      this.cut.source = whole.source;
      this.cut.frame.copyFrom(new Rectangle(f.x, f.y, f.width * this.part, f.height));
      this.cut.orig.copyFrom(this.cut.frame);
      this.cut.update();
      d.texture = this.cut;
    } else d.texture = whole;
    if (!this.cover) {
      d.setSize(width * this.part, height);
      return;
    }
    const scale = Math.max(width / this.shown.width, height / this.shown.height);
    const wide = this.shown.width * scale;
    const high = this.shown.height * scale;
    d.setSize(wide, high);
    d.position.set(left + (width - wide) / 2, -bottom - (height + high) / 2);
  }

  onDestroy(): void {
    this.cut?.destroy(false);
  }
}
