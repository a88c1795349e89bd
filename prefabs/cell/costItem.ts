/*
 * Shows an item face with the rich text numT underneath, both centred in a 200 by 164 cell.
 */
import { prefab } from '~/engine';
import CostItem from '~/ui/items/CostItem';
import { column, rich } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  CostItem,
  column(
    { w: 200, h: 164, align: 'center', gap: 4 },
    itemFace('face', { named: 190 }),
    rich('numT', '', { size: 20, align: 'center', w: 200, h: 26 }),
  ),
);
