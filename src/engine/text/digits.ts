/*
 * Shows a text as a row of pictures, one for each character. A change of text, atlas, prefix or
 * spacing looks the pictures up again, measures the row and sizes the node; alignment, grey and a
 * resized node just lay out the row that is there. Sprites are kept and used again from one text
 * to the next.
 */
import { Sprite } from 'pixi.js';
import { Component } from '../component';
import { frame, greyOf } from '../pictures';
import type { Picture } from '../sources';
import type { Align } from './textComponent';

/** The room that a character without a picture leaves, in parts of the row's height. */
const GAP = 0.5;

/** A number made of pictures: one frame "prefix + character" of an atlas after the other. */
export class Digits extends Component {
  private shown = '';
  private sheet = '';
  private lead = '';
  private gap = 0;
  private side: Align = 'left';
  private pictures: (Picture | undefined)[] = [];
  private readonly sprites: Sprite[] = [];
  private wide = 0;
  private high = 0;
  private isGrey = false;

  attached(): void {
    // Laying out reads the node's size but doesn't set it, so it can answer a resize without
    // starting another.
    this.node.resized = () => this.place();
  }

  get text(): string {
    return this.shown;
  }
  set text(value: string | number) {
    // Null and undefined become an empty row, while 0 is shown as '0'.
    const text = String(value ?? '');
    if (text === this.shown) return;
    this.shown = text;
    this.build();
  }

  get atlas(): string {
    return this.sheet;
  }
  set atlas(value: string) {
    if (value === this.sheet) return;
    this.sheet = value;
    this.build();
  }

  get prefix(): string {
    return this.lead;
  }
  set prefix(value: string) {
    if (value === this.lead) return;
    this.lead = value;
    this.build();
  }

  /** Room between the pictures; less than nothing lets them overlap. */
  get spacing(): number {
    return this.gap;
  }
  set spacing(value: number) {
    if (value === this.gap) return;
    this.gap = value;
    this.build();
  }

  /** Where the row stands when its node is given another width. */
  get align(): Align {
    return this.side;
  }
  set align(value: Align) {
    if (value === this.side) return;
    this.side = value;
    this.place();
  }

  get grey(): boolean {
    return this.isGrey;
  }
  set grey(on: boolean) {
    if (on === this.isGrey) return;
    this.isGrey = on;
    this.place();
  }

  /** Finds the pictures and gives the node their size. */
  private build(): void {
    // Spreading keeps a character of two code units whole. Without an atlas the row is empty and
    // its size 0.
    this.pictures = this.sheet ? [...this.shown].map(c => frame(this.sheet, this.lead + c)) : [];
    // The height must be known before the width, as a missing picture's width is taken from it.
    // Widths 10, missing and 12 at height 20 with spacing 2 give 12 + 12 + 14 = 38, less the last
    // spacing 36.
    this.high = Math.max(0, ...this.pictures.map(p => p?.height ?? 0));
    this.wide = this.pictures.reduce((sum, p) => sum + this.widthOf(p) + this.gap, 0);
    if (this.pictures.length) this.wide -= this.gap;
    this.node.setSize(this.wide, this.high);
    this.place();
  }

  private widthOf(picture: Picture | undefined): number {
    return picture?.width ?? this.high * GAP;
  }

  private place(): void {
    const { node, sprites, pictures } = this;
    // A row of 36 in a node of 100 leaves 64: centred it begins 32 from the left edge, at the
    // right 64. In a narrower node this is negative and the row sticks out.
    const rest = node.width - this.wide;
    let x = node.left + (this.side === 'left' ? 0 : this.side === 'center' ? rest / 2 : rest);
    // The node's y points up and the sprite's down, hence the signs.
    const middle = -node.bottom - node.height / 2;
    let used = 0;
    for (const picture of pictures) {
      if (picture) {
        // Characters without a picture take no sprite, so this index can lag behind the
        // character's.
        const sprite = sprites[used] ?? this.addSprite();
        used++;
        sprite.texture = (this.isGrey ? greyOf(picture) : picture).texture;
        sprite.setSize(picture.width, picture.height);
        sprite.position.set(x, middle - picture.height / 2);
        sprite.visible = true;
      }
      x += this.widthOf(picture) + this.gap;
    }
    // After '1000', the text '99' leaves two sprites over; they are hidden and wait for a longer
    // text.
    for (const spare of sprites.slice(used)) spare.visible = false;
  }

  private addSprite(): Sprite {
    const sprite = new Sprite();
    this.sprites.push(sprite);
    this.node.draw(sprite);
    return sprite;
  }
}
