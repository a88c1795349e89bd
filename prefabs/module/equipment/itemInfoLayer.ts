/*
 * A tip for an item, with its name and its level or count on one line and the description below.
 * The description has a width but no height, so its wrapped text decides how tall it gets.
 */
import { prefab } from '~/engine';
import ItemInfoLayer from '~/ui/items/ItemInfoLayer';
import { label, row } from '~/ui/kit';
import { LINE, tip } from '~/ui/kit/tips';

export default prefab(
  ItemInfoLayer,
  tip(
    row(
      { w: LINE, h: 30, justify: 'between' },
      label('itemNameT', '', { size: 24, quality: 7, w: 220, h: 30, fit: true }),
      label('levelOrHaveT', '', { size: 20, align: 'right' }),
    ),
    label('descT', '', { size: 20, w: LINE, wrap: true }),
  ),
);
