import type { Name, Tree } from '~/engine';
import { column, row } from '~/ui/kit';
import { type AttributeRow, attributeRow } from '~/ui/kit/Attributes';
import { BONUSES } from './secretArea';

const BETWEEN = 28;

/** A line for each attribute that a run can strengthen, in two columns; `showBonuses` fills them. */
export function bonusBoard<C>(name: Name<C, AttributeRow>, width: number): Tree<C> {
  const w = (width - BETWEEN) / 2;
  const half = () =>
    column<C>({ w }, ...Array.from({ length: BONUSES / 2 }, () => attributeRow<C>(name, { w })));
  return row<C>({ gap: BETWEEN }, half(), half());
}
