import { Texture } from 'pixi.js';
import { wallClock } from '../clock';
import { director } from '../director';
import { PageSource, sendPages } from '../pageSource';
import { screen } from '../screen';
import { families } from './families';
import { codesOf, type Face } from './measure';

const PAGE_SIZE = 1024;
/**
 * Past so many pages (4 MB each) all are given up and what the screen shows is drawn afresh. That takes a moment: it is
 * done at a change of scenes, and in the middle of play only past twice as many.
 */
const MOST_PAGES = 10;
/** Waits until a window that is being dragged stands still. */
const RESIZE_MS = 150;

/** Device pixels a design unit; the canvas has no more than three a CSS pixel. */
const sharpness = () => screen.scale * Math.min(3, screen.pixelRatio);

/** The fonts have no Roman numerals; letters take their place. */
const ROMAN = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII'];
const INVISIBLE = /^[\p{Cc}\p{Cf}\p{Z}]$/u;

/** One drawn character. Sizes and offsets are device pixels, counted from the pen on the baseline. */
export interface Glyph {
  page: Page;
  left: number;
  top: number;
  width: number;
  height: number;
  /** Its place on the page, 0 to 1. */
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

/** A sheet of white characters, filled row by row. */
export class Page {
  readonly texture: Texture;
  /** A white spot, for lines below letters. */
  readonly spot: Glyph;
  private readonly source = new PageSource(PAGE_SIZE);
  private x = 4;
  private y = 0;
  private row = 0;

  constructor() {
    this.texture = new Texture({ source: this.source });
    this.source.add({ x: 0, y: 0, width: 3, height: 3 }, ctx => {
      ctx.fillStyle = ctx.strokeStyle = '#fff';
      ctx.lineJoin = 'round';
      ctx.fillRect(0, 0, 3, 3);
    });
    const middle = 1.5 / PAGE_SIZE;
    const place = { u0: middle, v0: middle, u1: middle, v1: middle };
    this.spot = { page: this, left: 0, top: 0, width: 1, height: 1, ...place };
  }

  /** Draws one character; answers nothing when the page is full. */
  draw(font: string, text: string, fat: number): Glyph | undefined {
    const { context } = this.source;
    context.font = font;
    const ink = context.measureText(text);
    const edge = Math.ceil(fat) + 1;
    const left = Math.floor(-ink.actualBoundingBoxLeft) - edge;
    const top = Math.floor(-ink.actualBoundingBoxAscent) - edge;
    const width = Math.min(PAGE_SIZE, Math.ceil(ink.actualBoundingBoxRight) + edge - left);
    const height = Math.min(PAGE_SIZE, Math.ceil(ink.actualBoundingBoxDescent) + edge - top);
    if (this.x + width > PAGE_SIZE) {
      this.x = 0;
      this.y += this.row;
      this.row = 0;
    }
    if (this.y + height > PAGE_SIZE) {
      this.source.finish();
      return undefined;
    }
    const { x, y } = this;
    this.x += width;
    this.row = Math.max(this.row, height);
    this.source.add({ x, y, width, height }, ctx => {
      ctx.font = font;
      if (fat > 0) {
        ctx.lineWidth = 2 * fat;
        ctx.strokeText(text, x - left, y - top);
      }
      ctx.fillText(text, x - left, y - top);
    });
    return {
      page: this,
      left,
      top,
      width,
      height,
      u0: x / PAGE_SIZE,
      v0: y / PAGE_SIZE,
      u1: (x + width) / PAGE_SIZE,
      v1: (y + height) / PAGE_SIZE,
    };
  }
}

/** The characters of one face, size and fatness; `fat` pixels stand out around each letter. */
export class GlyphSet {
  private readonly glyphs = new Map<number, Glyph | undefined>();

  constructor(
    private readonly font: string,
    private readonly fat: number,
  ) {}

  get(code: number): Glyph | undefined {
    const known = this.glyphs.get(code);
    if (known || this.glyphs.has(code)) return known;
    const text = ROMAN[code - 0x2160] ?? String.fromCodePoint(code);
    const glyph = INVISIBLE.test(text) ? undefined : glyphs.draw(this.font, text, this.fat);
    if (glyph) glyphs.seen(text.codePointAt(0)!);
    this.glyphs.set(code, glyph);
    return glyph;
  }

  forget(codes: Iterable<number>): void {
    for (const code of codes) this.glyphs.delete(code);
  }
}

/** All characters drawn so far, for the sharpness of the screen as it is. */
class Glyphs {
  /** Device pixels a design unit. */
  density = 1;
  /** Goes up when all characters are drawn afresh; texts composed before are out of date. */
  version = 0;
  dirty = false;
  /** Called when texts on the screen have to be composed again. */
  onReset?: () => void;
  private pages: Page[] = [];
  private sets = new Map<string, GlyphSet>();
  private waiting?: () => void;
  /** What the fonts have; nothing as long as that isn't known. */
  private usual?: Set<number>;
  private readonly rare = new Set<number>();
  private askForRare?: () => void;

  constructor() {
    this.density = sharpness();
    screen.events.on('changed', this.resize, this);
    director.events.on('scene', () => this.pages.length > MOST_PAGES && this.reset());
  }

  set(face: Face, size: number, fat: number): GlyphSet {
    const px = Math.max(1, Math.round(size * this.density * 8) / 8);
    const fatPx = Math.round(fat * this.density * 8) / 8;
    const key = `${face} ${px} ${fatPx}`;
    let set = this.sets.get(key);
    if (!set) {
      set = new GlyphSet(`${px}px ${families(face)}`, fatPx);
      this.sets.set(key, set);
    }
    return set;
  }

  /** The page that is being filled. */
  get page(): Page {
    return this.pages.at(-1) ?? this.addPage();
  }

  draw(font: string, text: string, fat: number): Glyph | undefined {
    this.dirty = true;
    return this.page.draw(font, text, fat) ?? this.addPage().draw(font, text, fat);
  }

  /** Tells what the fonts have, and what to do when another character is drawn. */
  expect(characters: string, onRare: () => void): void {
    this.usual = new Set(codesOf(characters));
    this.askForRare = onRare;
  }

  seen(code: number): void {
    if (!this.usual || this.usual.has(code) || this.rare.has(code)) return;
    this.rare.add(code);
    this.askForRare?.();
  }

  /** A font with rare characters is there. */
  drawRareAgain(): void {
    for (const set of this.sets.values()) set.forget(this.rare);
    this.version++;
    this.onReset?.();
  }

  get pageCount(): number {
    return this.pages.length;
  }

  private addPage(): Page {
    this.dirty = true;
    const page = new Page();
    this.pages.push(page);
    return page;
  }

  /** Sends new characters to the graphics card; the renderer calls it once a frame at most. */
  upload(): void {
    if (!this.dirty) return;
    this.dirty = false;
    sendPages();
    if (this.pages.length > 2 * MOST_PAGES) this.resetSoon();
  }

  /** Forgets all drawn characters: the fonts, or the screen's sharpness, are others now. */
  reset(): void {
    this.waiting?.();
    this.waiting = undefined;
    this.density = sharpness();
    this.version++;
    const old = this.pages;
    this.pages = [];
    this.sets.clear();
    if (!old.length) return;
    this.onReset?.();
    for (const page of old) page.texture.destroy(true);
  }

  private resetSoon(): void {
    this.waiting ??= wallClock.after(RESIZE_MS, () => this.reset());
  }

  private resize(): void {
    if (Math.abs(sharpness() - this.density) < 1e-3) return;
    if (this.pages.length) this.resetSoon();
    else this.reset();
  }
}

export const glyphs = new Glyphs();
