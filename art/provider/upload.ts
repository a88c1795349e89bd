// Sends drawn pages to the graphics card: whole once, afterwards only what is new on them.
import {
  ExtensionType,
  extensions,
  type GlRenderingContext,
  type GlTexture,
  glUploadImageResource,
  gpuUploadImageResource,
  TextureSource,
} from 'pixi.js';

/** Pixels of a page that were drawn on. */
interface Patch {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** With more new patches than this, the whole page goes in one piece. */
const MANY = 12;

const METHOD = 'picturePage';
const changed = new Set<PageSource>();

export class PageSource extends TextureSource<HTMLCanvasElement> {
  /** Everything drawn so far, in order; each graphics card copy remembers how far it has come. */
  readonly patches: Patch[] = [];

  constructor(resource: HTMLCanvasElement, resolution: number) {
    super({ resource, resolution });
    this.uploadMethodId = METHOD;
  }

  drawn(patch: Patch): void {
    this.patches.push(patch);
    changed.add(this);
  }
}

const sent = new WeakMap<GlTexture, number>();
let scratch: HTMLCanvasElement | undefined;

function sendPatch(
  gl: GlRenderingContext,
  { target, format, type }: GlTexture,
  page: PageSource,
  patch: Patch,
): void {
  const { x, y, width, height } = patch;
  scratch ??= document.createElement('canvas');
  scratch.width = width;
  scratch.height = height;
  scratch.getContext('2d')!.drawImage(page.resource, x, y, width, height, 0, 0, width, height);
  gl.texSubImage2D(target, 0, x, y, format, type, scratch);
}

const glPages = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD },
  id: METHOD,
  upload(source: TextureSource, texture: GlTexture, gl: GlRenderingContext, version: number): void {
    const page = source as PageSource;
    const fresh = page.patches.slice(sent.get(texture) ?? 0);
    if (!sent.has(texture) || fresh.length > MANY) glUploadImageResource.upload(source, texture, gl, version);
    else for (const patch of fresh) sendPatch(gl, texture, page, patch);
    sent.set(texture, page.patches.length);
  },
};

const gpuPages = {
  ...gpuUploadImageResource,
  extension: { type: ExtensionType.TextureUploaderWebGPU, name: METHOD },
};

/** Lets every renderer fetch new pictures just before it draws. */
class PictureUpload {
  static extension = {
    type: [ExtensionType.WebGLSystem, ExtensionType.WebGPUSystem],
    name: 'pictureUpload',
  } as const;

  prerender(): void {
    for (const page of changed) page.update();
    changed.clear();
  }

  destroy(): void {}
}

extensions.add(PictureUpload, glPages, gpuPages);
