// Pictures without their colours, drawn once onto the same pages: they cost no more than others.
import type { Texture } from 'pixi.js';
import { pageCanvas } from '~/engine/pageSource';
import type { Picture } from '~/engine/sources';
import { hurry, paintOf, paintTexture } from './pages';
import type { Ctx } from './recipes';

/** Pixels around a picture that belong to it, too. */
const EDGE = 2;

/** Makes so many pixels grey, each as bright as before. */
export function drain(ctx: Ctx, width: number, height: number): void {
  const pixels = ctx.getImageData(0, 0, width, height);
  const { data } = pixels;
  for (let i = 0; i < data.length; i += 4) {
    data[i] = data[i + 1] = data[i + 2] = (data[i]! + data[i + 1]! + data[i + 2]!) / 3;
  }
  ctx.putImageData(pixels, 0, 0);
}

function greyTexture({ texture, width, height }: Picture): Texture {
  const { frame, source } = texture;
  const scale = source.resolution;
  const paint = paintOf(texture);
  return paintTexture(width, height, scale, ctx => {
    const wide = Math.ceil(frame.width * scale) + 2 * EDGE;
    const high = Math.ceil(frame.height * scale) + 2 * EDGE;
    const copy = pageCanvas(wide, high);
    if (paint) {
      // Its page may have gone
      copy.translate(EDGE, EDGE);
      copy.scale(scale, scale);
      paint(copy);
    } else copy.drawImage(source.resource, EDGE - frame.x * scale, EDGE - frame.y * scale);
    drain(copy, wide, high);
    ctx.scale(width / frame.width / scale, height / frame.height / scale);
    ctx.drawImage(copy.canvas, -EDGE, -EDGE);
  });
}

const greys = new WeakMap<Picture, Picture>();

export function greyOf(picture: Picture): Picture {
  const made = greys.get(picture);
  if (made) {
    hurry(made.texture);
    return made;
  }
  const texture = greyTexture(picture);
  const grey = { ...picture, texture };
  greys.set(picture, grey);
  // A real picture is still to come
  texture.dynamic = picture.texture.dynamic;
  picture.texture.once('update', () => {
    const { source, frame, orig } = greyTexture(picture);
    Object.assign(texture, { source, frame, orig });
    texture.update();
  });
  return grey;
}
