/*
 * Builds a toast about an equipment suit, with its icon on the left and its name over its
 * attributes on the right. The attributes wrap at 400.
 */
import { prefab } from '~/engine';
import EquipSuit from '~/gear/equipment/EquipSuit';
import { column, label, skin, sprite } from '~/ui/kit';

export default prefab(
  EquipSuit,
  skin(
    'toast',
    { w: 560, h: 132, dir: 'row', gap: 16, pad: [12, 20], align: 'center' },
    sprite('icon', '', { w: 96, h: 96 }),
    column(
      { grow: 1, gap: 6 },
      label('suitName', '', { size: 26, quality: 5, h: 34 }),
      label('attributes', '', { size: 20, quality: 2, w: 400, wrap: true }),
    ),
  ),
);
