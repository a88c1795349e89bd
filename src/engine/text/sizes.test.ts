import { Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Node } from '../node';
import { usePictures } from '../pictures';
import { Digits, RichText } from '.';

beforeEach(() => {
  const widths: Record<string, number> = { 'red-1': 10, 'red-2': 20, 'red-万': 30 };
  const frame = (atlas: string, name: string) =>
    atlas === 'nums' && widths[name]
      ? { texture: Texture.EMPTY, width: widths[name], height: 24 }
      : undefined;
  usePictures({ picture: () => undefined, frame });
});
afterEach(() => usePictures(undefined));

test('a number picture is as wide as its frames, and a missing one leaves a gap', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const row = new Node('row').addComponent(Digits);
  Object.assign(row, { atlas: 'nums', prefix: 'red-', spacing: -2 });
  const size = (text: string | number) => {
    row.text = text;
    return [row.node.width, row.node.height];
  };
  expect(size(12)).toEqual([28, 24]);
  // Spacing falls between neighbours only: 10 + 20 + 30 with two gaps of -2 makes 56.
  expect(size('12万')).toEqual([56, 24]);
  // The missing x takes 12: 10 + 12 + 20 - 4 = 38. It is also the one warning counted below.
  expect(size('1x2')).toEqual([38, 24]);
  expect(size('')).toEqual([0, 0]);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

// A line is 1.25 times its largest letters high: 25 for size 20, 50 for size 40. A maxWidth of 0
// sets no limit; at 60 the five letters after the break wrap, which makes three lines.
test.each<[string, number, number, number]>([
  ['<color=red>战斗</c>力', 0, 60, 25],
  ['战<size=40>斗</size>', 0, 60, 50],
  ['战斗力<br/>战斗力加成', 60, 60, 75],
  ['短', 300, 20, 25],
  ['', 300, 0, 0],
])('rich text %j at most %d wide takes %d × %d', (markup, maxWidth, width, height) => {
  const rich = new Node('rich').addComponent(RichText);
  Object.assign(rich, { fontSize: 20, maxWidth, string: markup });
  expect([rich.node.width, rich.node.height]).toEqual([width, height]);
});
