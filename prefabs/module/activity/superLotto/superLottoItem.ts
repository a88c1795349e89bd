/*
 * Builds one lottery entry: a named item face with a small centred line, lastNumT, left blank for
 * SuperLottoItem to fill.
 */
import { prefab } from '~/engine';
import SuperLottoItem from '~/events/wheels/SuperLottoItem';
import { column, label } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  SuperLottoItem,
  column(
    { w: 122, h: 145, align: 'center' },
    itemFace('face', { size: 92, named: 118 }),
    label('lastNumT', '', { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
