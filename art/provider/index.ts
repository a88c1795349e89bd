// Answers every picture the game asks for, drawing it when it is first wanted.
import type { Texture } from 'pixi.js';
import type { Picture, PictureSource } from '~/engine/sources';
import { fileFor, useFile } from './files';
import { greyOf } from './grey';
import { hurry, paintAhead, paintTexture } from './pages';
import { borderOf, type Found, findRecipe, sizeOf } from './recipes';

export { pageCanvases, pictureUse } from './pages';
export { type Border, type Box, type Ctx, type Recipe, recipe } from './recipes';

/** Draws something fitting for a name that has no recipe. */
export type Derive = (name: string) => Found | undefined;

let derive: Derive = () => undefined;
export const setDerive = (fn: Derive) => {
  derive = fn;
};

const DESIGN = { width: 640, height: 1136 };

/** Screen pixels of one design unit, in steps, so that pictures stay sharp and few sizes exist. */
function screenScale(): number {
  if (typeof window === 'undefined') return 1;
  const fit = Math.min(window.innerWidth / DESIGN.width, window.innerHeight / DESIGN.height);
  const wanted = fit * (window.devicePixelRatio || 1);
  return [1, 1.5, 2].find(step => wanted <= step * 1.05) ?? 3;
}

let scale: number | undefined;
/** Fixes the pixels of one design unit; without it the first picture decides by the window. */
export const setPictureScale = (value: number) => {
  scale = Math.min(3, Math.max(1, value));
};
/** Pixels of one design unit. */
export function pictureScale(): number {
  scale ??= screenScale();
  return scale;
}

const held = new Map<string, Picture>();
const unknown = new Set<string>();

/** Names that were asked for and have no recipe of their own, or a word that no sign is known for. */
export const missing = () => [...unknown].sort();

function make(path: string, frame?: string): Picture | undefined {
  const name = frame === undefined ? path : `${path}/${frame}`;
  let found = findRecipe(path, frame);
  if (!found) {
    unknown.add(name);
    found = derive(name);
    if (!found) return undefined;
  }
  const { recipe, args } = found;
  if (recipe.guesses?.(args)) unknown.add(name);
  const width = sizeOf(recipe.width, args);
  const height = sizeOf(recipe.height, args);
  const texture: Texture = paintTexture(width, height, pictureScale(), ctx => {
    try {
      recipe.draw(ctx, args, { width, height });
    } catch (error) {
      console.error(`Picture ${name}:`, error);
    }
  });
  const picture: Picture = { texture, width, height };
  const border = borderOf(recipe.border);
  if (border) picture.border = border;
  const file = fileFor(name);
  if (file) useFile(picture, file).catch(error => console.error(`Picture ${name}:`, error));
  return picture;
}

function ask(path: string, frame?: string): Picture | undefined {
  if (!path || frame === '') return undefined;
  const key = frame === undefined ? path : `${path}\n${frame}`;
  let picture = held.get(key);
  if (picture) hurry(picture.texture);
  else {
    picture = make(path, frame);
    if (picture) held.set(key, picture);
  }
  return picture;
}

export const provider: PictureSource = {
  picture: path => ask(path),
  frame: (atlas, name) => ask(atlas, name),
  grey: greyOf,
  paintAhead,
};
