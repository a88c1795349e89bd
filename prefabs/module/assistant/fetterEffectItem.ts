/*
 * Builds one bond row: two hero faces, then the bond's name and state over its bonus. It serves
 * both the bond modal and the helper page.
 */
import { prefab } from '~/engine';
import FetterEffectItem from '~/heroes/FetterEffectItem';
import { column, label, row, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * The bottom pad of 8 is the space between rows, leaving a card 104 high.
 */
export default prefab(
  FetterEffectItem,
  column(
    { w: 560, h: 112, pad: [0, 0, 8, 0] },
    skin(
      'card',
      { grow: 1, dir: 'row', pad: [0, 14], gap: 12, align: 'center' },
      itemFace('hero', { size: 76 }),
      itemFace('partner', { size: 76 }),
      column(
        { grow: 1, gap: 8 },
        row(
          { h: 28 },
          label('fetterName', '', { size: 22, quality: 5, w: 240, h: 28, fit: true }),
          label('state', '', { size: 20, align: 'right', at: { right: 0, top: 0 } }),
        ),
        label('bonus', '', { size: 18, w: 350, h: 28, fit: true }),
      ),
    ),
  ),
);
