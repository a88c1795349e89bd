import { Figure } from './figure';
import type { Node } from './node';
import { Sprite } from './sprite';
import { Digits } from './text/digits';

/** Drains the colour from each picture and figure of a node and all below it, or gives it back. Texts keep theirs. */
export function setGrey(node: Node, on: boolean): void {
  for (const part of node.components) {
    if (part instanceof Sprite || part instanceof Digits || part instanceof Figure) part.grey = on;
  }
  for (const child of node.children) setGrey(child, on);
}
