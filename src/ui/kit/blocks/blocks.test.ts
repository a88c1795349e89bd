import { beforeAll, expect, test } from 'vitest';
import { Component, director, type Label, loadLayout, type Node, prefab, type ToggleGroup } from '~/engine';
import commonUtil from '../../commonUtil';
import { column, flow, label, tabs } from '.';

class Panel extends Component {
  group!: ToggleGroup;
  dots!: Node[];
  names!: Label[];
  lines!: Node[];
  taps: number[] = [];

  choose(_tab: unknown, number: number): void {
    this.taps.push(number);
  }
}

beforeAll(loadLayout);

test('tabs tell their number; one is lit at a time, whoever chose it', () => {
  const tree = tabs<Panel>('group', ['英雄', '装备', '符文'], 'choose', { dots: 'dots[]', w: 600 });
  const { group, dots, taps } = director.canvas
    .addChild(prefab(Panel, tree).instantiate())
    .getComponent(Panel)!;
  const lit = () => group.toggleItems.map(({ checkMark }) => checkMark!.active);
  commonUtil.resetToggleState(3, group, 1);
  expect([lit(), dots.map(dot => dot.active)]).toEqual([
    [true, false, false],
    [false, false, false],
  ]);
  group.toggleItems[2]!.click();
  expect([lit(), taps]).toEqual([[false, false, true], [3]]);
});

test('a flow keeps its middle, its beginning or its end while it grows', () => {
  const sides = [undefined, 'start', 'end'] as const;
  const panel = director.canvas
    .addChild(
      prefab(
        Panel,
        column(
          { w: 400 },
          sides.map(justify => flow<Panel>({ name: 'lines[]', justify }, label('names[]', ''))),
        ),
      ).instantiate(),
    )
    .getComponent(Panel)!;
  for (const name of panel.names) name.string = '一二三四';
  director.step();
  const [{ width }] = panel.names.map(({ node }) => node) as [Node];
  const lefts = panel.lines.map(node => node.x + node.left);
  expect(lefts.map(Math.round)).toEqual([-width / 2, -200, 200 - width].map(Math.round));
});
