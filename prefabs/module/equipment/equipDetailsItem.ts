/*
 * One 164 by 120 cell for a set piece, with an item face in its middle. The list in equipDetailsUI
 * loads it by path, so its size and that list's must agree.
 */
import { prefab } from '~/engine';
import EquipDetailsItem from '~/gear/equipment/EquipDetailsItem';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  EquipDetailsItem,
  column(
    { w: 164, h: 120, align: 'center', justify: 'center' },
    itemFace('face', { size: 84, named: 156, untouched: true }),
  ),
);
