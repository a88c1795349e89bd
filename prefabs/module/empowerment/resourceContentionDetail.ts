/*
 * Shows a reward dialog with one item face between two centred labels, an information line above
 * and a count below.
 */
import ResourceContentionDetail from '~/contests/rob/ResourceContentionDetail';
import { prefab } from '~/engine';
import { column, label, modal } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  ResourceContentionDetail,
  modal(
    '奖励',
    {},
    column(
      { gap: 10, align: 'center' },
      label('infoT', '', { size: 24, quality: 7, align: 'center' }),
      itemFace('icon'),
      label('countT', '', { size: 24, align: 'center' }),
    ),
  ),
);
