/*
 * Shows a pet's attributes in a modal: its face beside the name and a short text of fixed height,
 * and four lines of attributes below. The face takes no touch.
 */
import { prefab } from '~/engine';
import BeastAttrUI from '~/pets/BeastAttrUI';
import { column, label, modal, row } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  BeastAttrUI,
  modal(
    '属性',
    {},
    row(
      { gap: 16, align: 'center' },
      itemFace('face', { untouched: true }),
      column(
        { gap: 8 },
        label('petName', '', { size: 24, quality: 5 }),
        label('told', '', { size: 20, w: 380, wrap: true, h: 56 }),
      ),
    ),
    attributes('attributes', { w: 504, lines: 4 }),
  ),
);
