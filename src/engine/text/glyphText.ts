import { ViewContainer } from 'pixi.js';
import type { Box, Part } from './glyphPart';
import { Pen } from './glyphPen';
import { glyphs } from './glyphs';

/** A text on the screen. It is put together when it is first drawn, and again after `change`. */
export class GlyphText extends ViewContainer {
  override readonly renderPipeId = 'glyphs';
  readonly batched = true;
  readonly parts: Part[] = [];
  /** What it covers, for masks and filters. */
  readonly area: Box = { left: 0, top: 0, right: 0, bottom: 0 };
  private version = -1;
  private pen?: Pen;

  constructor(private readonly write: (pen: Pen) => void) {
    super({ label: 'text' });
  }

  /** The text, its style or its colour is another. */
  change(): void {
    this.version = -1;
    this.onViewUpdate();
  }

  /** Brings the parts up to date; true when the renderer has to lay out its batches anew. */
  compose(): boolean {
    if (this.version === glyphs.version) return false;
    this.version = glyphs.version;
    this.pen ??= new Pen(this, this.parts);
    this.pen.begin();
    this.write(this.pen);
    return this.pen.end();
  }

  protected override updateBounds(): void {
    this._bounds.set(this.area.left, this.area.top, this.area.right, this.area.bottom);
  }
}
