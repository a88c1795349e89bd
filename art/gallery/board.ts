// Lays pictures out in rows, like text, with small captions.
import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { families } from '~/engine';
import type { Picture } from '~/engine/sources';

export interface PutOptions {
  /** Size on the sheet; a nine-slice stretches, any other picture scales. */
  width?: number;
  height?: number;
  caption?: string;
}

/** A sheet fills a board: `export default (board: Board) => { … }` in a file `art/…/NAME.sheet.ts`. */
export type Sheet = (board: Board) => void | Promise<void>;

/**
 * Works with a cursor: x and y mark the top left corner of the next picture, and rowHeight is that
 * of the tallest one in the open row, captions included.
 */
export class Board {
  readonly stage = new Container();
  private x = 16;
  private y = 16;
  private rowHeight = 0;

  constructor(readonly width = 1280) {}

  /**
   * Counts the row still open, so a sheet needn't end with line().
   */
  get height() {
    return this.y + this.rowHeight + 16;
  }

  heading(text: string): this {
    this.line();
    const title = new Text({
      text,
      style: { fontFamily: families('text'), fontSize: 20, fill: '#ffdf86' },
    });
    title.position.set(16, this.y + 6);
    this.stage.addChild(title);
    this.y += 40;
    return this;
  }

  /**
   * A row without height takes no space, so a second call in a row changes nothing.
   */
  line(): this {
    if (this.rowHeight) this.y += this.rowHeight + 12;
    this.x = 16;
    this.rowHeight = 0;
    return this;
  }

  /** Adds anything that has a size. */
  add(view: Container, width: number, height: number, caption?: string): this {
    const full = height + (caption ? 16 : 0);
    // Wraps before placing. At a width of 1280, ten tiles of 104 fit in a row; the eleventh would
    // end at 1280, past the margin at 1264.
    if (this.x + width > this.width - 16) this.line();
    view.position.set(this.x, this.y);
    this.stage.addChild(view);
    if (caption) {
      const text = new Text({
        text: caption,
        style: { fontFamily: families('text'), fontSize: 11, fill: '#9fb0da' },
      });
      text.position.set(this.x, this.y + height + 2);
      this.stage.addChild(text);
      // A caption wider than its picture pushes the next one further right.
      width = Math.max(width, text.width);
    }
    this.x += width + 12;
    this.rowHeight = Math.max(this.rowHeight, full);
    return this;
  }

  put(picture: Picture | undefined, { width, height, caption }: PutOptions = {}): this {
    // A missing picture leaves a gap with a question mark, so the rest of the sheet still appears.
    if (!picture) return this.add(new Container(), 40, 40, `${caption} ?`);
    const view = spriteOf(picture, width, height);
    return this.add(view, view.width, view.height, caption);
  }
}

/**
 * A side left out keeps the picture's own length, so giving only one changes the proportions.
 */
export function spriteOf(picture: Picture, width = picture.width, height = picture.height): Container {
  const { texture, border } = picture;
  if (border) {
    const { left, top, right, bottom } = border;
    return new NineSliceSprite({
      texture,
      width,
      height,
      leftWidth: left,
      topHeight: top,
      rightWidth: right,
      bottomHeight: bottom,
    });
  }
  const sprite = new Sprite(texture);
  sprite.setSize(width, height);
  return sprite;
}

/** A thing on its ground, as item cells show it. */
export function cell(size: number, ground?: Picture, thing?: Picture, share = 0.8): Container {
  const group = new Container();
  if (ground) group.addChild(spriteOf(ground, size, size));
  // Centres the thing: at size 100 and share 0.8 it measures 80, with 10 free on each side.
  if (thing)
    group
      .addChild(spriteOf(thing, size * share, size * share))
      .position.set((size * (1 - share)) / 2, (size * (1 - share)) / 2);
  return group;
}
