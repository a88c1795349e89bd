/*
 * Gathers the rectangles of characters that share a page and a colour, in the form in which the
 * renderer's batcher reads them. A text is written by starting the part, adding its characters and
 * finishing it. The arrays outlive a rewrite, and their length, not the number of characters, is
 * the size that the batcher is told. The corner numbers are the same for all parts and therefore
 * shared.
 */
import type { Batch, Batcher, Texture, Topology, ViewContainer } from 'pixi.js';
import type { Glyph, Page } from './glyphs';

/** A rectangle in design units, y down. */
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Corner numbers of many rectangles, two triangles each; grows with the longest text. */
let corners = new Uint32Array(0);

function cornersFor(count: number): Uint32Array {
  if (corners.length < count * 6) {
    corners = new Uint32Array(Math.max(64, count * 2) * 6);
    for (let i = 0, at = 0; at < corners.length; i += 4) {
      // The second rectangle gets 4, 5, 6 and 4, 6, 7; corners run from top left to top right,
      // bottom right and bottom left, as add() writes them.
      for (const corner of [0, 1, 2, 0, 2, 3]) corners[at++] = i + corner;
    }
  }
  return corners;
}

/** Characters of one colour from one page, as the renderer's batches take them. */
export class Part {
  // What the batcher reads and keeps.
  readonly batcherName = 'default';
  readonly packAsQuad = false;
  readonly topology: Topology = 'triangle-list';
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  positions = new Float32Array(0);
  uvs = new Float32Array(0);
  texture!: Texture;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  page?: Page;
  /** 0xRRGGBB */
  tint = 0xffffff;
  private count = 0;

  constructor(private readonly view: ViewContainer) {}

  get transform() {
    return this.view.groupTransform;
  }
  get blendMode() {
    return this.view.groupBlendMode;
  }
  /** Upright texts stand on whole pixels. */
  get roundPixels() {
    return this.view.groupTransform.b === 0 ? 1 : 0;
  }
  get room() {
    // Eight numbers make a rectangle: x and y for each of four corners.
    return this.positions.length / 8;
  }
  get attributeSize() {
    return this.room * 4;
  }
  get indexSize() {
    return this.room * 6;
  }
  get indices() {
    return cornersFor(this.room);
  }
  /** 0xAABBGGRR, with what the node inherits. */
  get color() {
    const group = this.view.groupColorAlpha;
    const t = this.tint;
    let r = t >> 16;
    let g = (t >> 8) & 255;
    let b = t & 255;
    if ((group & 0xffffff) !== 0xffffff) {
      // Adding 127 rounds to the nearest: 100 dimmed by 130 is 13000 / 255 = 50.98, which becomes
      // 51 once the bit operations below cut the fraction.
      r = (r * (group & 255) + 127) / 255;
      g = (g * ((group >> 8) & 255) + 127) / 255;
      b = (b * ((group >> 16) & 255) + 127) / 255;
    }
    // The final shift keeps the number from turning negative when alpha is 128 or more.
    return ((group & 0xff000000) | (b << 16) | (g << 8) | r) >>> 0;
  }

  start(page: Page, tint: number): void {
    this.page = page;
    this.texture = page.texture;
    this.tint = tint;
    this.count = 0;
  }

  add(glyph: Glyph, left: number, top: number, right: number, bottom: number, clip?: Box): void {
    let { u0, v0, u1, v1 } = glyph;
    let [x0, y0, x1, y1] = [left, top, right, bottom];
    if (clip) {
      x0 = Math.max(left, clip.left);
      x1 = Math.min(right, clip.right);
      y0 = Math.max(top, clip.top);
      y1 = Math.min(bottom, clip.bottom);
      // Nothing is left inside the clip. This also stops empty rectangles before the divisions
      // below.
      if (x0 >= x1 || y0 >= y1) return;
      const u = (u1 - u0) / (right - left);
      const v = (v1 - v0) / (bottom - top);
      // The far edge comes first because it needs the old u0. A character from 10 to 20 with u
      // from 0 to 0.5, clipped at 14, gets u0 = 4 * 0.05 = 0.2.
      u1 = u0 + (x1 - left) * u;
      u0 += (x0 - left) * u;
      v1 = v0 + (y1 - top) * v;
      v0 += (y0 - top) * v;
    }
    if (this.count === this.room) this.resize(Math.max(4, this.room * 2));
    const p = this.positions;
    const t = this.uvs;
    const at = this.count++ * 8;
    p[at] = p[at + 6] = x0;
    p[at + 1] = p[at + 3] = y0;
    p[at + 2] = p[at + 4] = x1;
    p[at + 5] = p[at + 7] = y1;
    t[at] = t[at + 6] = u0;
    t[at + 1] = t[at + 3] = v0;
    t[at + 2] = t[at + 4] = u1;
    t[at + 5] = t[at + 7] = v1;
  }

  /** The rest of the room draws nothing; it lets a number change without a new batch. */
  finish(): void {
    // Room shrinks when less than a quarter is used: 5 characters in room for 32 leave room for
    // 10, while 8 keep the 32.
    if (this.room > 8 && this.count * 4 < this.room) this.resize(this.count * 2);
    // Corners left from a longer text would still be drawn; at zero their triangles have no area.
    this.positions.fill(0, this.count * 8);
  }

  private resize(room: number): void {
    const { positions, uvs } = this;
    this.positions = new Float32Array(room * 8);
    this.uvs = new Float32Array(room * 8);
    this.positions.set(positions.subarray(0, this.count * 8));
    this.uvs.set(uvs.subarray(0, this.count * 8));
  }
}
