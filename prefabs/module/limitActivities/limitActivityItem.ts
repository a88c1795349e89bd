/*
 * Lays out one activity: a picture, a name with a description, and on the right a state picture
 * above the go button.
 */
import LimitActivityItem from '~/contests/limited/LimitActivityItem';
import { prefab } from '~/engine';
import { button, column, dot, label, skin, sprite, title } from '~/ui/kit';

/**
 * Of the 576, padding takes 24 and the three parts 180 + 206 + 120 = 506, so 46 is left to spread
 * between them.
 */
const WIDTH = 576;
/**
 * Spread into the text column and both its labels, so that wrapping and fitting use the column's
 * own width.
 */
const TEXT = { w: 206 };

/**
 * The state sprite has no size of its own; its 32 high column keeps the button from moving when
 * the picture changes.
 */
export default prefab(
  LimitActivityItem,
  column(
    { w: WIDTH, h: 146 },
    skin(
      'card',
      { w: WIDTH, h: 138, dir: 'row', pad: [10, 14, 14, 10], justify: 'between', align: 'center' },
      sprite('picture', '', { w: 180, h: 83 }),
      column(
        { ...TEXT, gap: 4 },
        title('nameT', '', { size: 28, align: 'left', h: 38, ...TEXT, fit: true }),
        label('desc', '', { size: 18, h: 50, lineHeight: 24, ...TEXT, wrap: true }),
      ),
      column(
        { w: 120, gap: 6, align: 'center' },
        column({ h: 32, justify: 'center' }, sprite('state', '')),
        button('', '前往', 'btn_goto', { w: 118, look: 'Blue' }, dot('red')),
      ),
    ),
  ),
);
