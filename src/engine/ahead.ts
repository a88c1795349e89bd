import {
  type Container,
  ExtensionType,
  extensions,
  NineSliceSprite,
  Sprite,
  type WebGLRenderer,
} from 'pixi.js';
import { makeFigure } from './figure';
import type { Node } from './node';
import { mistrustCanvases, PageSource } from './pageSource';
import { PaintedSource } from './paintedSource';
import { paintAhead } from './pictures';
import type { Picture } from './sources';
import { glyphs } from './text/glyphs';
import { GlyphText } from './text/glyphText';

let renderer: WebGLRenderer | undefined;

/** Knows the renderer whose graphics card gets what will be drawn. */
class Ahead {
  static extension = { type: [ExtensionType.WebGLSystem], name: 'ahead' } as const;

  constructor(made: WebGLRenderer) {
    renderer = made;
  }

  destroy(): void {
    renderer = undefined;
  }
}

extensions.add(Ahead);

/** All that was painted is painted anew when it is next drawn. */
export function paintAnew(): void {
  mistrustCanvases();
  for (const source of renderer?.texture.managedTextures ?? []) {
    if (source instanceof PageSource || source instanceof PaintedSource) source.unload();
  }
}

function* send(view: Container): Generator<unknown> {
  if (view instanceof GlyphText) {
    view.compose();
    yield glyphs.upload();
  } else if (view instanceof Sprite || view instanceof NineSliceSprite)
    yield renderer?.texture.initSource(view.texture.source);
  for (const child of view.children) yield* send(child);
}

/**
 * What takes long when a node is drawn for the first time, a piece at each turn: its pictures and letters are painted
 * and sent to the graphics card.
 */
export function* drawAhead(node: Node): Generator<unknown> {
  while (paintAhead()) yield;
  yield* send(node.view);
}

/** The same for a picture by itself. */
export function* drawPictureAhead({ texture }: Picture): Generator<unknown> {
  yield renderer?.texture.initSource(texture.source);
}

/** The same for a figure that is still to come, or is about to lose its colours. */
export function* drawFigureAhead(path: string, isGrey = false): Generator<unknown> {
  const figure = makeFigure(path);
  if (!figure) return;
  figure.grey = isGrey;
  yield* send(figure.view);
  figure.destroy();
}
