// Large pictures are painted while the graphics card takes them, so they cost no memory of their own.
import { ExtensionType, extensions, type GlRenderingContext, type GlTexture, TextureSource } from 'pixi.js';
import { wallClock } from './clock';
import { type Paint, pageCanvas } from './pageSource';

type Ctx = CanvasRenderingContext2D;

const METHOD = 'painted';
/** How long the canvas waits for the next picture: to make one takes as long as to paint on it. */
const REST_MS = 1000;

let board: Ctx | undefined;
let clearAway = () => {};

/** An empty canvas of that size or, where a part of it can be sent, of a larger one. */
function boardFor(width: number, height: number, exactly: boolean): Ctx {
  const { width: wide, height: high } = board?.canvas ?? { width: 0, height: 0 };
  const fits = exactly ? wide === width && high === height : wide >= width && high >= height;
  if (!fits)
    board = pageCanvas(exactly ? width : Math.max(wide, width), exactly ? height : Math.max(high, height));
  board!.clearRect(0, 0, width, height);
  clearAway();
  clearAway = wallClock.after(REST_MS, () => {
    board = undefined;
  });
  return board!;
}

export class PaintedSource extends TextureSource {
  constructor(
    width: number,
    height: number,
    resolution: number,
    readonly paint: Paint,
  ) {
    super({ width, height, resolution, autoGarbageCollect: true });
    this.uploadMethodId = METHOD;
    this.pixelWidth = Math.ceil(width * resolution);
    this.pixelHeight = Math.ceil(height * resolution);
  }
}

const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD } as const,
  id: METHOD,
  upload(source: TextureSource, texture: GlTexture, gl: GlRenderingContext, version: number): void {
    const { pixelWidth: width, pixelHeight: height, resolution, paint } = source as PaintedSource;
    const { target, internalFormat, format, type } = texture;
    const ctx = boardFor(width, height, version < 2);
    ctx.save();
    ctx.scale(resolution, resolution);
    paint(ctx);
    ctx.restore();
    if (version < 2) gl.texImage2D(target, 0, internalFormat, format, type, ctx.canvas);
    else gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, ctx.canvas);
    Object.assign(texture, { width, height });
  },
};

extensions.add(uploader);
