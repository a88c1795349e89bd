import { Texture } from 'pixi.js';
import type { Picture, PictureSource } from './sources';

let source: PictureSource | undefined;
const reported = new Set<string>();

/** Sets where pictures come from; the game does it once, before the first scene. */
export function usePictures(from: PictureSource | undefined): void {
  source = from;
}

/** A picture by path; nothing, and one line on the console, for a path without one. */
export function picture(path: string): Picture | undefined {
  return path ? known(source?.picture(path), path) : undefined;
}

/** A frame of an atlas by name, with the same answer for a missing one. */
export function frame(atlas: string, name: string): Picture | undefined {
  return name ? known(source?.frame(atlas, name), `${atlas}:${name}`) : undefined;
}

/** The same picture without its colours. */
export const greyOf = (picture: Picture): Picture => source?.grey?.(picture) ?? picture;

/** Draws one of the pictures that were asked for in spare time; false when none is left. */
export const paintAhead = (): boolean => source?.paintAhead?.() ?? false;

function known(found: Picture | undefined, name: string): Picture | undefined {
  if (!found && source && !reported.has(name)) {
    reported.add(name);
    console.warn(`no picture: ${name}`);
  }
  return found;
}

/** A picture from another server. Only secure addresses are asked. */
export function loadRemotePicture(url: string): Promise<Picture> {
  if (!url.startsWith('https://')) return Promise.reject(new Error('not a secure address'));
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.crossOrigin = 'anonymous';
    image.referrerPolicy = 'no-referrer';
    image.onload = () => resolve({ texture: Texture.from(image), width: image.width, height: image.height });
    image.onerror = () => reject(new Error('picture not loaded'));
    image.src = url;
  });
}
