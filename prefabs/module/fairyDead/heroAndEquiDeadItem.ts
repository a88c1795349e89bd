/*
 * One required material: its face with two fitted lines below. Face and lines take 80 + 26 + 26 =
 * 132 of the 136 height.
 */
import { prefab } from '~/engine';
import heroAndEquiDeadItem from '~/support/heroAndEquiDeadItem';
import { column, label } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const text = { size: 18, w: 160, h: 26, align: 'center', fit: true } as const;

export default prefab(
  heroAndEquiDeadItem,
  column(
    { w: 160, h: 136, align: 'center' },
    itemFace('face', { size: 80 }),
    label('kind', '', text),
    label('count', '', text),
  ),
);
