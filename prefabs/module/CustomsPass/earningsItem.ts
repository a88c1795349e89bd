import { prefab } from '~/engine';
import NewEarningsItem from '~/ui/items/NewEarningsItem';
import { column, label, tapArea } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/** The reward cell of most panels; five stand in a row. */
export default prefab(
  NewEarningsItem,
  column(
    { w: 112, h: 140, align: 'center' },
    itemFace('face', { named: true }),
    tapArea(
      '@bottomLine',
      'showBottomLineUI',
      { hidden: true, w: 112, h: 28, at: { left: 0, top: 108 }, justify: 'center', align: 'center' },
      label('', '关卡钻石 ›', { size: 18, quality: 5, align: 'center' }),
    ),
  ),
);
