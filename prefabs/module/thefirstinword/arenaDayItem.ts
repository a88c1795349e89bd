/*
 * Builds one row of the log in `arenaInfoUI`: a portrait on the left, name, power and time in the
 * middle, and the outcome with the change of place on the right.
 */
import ArenaDayItem from '~/contests/arena/ArenaDayItem';
import { prefab } from '~/engine';
import { column, flow, label, skin, sprite } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';

const WIDTH = 504;

/**
 * The right column is 180 wide and its lines end at the same edge: the labels align right, the
 * flow justifies to its end. The card is 8 lower than the column, leaving space before the next
 * row.
 */
export default prefab(
  ArenaDayItem,
  column(
    { w: WIDTH, h: 122 },
    skin(
      'card',
      { w: WIDTH, h: 114, dir: 'row', pad: [10, 16, 10, 12], gap: 12, align: 'center' },
      portrait('head', { size: 76, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 2 },
        label('userName', '', { size: 22, w: 200, h: 32, fit: true }),
        label('power', '', { size: 18, quality: 5, w: 200, h: 26, fit: true }),
        label('time', '', { size: 18, w: 200, h: 26, fit: true }),
      ),
      column(
        { w: 180, gap: 4, align: 'end' },
        label('outcome', '', { size: 24, w: 180, h: 34, align: 'right' }),
        flow(
          { h: 28, gap: 4, justify: 'end', align: 'center' },
          sprite('arrow', '', { w: 24, h: 24 }),
          label('change', '', { size: 20 }),
        ),
        label('place', '', { size: 18, w: 180, h: 26, align: 'right' }),
      ),
    ),
  ),
);
