/*
 * Shows an item face with a caption and a selection frame that starts hidden.
 */
import { prefab } from '~/engine';
import EmailItemItem from '~/social/EmailItemItem';
import { column, skin } from '~/ui/kit';
import { CAPTION, itemFace, SECOND_LINE } from '~/ui/kit/faces';

/**
 * Caption and frame are 84 wide and the cell 88, so the frame's left of 2 centres it.
 */
const SIDE = 76;

export default prefab(
  EmailItemItem,
  column(
    { w: SIDE + 12, h: SIDE + CAPTION + SECOND_LINE, align: 'center' },
    itemFace('face', { size: SIDE, named: SIDE + 8 }),
    skin('selected', { name: 'light', hidden: true, at: { left: 2, top: -4 }, w: SIDE + 8, h: SIDE + 8 }),
  ),
);
