/*
 * Stands attribute rows in small host components and reads their labels. Each test shows several
 * values on the same component, so what an earlier call left behind would be noticed.
 */
import { beforeAll, expect, test } from 'vitest';
import { Component, loadLayout } from '~/engine';
import ColorType from '../uiUtils/ColorType';
import type Attributes from './Attributes';
import { type AttributeRow, attributeRow, attributes } from './Attributes';
import { column } from './blocks';
import { stand } from './testing';

/**
 * A host for the tree, whose name 'row' must match this field.
 */
class Cell extends Component {
  row!: AttributeRow;
}

class Sheet extends Component {
  all!: Attributes;
}

beforeAll(loadLayout);

test('long values are read in threes, and one that falls is red', () => {
  const { row } = stand(Cell, column({}, attributeRow<Cell>('row', { w: 500 })));
  const seen = (value: number | string, next?: number | string) => {
    row.show({ name: '生命', value }, next);
    return [row.now.string, row.next.string, row.next.node.color === ColorType.TAVRIN_RED];
  };
  // A lone value stands in the right label. Digits in a string are grouped like a number, while
  // percentages stay as written. The red of 900 must be gone again for 13%.
  expect([seen(15_149_898), seen(1200, 900), seen('12.5%', '13%'), seen('2000', 2000)]).toEqual([
    ['', '15,149,898', false],
    ['1,200', '900', true],
    ['12.5%', '13%', false],
    ['2,000', '2,000', false],
  ]);
});

test('the next step names the rows: what it brings anew begins at 0', () => {
  const { all } = stand(Sheet, column({}, attributes<Sheet>('all', { w: 500 })));
  const seen = () => all.rows.map(({ title, now, next }) => [title.string, now.string, next.string]);
  all.show(
    [{ name: '物防', value: 96 }],
    [
      { name: '全属性', value: '1%' },
      { name: '物防', value: 99 },
    ],
  );
  expect(seen()).toEqual([
    ['全属性', '0', '1%'],
    ['物防', '96', '99'],
  ]);
  // Without a next step the second row goes and the value moves to the right label.
  all.show([{ name: '全属性', value: '1%' }]);
  expect(seen()).toEqual([['全属性', '', '1%']]);
});
