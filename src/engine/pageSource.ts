// Canvases that grow: the graphics card gets what is new on them, not the whole page.
import {
  ExtensionType,
  extensions,
  type GlRenderingContext,
  type GlTexture,
  glUploadImageResource,
  TextureSource,
} from 'pixi.js';

/** Pixels of a page that were drawn on. */
export interface Patch {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What sending one more patch costs, in pixels that could be sent in the same time. */
const EACH = 8000;
const METHOD = 'page';

const changed = new Set<PageSource>();

type Ctx = CanvasRenderingContext2D;
/** Draws a picture or a character where it belongs on a canvas. */
export type Paint = (ctx: Ctx) => void;

/** How often the graphics have come or come back: what takes them from the computer may also empty its canvases. */
let arrivals = 0;

/** All pages are painted anew when they are next wanted. */
export const mistrustCanvases = (): void => void arrivals++;

/**
 * A page to which pictures or characters are added one by one. Once it is full, its canvas goes as soon as the graphics
 * card has everything; a card that has lost it gets all of it painted anew.
 */
export class PageSource extends TextureSource<HTMLCanvasElement> {
  /** Everything drawn so far, in order; each graphics card copy remembers how far it has come. */
  readonly patches: (Patch & { paint: Paint })[] = [];
  private ctx?: Ctx;
  private madeAt = 0;
  private isFull = false;

  constructor(size: number, resolution = 1) {
    super({ width: size / resolution, height: size / resolution, resolution });
    this.uploadMethodId = METHOD;
    Object.defineProperty(this, 'resource', { get: () => this.context.canvas, set() {} });
  }

  get context(): Ctx {
    if (!this.ctx || this.madeAt !== arrivals) {
      this.drop();
      this.madeAt = arrivals;
      this.ctx = pageCanvas(this.pixelWidth, this.pixelHeight);
      for (const { paint } of this.patches) paint(this.ctx);
    }
    return this.ctx;
  }

  add(patch: Patch, paint: Paint): void {
    paint(this.context);
    this.patches.push({ ...patch, paint });
    changed.add(this);
  }

  /** Nothing more comes. */
  finish(): void {
    this.isFull = true;
    changed.add(this);
  }

  /** The graphics card has all of it. */
  sent(): void {
    if (this.isFull) this.drop();
  }

  private drop(): void {
    if (this.ctx) this.ctx.canvas.width = 0;
    this.ctx = undefined;
  }

  /** The size stays, and to ask the canvas for it could paint it anew. */
  override update(): void {
    this.emit('update', this);
  }

  override destroy(): void {
    changed.delete(this);
    this.drop();
    // The renderer's used lists still name it for a while
    this.patches.length = 0;
    super.destroy();
  }
}

/** Sends what is new: before each drawing, and once more when characters were drawn on the way. */
export function sendPages(): void {
  for (const page of changed) page.update();
  changed.clear();
}

const area = ({ width, height }: Patch) => width * height;

function around(a: Patch, b: Patch): Patch {
  const x = Math.min(a.x, b.x);
  const y = Math.min(a.y, b.y);
  const width = Math.max(a.x + a.width, b.x + b.width) - x;
  return { x, y, width, height: Math.max(a.y + a.height, b.y + b.height) - y };
}

/** Takes neighbours together where that leaves less to send. */
export function join(patches: readonly Patch[]): Patch[] {
  const joined: Patch[] = [];
  for (const patch of patches) {
    const last = joined.at(-1);
    const both = last && around(last, patch);
    if (both && area(both) < area(last) + area(patch) + EACH) joined[joined.length - 1] = both;
    else joined.push(patch);
  }
  return joined;
}

/** A canvas whose pixels stay in the computer's own memory, from where patches of it are read without waiting. */
export function pageCanvas(width: number, height: number): Ctx {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas.getContext('2d', { willReadFrequently: true })!;
}

const sent = new WeakMap<GlTexture, number>();

function send(gl: GlRenderingContext, { target, format, type }: GlTexture, page: PageSource, patch: Patch) {
  const { x, y, width, height } = patch;
  // Taken as a picture, the page would be copied whole as soon as it is drawn on again
  const pixels = page.context.getImageData(x, y, width, height);
  gl.texSubImage2D(target, 0, x, y, format, type, pixels);
}

const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD } as const,
  id: METHOD,
  upload(source: TextureSource, texture: GlTexture, gl: GlRenderingContext, version: number): void {
    const page = source as PageSource;
    const { pixelWidth: width, pixelHeight: height } = page;
    const fresh = join(page.patches.slice(sent.get(texture) ?? 0));
    const cost = fresh.reduce((sum, patch) => sum + area(patch) + EACH, 0);
    if (cost > width * height) glUploadImageResource.upload(source, texture, gl, version);
    else {
      if (!sent.has(texture)) {
        const { target, internalFormat, format, type } = texture;
        gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
        Object.assign(texture, { width, height });
      }
      for (const patch of fresh) send(gl, texture, page, patch);
    }
    sent.set(texture, page.patches.length);
    page.sent();
  },
};

class PageSystem {
  static extension = { type: [ExtensionType.WebGLSystem], name: 'pages' } as const;
  prerender = sendPages;
  contextChange = mistrustCanvases;
  destroy(): void {}
}

extensions.add(uploader, PageSystem);
