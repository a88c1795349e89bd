import { prefab } from '~/engine';
import itemShowComp from '~/ui/items/itemShowComp';
import { column, label } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/** A reward with its name; four stand in a row. */
export default prefab(
  itemShowComp,
  column(
    { w: 140, h: 146, align: 'center' },
    itemFace('face', { named: 138 }),
    label('stateT', '', { size: 18, align: 'center', at: { left: 70, top: 80 } }),
  ),
);
