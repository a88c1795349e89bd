// Pictures are drawn onto a few shared pages, so that a whole panel draws in few calls.
import { ExtensionType, extensions, Rectangle, Texture, TextureSource } from 'pixi.js';
import { director } from '~/engine/director';
import { PageSource, type Paint, sendPages } from '~/engine/pageSource';
import { PaintedSource } from '~/engine/paintedSource';
import { isSpareTime } from '~/engine/spare';

const PAGE = 2048;
/** Free pixels between neighbours, so that nothing bleeds. */
const GUTTER = 4;
/** Pictures with a longer side, in pixels, get a texture of their own. */
const LARGE = 700;

interface Shelf {
  y: number;
  height: number;
  x: number;
}

class Page {
  readonly source: PageSource;
  private readonly shelves: Shelf[] = [];
  private used = GUTTER;
  /** Pictures that have their place, but aren't drawn yet. */
  private missing = 0;
  private isClosed = false;

  constructor(private readonly scale: number) {
    this.source = new PageSource(PAGE, scale);
  }

  /** The lowest shelf that fits well, or a new one; nothing when the page is full. */
  private place(width: number, height: number): { x: number; y: number } | undefined {
    let best: Shelf | undefined;
    for (const shelf of this.shelves) {
      const fits = shelf.height >= height && shelf.height <= height * 1.3 + 8 && shelf.x + width <= PAGE;
      if (fits && (!best || shelf.height < best.height)) best = shelf;
    }
    if (!best) {
      if (this.used + height > PAGE) return undefined;
      best = { y: this.used, height, x: GUTTER };
      this.used += height;
      this.shelves.push(best);
    }
    const at = { x: best.x, y: best.y };
    best.x += width;
    return at;
  }

  draw(width: number, height: number, paint: Paint): Texture | undefined {
    const pixelWidth = Math.ceil(width * this.scale);
    const pixelHeight = Math.ceil(height * this.scale);
    const at = this.place(pixelWidth + GUTTER, pixelHeight + GUTTER);
    if (!at) return undefined;
    const patch = {
      x: at.x - GUTTER / 2,
      y: at.y - GUTTER / 2,
      width: pixelWidth + GUTTER,
      height: pixelHeight + GUTTER,
    };
    const texture = new Texture({
      source: this.source,
      frame: new Rectangle(at.x / this.scale, at.y / this.scale, width, height),
    });
    this.missing++;
    wait(texture, () => {
      this.source.add(patch, ctx => {
        ctx.save();
        ctx.beginPath();
        ctx.rect(patch.x, patch.y, patch.width, patch.height);
        ctx.clip();
        ctx.translate(at.x, at.y);
        ctx.scale(this.scale, this.scale);
        paint(ctx);
        ctx.restore();
      });
      this.missing--;
      this.finish();
    });
    return texture;
  }

  /** Takes no more pictures. */
  close(): void {
    this.isClosed = true;
    this.finish();
  }

  private finish(): void {
    if (this.isClosed && !this.missing) this.source.finish();
  }
}

/** Pictures that have their place on a page, but aren't drawn yet, in the order in which they were asked for. */
const waiting = new Map<Texture, () => void>();
/** Those that nobody sees yet. */
const later = new Map<Texture, () => void>();
/**
 * So many milliseconds of a frame go to drawing, and about twice as many to filling the pixels. What is left appears
 * with the next frames, which give it more once it is late.
 */
const SHARE = 3;
const LATE_SHARE = 12;
const PATIENCE = 250;
let since = 0;

function wait(texture: Texture, paint: () => void): void {
  if (isSpareTime()) {
    later.set(texture, paint);
    return;
  }
  if (!waiting.size) since = performance.now();
  waiting.set(texture, paint);
}

/** A picture that was asked for ahead of time is wanted now. */
export function hurry(texture: Texture): void {
  const paint = later.get(texture);
  if (!paint || isSpareTime()) return;
  later.delete(texture);
  wait(texture, paint);
}

function paintNext(queue: typeof waiting): void {
  for (const [texture, paint] of queue) {
    queue.delete(texture);
    paint();
    return;
  }
}

/** Draws what is waiting. */
export function paintWaiting(milliseconds = Number.POSITIVE_INFINITY): void {
  const end = performance.now() + milliseconds;
  do paintNext(waiting);
  while (waiting.size && performance.now() < end);
}

/** Draws one of the pictures that were asked for ahead of time; false when there is none. */
export function paintAhead(): boolean {
  paintNext(later);
  return later.size > 0;
}

/** A new scene appears whole: so long after its start all is drawn at once. */
const SCENE_MS = 500;
let wholeUntil = Number.POSITIVE_INFINITY;
director.events.on('scene', () => {
  wholeUntil = performance.now() + SCENE_MS;
});

class PicturePainter {
  static extension = { type: [ExtensionType.WebGLSystem], name: 'picturePainter' } as const;

  prerender(): void {
    if (!waiting.size) return;
    const now = performance.now();
    if (now < wholeUntil) paintWaiting();
    else paintWaiting(now > since + PATIENCE ? LATE_SHARE : SHARE);
    sendPages();
  }

  destroy(): void {}
}

extensions.add(PicturePainter);

const pages: Page[] = [];
/** Pages that still take pictures: what is too high for one fills the gaps of the other. */
const OPEN = 2;
let large = 0;

/** Plain Node has no canvas: pictures then have sizes, but no pixels. */
const canDraw = typeof document !== 'undefined' && typeof Path2D !== 'undefined';
const blank = canDraw ? undefined : new TextureSource({ width: PAGE, height: PAGE });

const paints = new WeakMap<Texture, { source: TextureSource; paint: Paint }>();

/** How a picture was drawn; nothing for one whose pixels come from elsewhere. */
export function paintOf(texture: Texture): Paint | undefined {
  const drawn = paints.get(texture);
  return drawn?.source === texture.source ? drawn.paint : undefined;
}

export function paintTexture(width: number, height: number, scale: number, paint: Paint): Texture {
  if (blank) return new Texture({ source: blank, frame: new Rectangle(0, 0, width, height) });
  const texture = placeTexture(width, height, scale, paint);
  paints.set(texture, { source: texture.source, paint });
  return texture;
}

function placeTexture(width: number, height: number, scale: number, paint: Paint): Texture {
  if (Math.max(width, height) * scale > LARGE) {
    large++;
    return new Texture({ source: new PaintedSource(width, height, scale, paint) });
  }
  for (const page of pages.slice(-OPEN)) {
    const texture = page.draw(width, height, paint);
    if (texture) return texture;
  }
  pages.at(-OPEN)?.close();
  const page = new Page(scale);
  pages.push(page);
  return page.draw(width, height, paint)!;
}

/** What the pictures hold at the moment. */
export const pictureUse = () => ({ pages: pages.length, pageBytes: pages.length * PAGE * PAGE * 4, large });

/** The pages themselves, for the gallery. */
export const pageCanvases = () => pages.map(page => page.source.resource);
