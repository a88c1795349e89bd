// Pictures without their colours, drawn once onto the same pages: they cost no more than others.
import type { Texture } from 'pixi.js';
import { pageCanvas } from '~/engine/pageSource';
import type { Picture } from '~/engine/sources';
import { paintTexture } from './pages';

/** Pixels around a picture that belong to it, too. */
const EDGE = 2;

/** A piece of a picture's pixels, each as bright as before. */
export function drained(resource: CanvasImageSource, x: number, y: number, width: number, height: number) {
  const copy = pageCanvas(width, height);
  const drawn = resource instanceof HTMLCanvasElement && resource.getContext('2d');
  if (!drawn) copy.drawImage(resource, -x, -y);
  const pixels = drawn ? drawn.getImageData(x, y, width, height) : copy.getImageData(0, 0, width, height);
  const { data } = pixels;
  for (let i = 0; i < data.length; i += 4) {
    data[i] = data[i + 1] = data[i + 2] = (data[i]! + data[i + 1]! + data[i + 2]!) / 3;
  }
  copy.putImageData(pixels, 0, 0);
  return copy.canvas;
}

function drain({ texture, width, height }: Picture): Texture {
  const { frame, source } = texture;
  const scale = source.resolution;
  return paintTexture(width, height, scale, ctx => {
    const wide = Math.ceil(frame.width * scale) + 2 * EDGE;
    const high = Math.ceil(frame.height * scale) + 2 * EDGE;
    const copy = drained(source.resource, frame.x * scale - EDGE, frame.y * scale - EDGE, wide, high);
    ctx.scale(width / frame.width / scale, height / frame.height / scale);
    ctx.drawImage(copy, -EDGE, -EDGE);
  });
}

const greys = new WeakMap<Picture, Picture>();

export function greyOf(picture: Picture): Picture {
  const made = greys.get(picture);
  if (made) return made;
  const texture = drain(picture);
  const grey = { ...picture, texture };
  greys.set(picture, grey);
  // A real picture is still to come
  texture.dynamic = picture.texture.dynamic;
  picture.texture.once('update', () => {
    const { source, frame, orig } = drain(picture);
    Object.assign(texture, { source, frame, orig });
    texture.update();
  });
  return grey;
}
