/*
 * Builds one head in the choice list: border, picture, and a frame with a check mark for the
 * chosen one. The cell is CELL + 6 by CELL + 10, so the offsets 3 and 5 centre the picture.
 */
import ChoseHeadItem from '~/city/player/ChoseHeadItem';
import { prefab } from '~/engine';
import { CELL, column, skin, sprite } from '~/ui/kit';

export default prefab(
  ChoseHeadItem,
  column(
    { w: CELL + 6, h: CELL + 10, justify: 'center', align: 'center' },
    sprite('border', '', { w: CELL, h: CELL }),
    sprite('icon', '', { w: CELL, h: CELL, at: { left: 3, top: 5 } }),
    skin(
      'selected',
      { name: 'selected', w: CELL + 6, h: CELL + 8, at: { left: 0, top: 1 } },
      skin('checkOn', { at: { right: 2, bottom: 2 } }),
    ),
  ),
);
