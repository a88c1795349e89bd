/*
 * Builds one row of the collection list, which can carry five item cells or a grade heading with
 * count and progress bar.
 */
import NewCollectMapItem from '~/campaign/NewCollectMapItem';
import { prefab } from '~/engine';
import type NewEarningsItem from '~/ui/items/NewEarningsItem';
import { bar, column, label, row, skin, use } from '~/ui/kit';
import earningsItem from '../CustomsPass/earningsItem';

/**
 * The cells start at the top and the heading covers 28 to 124 of the same 148 high box, so the two
 * overlap if both show.
 */
export default prefab(
  NewCollectMapItem,
  column(
    { w: 608, h: 148 },
    row(
      { gap: 8, at: { left: 8, top: 0 } },
      ...Array.from({ length: 5 }, () =>
        use<NewCollectMapItem, NewEarningsItem>('cells[]', () => earningsItem),
      ),
    ),
    skin(
      'card',
      { name: 'head', w: 608, h: 96, at: { left: 0, top: 28 } },
      label('gradeT', '7星', { size: 28, at: { left: 24, top: 10 } }),
      label('countT', '收藏 : 0/0', { size: 22, quality: 5, align: 'right', at: { right: 24, top: 14 } }),
      bar('bar', 'Gold', { h: 16, at: { left: 24, right: 24, top: 56 } }),
    ),
  ),
);
