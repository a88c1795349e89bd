/*
 * Draws a bond as a small card: the face on the left, then name and state, nature and partner. Of
 * the 270 width, padding, face and gap take 102, which leaves 168 for the texts; the partner line
 * is 166 wide for that reason.
 */
import { prefab } from '~/engine';
import FertterOfItem from '~/heroes/FertterOfItem';
import { column, label, row, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  FertterOfItem,
  skin(
    'card',
    { w: 270, h: 96, dir: 'row', pad: [0, 10], gap: 10, align: 'center' },
    itemFace('face', { size: 72 }),
    column(
      { grow: 1 },
      row(
        { h: 26 },
        label('bondName', '', { size: 20, quality: 5, w: 106, h: 26, fit: true }),
        label('state', '', { size: 18, align: 'right', at: { right: 0, top: 0 } }),
      ),
      label('natureT', '', { size: 18, quality: 2, h: 26 }),
      label('partnerT', '', { size: 18, w: 166, h: 24, fit: true }),
    ),
  ),
);
