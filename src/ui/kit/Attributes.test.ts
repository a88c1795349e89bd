import { beforeAll, expect, test } from 'vitest';
import { Component, loadLayout } from '~/engine';
import ColorType from '../uiUtils/ColorType';
import { type AttributeRow, attributeRow } from './Attributes';
import { column } from './blocks';
import { stand } from './testing';

class Cell extends Component {
  row!: AttributeRow;
}

beforeAll(loadLayout);

test('long values are read in threes, and one that falls is red', () => {
  const { row } = stand(Cell, column({}, attributeRow<Cell>('row', { w: 500 })));
  const seen = (value: number | string, next?: number | string) => {
    row.show({ name: '生命', value }, next);
    return [row.now.string, row.next.string, row.next.node.color === ColorType.TAVRIN_RED];
  };
  expect([seen(15_149_898), seen(1200, 900), seen('12.5%', '13%'), seen('2000', 2000)]).toEqual([
    ['', '15,149,898', false],
    ['1,200', '900', true],
    ['12.5%', '13%', false],
    ['2,000', '2,000', false],
  ]);
});
