import {
  type Container,
  ExtensionType,
  extensions,
  NineSliceSprite,
  Sprite,
  type WebGLRenderer,
} from 'pixi.js';
import type { Node } from './node';
import { paintAhead } from './pictures';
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

function* drawingsOf(view: Container): Iterable<Container> {
  yield view;
  for (const child of view.children) yield* drawingsOf(child);
}

/**
 * What takes long when a node is drawn for the first time, a piece at each turn: its pictures and letters are painted
 * and sent to the graphics card.
 */
export function* drawAhead(node: Node): Generator<unknown> {
  while (paintAhead()) yield;
  for (const view of drawingsOf(node.view)) {
    if (view instanceof GlyphText) {
      view.compose();
      glyphs.upload();
      yield;
    } else if (view instanceof Sprite || view instanceof NineSliceSprite) {
      renderer?.texture.initSource(view.texture.source);
      yield;
    }
  }
}
