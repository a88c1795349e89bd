import { prefab } from '~/engine';
import itemShowComp_smallNum from '~/ui/items/itemShowComp_smallNum';
import { column, digits, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/** One reward of a row. */
export default prefab(
  itemShowComp_smallNum,
  column(
    { w: 112, h: 136, align: 'center' },
    itemFace('face', { named: true }),
    skin(
      'slotEmpty',
      { name: 'mask', hidden: true, opacity: 200, w: 104, h: 104, at: { left: 4, top: 0 } },
      skin('checkOn', { at: { left: 34, top: 34 } }),
    ),
    skin(
      'toast',
      {
        name: 'diaoluo',
        hidden: true,
        w: 84,
        h: 30,
        at: { left: 14, top: -10 },
        align: 'center',
        justify: 'center',
      },
      digits('gailv', 'font', 'suijiNum-', '', { align: 'center' }),
    ),
  ),
);
