/*
 * Checks how wide the list of tabs gets and which page stays in the area. `open` names each page
 * after its type, so the children's names tell which ones were ended.
 */
import { beforeAll, expect, test } from 'vitest';
import { addPrefabs, Component, director, loadLayout, Node } from '~/engine';
import tabCell from '~prefabs/cell/tabCell';
import { column } from '.';
import type TabStrip from './TabStrip';
import { tabStrip } from './TabStrip';
import { stand } from './testing';

class Hub extends Component {
  tabs!: TabStrip;
  page!: Node;
  opened: number[] = [];

  open(type: number): void {
    this.opened.push(type);
    this.page.addChild(new Node(String(type)));
  }
}

beforeAll(async () => {
  await loadLayout();
  addPrefabs({ 'cell/tabCell': tabCell });
});

test('a strip that is too short for its tabs leaves room for the arrows beside them', () => {
  const { tabs } = stand(Hub, column<Hub>({ w: 608 }, tabStrip('tabs', 'open'), column({ name: 'page' })));
  // Nine tabs need 9 × 112 = 1008, so the arrows take 2 × (40 − 16) = 48 of 608; five need only
  // 560 and keep the full width.
  const widths = [9, 5].map(count => {
    tabs.show(Array.from({ length: count }, (_, type) => ({ type })));
    return tabs.list.view.width;
  });
  expect(widths).toEqual([560, 608]);
});

test('only the page of the tab chosen last stays', () => {
  const { tabs, page, opened } = stand(
    Hub,
    column<Hub>({ w: 608 }, tabStrip('tabs', 'open', { area: 'page' }), column({ name: 'page' })),
  );
  tabs.show([{ type: 7 }, { type: 41, locked: '30级' }, { type: 5 }], 5);
  director.step();
  // `show` has already opened 5, so choosing it again does nothing; 41 only gives its toast; 7
  // ends page 5 before adding its own.
  for (const type of [5, 41, 7]) tabs.choose(type);
  expect([opened, page.children.map(({ name }) => name), tabs.chosen]).toEqual([[5, 7], ['7'], 7]);
});
