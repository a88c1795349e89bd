/*
 * Builds one cell of the pet list: a named face, a selection frame, a tag for the pet in battle
 * and a red dot. The list in fightingBeastUI finds it by its path.
 */
import { prefab } from '~/engine';
import BeastTitles from '~/pets/BeastTitles';
import { column, dot, label, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const SIDE = 88;

/**
 * The frame and the tag start hidden, so the component has to show them. The frame is centred in
 * the cell: 3 + 98 + 3 = 104.
 */
export default prefab(
  BeastTitles,
  column(
    { w: 104, h: 128, align: 'center', pad: [6, 0, 0, 0] },
    itemFace('face', { size: SIDE, named: 100, untouched: true }),
    skin('selected', { name: 'chosen', hidden: true, w: 98, h: 98, at: { left: 3, top: 1 } }),
    skin(
      'tag',
      {
        name: 'fights',
        hidden: true,
        at: { left: 2, top: 0 },
        w: 52,
        h: 26,
        justify: 'center',
        align: 'center',
      },
      label('', '出战', { size: 16, align: 'center' }),
    ),
    dot('red', { at: { top: 0, right: 2 } }),
  ),
);
