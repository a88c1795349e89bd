/*
 * Checks the node size that a label sets as soon as its text or box changes, without drawing
 * anything. The expected widths rest on the built-in width table, so no browser or font is needed.
 */
import { expect, test } from 'vitest';
import { Node } from '../node';
import { Label } from '.';

function label(string: string, set: Partial<Label> = {}, width = 0, height = 0): Label {
  // The node has its size before the label is attached, and `string` is assigned last, so the
  // other settings already hold when the text is laid out.
  return Object.assign(new Node('text', width, height).addComponent(Label), { fontSize: 20 }, set, {
    string,
  });
}
const size = (l: Label) => [l.node.width, l.node.height];

test.each<[string, Partial<Label>, number, number]>([
  ['战斗', {}, 40, 25],
  ['战斗', { fontSize: 30, lineHeight: 44 }, 60, 44],
  ['战斗\n力', {}, 40, 50],
  ['100', {}, 35.4, 25],
  ['暴击： ', {}, 64.5, 25],
  ['', {}, 0, 25],
  ['背包', { spacing: 8 }, 48, 25],
  ['背包', { font: 'title' }, 40.96, 25],
  ['背包', { font: 'Microsoft YaHei', outline: { color: 0, width: 3 } }, 40, 25],
])('%j with %j takes %d × %d', (text, set, width, height) => {
  const [w, h] = size(label(text, set));
  // Character widths are stored as 32-bit floats, so widths are compared loosely and heights
  // exactly.
  expect(w).toBeCloseTo(width, 1);
  expect(h).toBe(height);
});

test('a wrapped text keeps its width and grows downwards', () => {
  const l = label('全军攻击提升百分之十', { overflow: 'wrap' }, 100);
  expect(size(l)).toEqual([100, 50]);
  // Ten characters of 20 go five to a line at 100, but 4 + 4 + 2 at 80.
  l.node.width = 80;
  expect(size(l)).toEqual([80, 75]);
  l.string = '全军';
  expect(size(l)).toEqual([80, 25]);
});

test('a text keeps to its box, or the box to the text', () => {
  // At 13 the text breaks into two lines, 32.5 high, which is too much; at 12 it is 96 wide and
  // fits on one line.
  const box = label('精炼强化精炼强化', { overflow: 'shrink' }, 100, 30);
  expect(size(box)).toEqual([100, 30]);
  const free = label('精炼');
  free.node.width = 300;
  expect(size(free)).toEqual([40, 25]);
});

test('other than the text, a colour or an outline leaves the size alone', () => {
  const l = label('精炼', { align: 'center' });
  l.node.on('size', () => expect.unreachable());
  l.node.color = 0xff0000;
  l.outline = { color: 0, width: 3 };
  l.node.setAnchor(0, 1);
  // The letters get their colour in `write`, apart from the outline's, so the view's tint stays
  // white.
  expect(l.node.view.tint).toBe(0xffffff);
});
