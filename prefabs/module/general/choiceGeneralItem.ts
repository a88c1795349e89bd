import { prefab } from '~/engine';
import { column, dot, skin } from '~/ui/kit';
import ChoiceGeneralItem from '~/ui/kit/ChoiceGeneralItem';
import { itemFace } from '~/ui/kit/faces';
import { CELL, CELLS } from '~/ui/kit/places';

const side = CELL + CELLS;

export default prefab(
  ChoiceGeneralItem,
  column(
    { w: side, h: side, justify: 'center', align: 'center' },
    itemFace('face', { untouched: true }),
    skin('selected', { name: 'selected', hidden: true, at: { left: -2, top: -2 }, w: side + 4, h: side + 4 }),
    dot('dot', { at: { top: 0, right: 0 } }),
  ),
);
