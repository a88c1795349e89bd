/*
 * Stacks an item face over an attribute line, with a selection frame that starts hidden.
 */
import { prefab } from '~/engine';
import ChoseGodCirdItem from '~/ui/items/ChoseGodCirdItem';
import { column, label, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * The frame is 116 wide at left 7, which centres it in the 130 of the cell.
 */
export default prefab(
  ChoseGodCirdItem,
  column(
    { w: 130, h: 168, align: 'center', pad: [8, 0, 0, 0] },
    itemFace('face', { named: true, untouched: true }),
    label('attribute', '', { size: 18, w: 126, h: 26, align: 'center', fit: true }),
    skin('selected', { name: 'selected', hidden: true, at: { left: 7, top: 2 }, w: 116, h: 116 }),
  ),
);
