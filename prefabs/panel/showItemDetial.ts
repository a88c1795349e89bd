/*
 * Builds the tip for an item: name and owned count on one line, the description below. The name is
 * fitted into 220, while the description wraps at the full LINE width.
 */
import { prefab } from '~/engine';
import ShowItemDetial from '~/ui/items/ShowItemDetial';
import { label, row } from '~/ui/kit';
import { LINE, tip } from '~/ui/kit/tips';

export default prefab(
  ShowItemDetial,
  tip(
    row(
      { w: LINE, h: 30, justify: 'between' },
      label('showNameT', '', { size: 24, w: 220, h: 30, fit: true }),
      label('showHaveCountT', '', { size: 20, align: 'right' }),
    ),
    label('showContentT', '', { size: 20, w: LINE, wrap: true, outline: 0 }),
  ),
);
