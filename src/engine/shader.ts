import { Filter } from 'pixi.js';
import type { Node } from './node';

/** A program of one's own through which a node is drawn. */
export type Shader = Filter;

export const makeShader = (vertex: string, fragment: string): Shader =>
  Filter.from({ gl: { vertex, fragment }, resolution: 'inherit' });

/** Draws a node and all below it through a program. */
export function drawThrough(node: Node, shader: Shader): void {
  node.view.filters = [shader];
}
