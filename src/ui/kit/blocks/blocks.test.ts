/*
 * Checks how the block builders behave once their trees are real nodes. Each test describes a tree
 * for `Panel`, instantiates it, and reads back positions, sizes or states. Three of them go
 * through `stand`, which gives the bound component, and change its members as game code would; the
 * last measures the drawn view itself.
 */
import { Texture } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import {
  Component,
  type Digits,
  director,
  type Label,
  loadLayout,
  type Node,
  prefab,
  type RichText,
  type Sprite,
  type ToggleGroup,
  usePictures,
} from '~/engine';
import commonUtil from '~/ui/tools/commonUtil';
import { pictures } from '~art/index';
import { pair } from '../templates';
import { stand } from '../testing';
import { column, digits, flow, label, rich, row, sprite, tabs } from '.';

/**
 * One owner for several trees: a tree fills just the members it names, so the others stay
 * undefined in that test. Names ending in `[]` gather into arrays.
 */
class Panel extends Component {
  group!: ToggleGroup;
  dots!: Node[];
  names!: Label[];
  lines!: Node[];
  number!: Digits;
  badge!: Sprite;
  value!: Label;
  text!: RichText;
  taps: number[] = [];

  choose(_tab: unknown, number: number): void {
    this.taps.push(number);
  }
}

// Vitest awaits what the hook returns, so no tree is laid out before this has finished.
beforeAll(loadLayout);

test('tabs tell their number; one is lit at a time, whoever chose it', () => {
  const tree = tabs<Panel>('group', ['英雄', '装备', '符文'], 'choose', { dots: 'dots[]', w: 600 });
  const { group, dots, taps } = stand(Panel, tree);
  const lit = () => group.toggleItems.map(({ checkMark }) => checkMark!.active);
  commonUtil.resetToggleState(3, group, 1);
  expect([lit(), dots.map(dot => dot.active)]).toEqual([
    [true, false, false],
    [false, false, false],
  ]);
  group.toggleItems[2]!.click();
  // The third tab has index 2 and reports 3. The list holds nothing else, so choosing tab 1 from
  // code didn't call `choose`.
  expect([lit(), taps]).toEqual([[false, false, true], [3]]);
});

test('a flow keeps its middle, its beginning or its end while it grows', () => {
  const sides = [undefined, 'start', 'end'] as const;
  const panel = stand(
    Panel,
    column(
      { w: 400 },
      sides.map(justify => flow<Panel>({ name: 'lines[]', justify }, label('names[]', ''))),
    ),
  );
  for (const name of panel.names) name.string = '一二三四';
  director.step();
  const [{ width }] = panel.names.map(({ node }) => node) as [Node];
  const lefts = panel.lines.map(node => node.x + node.left);
  // The column spans -200 to 200; the texts are equal, so one width serves all three flows.
  expect(lefts.map(Math.round)).toEqual([-width / 2, -200, 200 - width].map(Math.round));
});

test('what code fills later has its room: numbers and coloured texts their height, a value at the right its end', () => {
  usePictures(pictures);
  const panel = stand(
    Panel,
    column(
      { w: 400 },
      sprite('badge', '', { h: 40, self: 'center' }),
      digits('number', 'tavrin_mainCity', 'main_fight_num-'),
      rich('text', ''),
      row({ name: 'lines[]', justify: 'end' }, pair('排名：', 'value', '', { justify: 'end' })),
    ),
  );
  const { badge, number, text, value, lines } = panel;
  number.text = 12;
  text.string = '<b>12</b>';
  badge.setFrame('ui', 'btnBack');
  expect(badge.node.width).toBeGreaterThan(0);
  const stack = [number.node, text.node, lines[0]!];
  const edges = stack.flatMap(({ y, bottom, height }) => [y + bottom + height, y + bottom].map(Math.round));
  // Tops and bottoms, listed downwards, must never rise: an overlap would put a bottom below the
  // next top.
  expect(edges).toEqual(edges.toSorted((a, b) => b - a));
  value.string = '12345';
  director.step();
  expect(Math.round(value.node.toWorld(value.node.left + value.node.width, 0).x)).toBe(200);
});

test('a picture that covers its box keeps its shape and middle', () => {
  usePictures({
    picture: () => ({ texture: Texture.WHITE, width: 100, height: 200 }),
    frame: () => undefined,
  });
  const tree = column({ w: 100 }, sprite('', 'ground', { cover: true, w: 100, h: 300 }));
  const { view } = prefab(Panel, tree).instantiate().children[0]!;
  const { x, y, width, height } = view.getLocalBounds();
  // Covering takes the larger factor, 300 / 200 = 1.5 over 100 / 100, so 100 × 200 becomes 150 ×
  // 300 around the origin.
  expect([x, y, width, height]).toEqual([-75, -150, 150, 300]);
});
