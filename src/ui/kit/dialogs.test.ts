/*
 * Builds dialogs, cards and rows from the kit's blocks and measures the nodes that come of them;
 * the last test checks the specs alone. The trees share one Dialog class, and each names just the
 * fields its test needs. Where a text or list changes afterwards, frames run before measuring, so
 * that the layout can follow.
 */
import { beforeAll, expect, test } from 'vitest';
import { crowded } from '~/dev/crowded';
import {
  addPrefabs,
  Component,
  director,
  type Label,
  loadLayout,
  type Node,
  prefab,
  type Tree,
  usePictures,
} from '~/engine';
import { pictures } from '~art/index';
import type tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { button, card, column, confirm, flow, gap, label, list, modal, row } from '.';
import { BETWEEN } from './places';
import { stand } from './testing';

class Line extends viewCell {
  init(index: number, { array }: ListData): void {
    this.node.active = index < array.length;
  }
}

class Dialog extends Component {
  lines!: tableView<Line>;
  content!: Node;
  note!: Label;
  text!: Label;
  more!: Node;
}

beforeAll(async () => {
  await loadLayout();
  usePictures(pictures);
  addPrefabs({ 'cell/line': prefab(Line, column({ w: 400, h: 50 })) });
});

/**
 * Upper edge in the parent's coordinates, as `bottom` counts from the node's own origin.
 */
const top = ({ y, bottom, height }: Node) => y + bottom + height;

test('a dialog is as high as the lines of its list, up to a limit, and its title stays on the edge', () => {
  const tree = modal<Dialog>(
    '途径',
    { content: 'content', close: '' },
    list('lines', 'cell/line', { upTo: 4 }),
  );
  const { lines, content } = stand(Dialog, tree);
  const ribbon = content.children.at(-1)!;
  // Ends with fewer lines than before, so shrinking is tested too.
  const seen = [1, 3, 4, 9, 2].map(count => {
    lines.show({ array: Array(count).fill(0) });
    director.run(0.1);
    return [
      lines.node.height,
      content.height - lines.node.height,
      Math.round(top(ribbon) - content.height / 2),
    ];
  });
  // Cells are 50 high: four make 200, while nine stop at 215. The other 84 of the dialog and the
  // ribbon's 38 above its edge must not vary with the list.
  expect(seen).toEqual([50, 150, 200, 215, 100].map(height => [height, 84, 38]));
});

test('a long question pushes its answers down, a short one stands in the middle', () => {
  const question = label<Dialog>('text', '', { size: 24, w: 440, wrap: true });
  const { text, more } = stand(Dialog, confirm<Dialog>('提示', { sure: '', sureButton: 'more' }, question));
  const free = [20, 300].map(length => {
    text.string = '问'.repeat(length);
    director.run(0.1);
    // Both edges are taken to world coordinates, since text and button may have different parents:
    // the text's lower edge, the button's upper one.
    const [y, answers] = [text.node, more].map(
      node => node.toWorld(0, node === more ? top(more) - more.y : node.bottom).y,
    );
    return y! - answers!;
  });
  expect(free[0]).toBeGreaterThan(40);
  expect(free[1]).toBeGreaterThanOrEqual(BETWEEN);
});

test('of two dialogs only the last one darkens what lies behind', () => {
  const dialogs = [1, 2].map(() => stand(Dialog, modal<Dialog>('提示', { content: 'content', close: '' })));
  const dark = () =>
    dialogs.filter(({ isValid }) => isValid).map(({ node }) => node.children[0]!.children[0]!.opacity);
  // Has to be read before the second dialog is destroyed; afterwards the first must be dark again
  // without a frame in between.
  const both = dark();
  dialogs[1]!.node.destroy();
  expect([both, dark()]).toEqual([[0, 170], [170]]);
});

test('texts of a card push what follows, and a gap gives way to them', () => {
  const tree = card<Dialog>(
    { w: 500, h: 80, pad: 10, gap: 10 },
    label('text', ''),
    label('note', ''),
    gap(),
    button('@more', '前往', '', { w: 120 }),
  );
  const { text, note, more } = stand(Dialog, tree);
  const right = () => Math.round(more.x + more.left + more.width);
  const before = right();
  text.string = '攻击 一二三四';
  note.string = '五六';
  director.step();
  expect(note.node.x).toBeGreaterThanOrEqual(text.node.x + text.node.width + 10);
  // Half of 500 less the padding of 10 is 240: the button keeps to the right edge while the gap
  // shrinks.
  expect([before, right()]).toEqual([240, 240]);
});

test('a text without room in a row is named while developing', () => {
  const named = (spec: Tree<Dialog>) => crowded(spec as Tree, prefab(Dialog, spec).places);
  const value = label<Dialog>('text', '');
  const after = label<Dialog>('', '次');
  const rows = [
    row<Dialog>({ w: 300 }, value, after),
    row<Dialog>({ w: 300 }, value, gap(), after),
    row<Dialog>({ w: 300 }, label('text', '', { w: 90 }), after),
    row<Dialog>({ w: 300 }, after, value),
    flow<Dialog>({ w: 300 }, value, after),
  ];
  // Only the first row is named: its text has no width and something right behind it. A gap, a
  // fixed width, the last place or a flow each avoid that.
  expect(rows.map(named)).toEqual([['text'], [], [], [], []]);
});
