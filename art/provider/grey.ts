// Pictures without their colours, drawn once onto the same pages: they cost no more than others.
import type { Texture } from 'pixi.js';
import { pageCanvas } from '~/engine/pageSource';
import type { Picture } from '~/engine/sources';
import { paintTexture } from './pages';

/** Pixels around a picture that belong to it, too. */
const EDGE = 2;

function drain({ texture, width, height }: Picture): Texture {
  const { frame, source } = texture;
  const scale = source.resolution;
  return paintTexture(width, height, scale, ctx => {
    const wide = Math.ceil(frame.width * scale) + 2 * EDGE;
    const high = Math.ceil(frame.height * scale) + 2 * EDGE;
    const [x, y] = [frame.x * scale - EDGE, frame.y * scale - EDGE];
    const copy = pageCanvas(wide, high);
    const { resource } = source;
    if (!(resource instanceof HTMLCanvasElement)) copy.drawImage(resource, -x, -y);
    const pixels =
      resource instanceof HTMLCanvasElement
        ? resource.getContext('2d')!.getImageData(x, y, wide, high)
        : copy.getImageData(0, 0, wide, high);
    const { data } = pixels;
    for (let i = 0; i < data.length; i += 4) {
      data[i] = data[i + 1] = data[i + 2] = (data[i]! + data[i + 1]! + data[i + 2]!) / 3;
    }
    copy.putImageData(pixels, 0, 0);
    ctx.scale(width / frame.width / scale, height / frame.height / scale);
    ctx.drawImage(copy.canvas, -EDGE, -EDGE);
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
