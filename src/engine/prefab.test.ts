/*
 * Builds panels from small trees and checks what `instantiate` hands out and which sizes the
 * layout gives. The components only hold members, and the names in a tree decide which of them are
 * filled. The second test changes the shared `screen` and puts it back.
 */
import { beforeAll, expect, test } from 'vitest';
import { Component } from './component';
import { loadLayout } from './layout';
import type { Node } from './node';
import { Prefab, prefab, tree } from './prefab';
import { screen } from './screen';

class Panel extends Component {
  row!: Node;
  texts!: Mark[];
}
class Mark extends Component {
  owner?: Component;
}

beforeAll(loadLayout);

test('a template in a panel is copied as it was built, belongs to the panel and takes no place in it', () => {
  const mark = { type: Mark, setup: (made: Mark, owner: Component) => Object.assign(made, { owner }) };
  const text = tree<Panel>('texts[]', { w: 20, h: 10 }, [mark] as never);
  const row = tree<Panel>('@row', { w: 100, h: 30, hidden: true, opacity: 90 }, [], [text]);
  const panel = new Prefab(Panel, tree('', { w: 300, h: 200 }, [], [row])).instantiate();
  const parts = panel.getComponent(Panel)!;
  const [original] = parts.texts;
  // The copies come out with the tree's 90 again, while the new name goes along.
  parts.row.opacity = 255;
  parts.row.name = 'line';
  const copy = parts.row.instantiate();
  const another = copy.instantiate();
  for (const node of [copy, another]) {
    expect([node.name, node.parent, node.active, node.opacity, node.width]).toEqual([
      'line',
      undefined,
      false,
      90,
      100,
    ]);
    expect(node.children[0]!.getComponent(Mark)).toMatchObject({ owner: parts });
  }
  // Copies are built with `binds` off, so `texts[]` gets no further entry from either of them.
  expect(parts.texts).toEqual([original]);
  expect(panel.instantiate().getComponent(Panel)).not.toBe(parts);
  expect(() => new (panel.constructor as new () => Node)().instantiate()).toThrow('no part of a prefab');
});

test('a page is as large as its place in another panel, on every screen', () => {
  const { width, height } = screen;
  const place = tree<Panel>('@row', { grow: 1 }, []);
  const hub = new Prefab(Panel, tree('', { pad: 20 }, [], [tree('', { h: 100 }, []), place]));
  const page = prefab(Mark, tree('', {}, []), hub, 'row');
  // Padding takes 20 at both ends, and the first child 100 of the height.
  expect([page.width, page.height]).toEqual([width - 40, height - 140]);
  // The new height changes the key that `places` are kept under, so hub and page are laid out
  // anew: 250 - 140 = 110.
  screen.height += 250;
  expect(page.instantiate().height).toBe(height + 110);
  screen.height = height;
  expect(() => hub.sizeOf('title')).toThrow('no node title');
});
