/*
 * One reward line in the window for buying the pass: an item face with its name and description.
 */
import { prefab } from '~/engine';
import GatePassBuyItem from '~/events/packs/GatePassBuyItem';
import { column, label, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { BETWEEN } from '~/ui/kit/places';

/**
 * Height of the card alone; the row adds BETWEEN, so that neighbours in the list stay apart.
 */
const HEIGHT = 104;

/**
 * After padding, face and gap, 504 - 24 - 76 - 14 = 390 is left for the words, so the description
 * wraps at 380.
 */
export default prefab(
  GatePassBuyItem,
  column(
    { w: 504, h: HEIGHT + BETWEEN },
    skin(
      'card',
      { h: HEIGHT, dir: 'row', pad: [10, 12, 14, 12], gap: 14, align: 'center' },
      itemFace('face', { size: 76 }),
      column(
        { grow: 1, gap: 4 },
        label('T_name', '', { size: 22, quality: 2 }),
        label('T_desc', '', { size: 18, w: 380, wrap: true }),
      ),
    ),
  ),
);
