/*
 * Lays out one guard's row: the post title and portrait on the left, name, state and life bar on
 * the right.
 */
import ImperialCityFightItemDef from '~/contests/siege/ImperialCityFightItemDef';
import { prefab } from '~/engine';
import { bar, column, label, row, skin, title } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';

/**
 * The 114-high card leaves 10 units of the 124-high row empty, which keeps stacked rows apart. The
 * fixed 190 and 90 labels must leave room for the last label.
 */
export default prefab(
  ImperialCityFightItemDef,
  column(
    { w: 608, h: 124 },
    skin(
      'card',
      { w: 608, h: 114, dir: 'row', pad: [8, 16], gap: 14, align: 'center' },
      title('post', '', { size: 28, w: 74 }),
      portrait('head', { size: 76, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 8 },
        row(
          { h: 30, align: 'center' },
          label('guard', '', { size: 22, w: 190, h: 30, fit: true }),
          label('state', '', { size: 20, w: 90 }),
          label('@called', '已响应', { size: 20, quality: 3 }),
        ),
        bar('life', 'Green', { text: 'share' }),
      ),
    ),
  ),
);
