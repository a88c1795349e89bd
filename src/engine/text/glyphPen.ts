import type { ViewContainer } from 'pixi.js';
import { type Box, Part } from './glyphPart';
import { type GlyphSet, glyphs, type Page } from './glyphs';

/** Keeps corners that lie half-way between two pixels from being rounded apart. */
const NUDGE = 1 / 64;

/** Takes the characters of a text, one after the other. */
export class Pen {
  private set!: GlyphSet;
  private tint = 0;
  private first = 0;
  private used = 0;
  private part?: Part;
  private readonly rooms: number[] = [];
  clip?: Box;

  constructor(
    private readonly view: ViewContainer,
    private readonly parts: Part[],
  ) {}

  begin(): void {
    this.first = this.used = 0;
    this.part = this.clip = undefined;
    this.rooms.length = 0;
    for (const part of this.parts) this.rooms.push(part.room);
  }

  /** What follows lies above all before. */
  layer(): void {
    this.first = this.used;
    this.part = undefined;
  }

  use(set: GlyphSet, tint: number): void {
    this.set = set;
    if (tint !== this.tint) this.part = undefined;
    this.tint = tint;
  }

  /** One character with its pen at `x` on the baseline `y`, in design units. */
  put(code: number, x: number, y: number): void {
    const glyph = this.set.get(code);
    if (!glyph) return;
    const { density } = glyphs;
    const left = Math.round(x * density) + glyph.left + NUDGE;
    const top = Math.round(y * density) + glyph.top + NUDGE;
    this.partOf(glyph.page).add(
      glyph,
      left / density,
      top / density,
      (left + glyph.width) / density,
      (top + glyph.height) / density,
      this.clip,
    );
  }

  /** A line below letters, on whole pixels. */
  rule(x: number, y: number, width: number, height: number): void {
    const { density } = glyphs;
    const left = Math.round(x * density) + NUDGE;
    const top = Math.round(y * density) + NUDGE;
    const right = Math.round((x + width) * density) + NUDGE;
    const bottom = top + Math.max(1, Math.round(height * density));
    const { spot } = this.part?.page ?? glyphs.page;
    this.partOf(spot.page).add(
      spot,
      left / density,
      top / density,
      right / density,
      bottom / density,
      this.clip,
    );
  }

  /** Ends the text; true when the renderer has to lay out its batches anew. */
  end(): boolean {
    const { parts } = this;
    parts.length = this.used;
    for (const part of parts) part.finish();
    return parts.length !== this.rooms.length || parts.some((part, i) => part.room !== this.rooms[i]);
  }

  private partOf(page: Page): Part {
    if (this.part?.page === page) return this.part;
    const { parts } = this;
    for (let i = this.first; i < this.used; i++) {
      if (parts[i]!.page === page && parts[i]!.tint === this.tint) {
        this.part = parts[i]!;
        return this.part;
      }
    }
    this.part = parts[this.used] ??= new Part(this.view);
    this.used++;
    this.part.start(page, this.tint);
    return this.part;
  }
}
