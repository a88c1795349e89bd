/*
 * Shows one holder of a place on a card: the place mark, a tappable face, and a column with name,
 * value and rewards. The button deed starts hidden and is placed by coordinates in that column's
 * lower right corner.
 */
import { prefab } from '~/engine';
import { button, column, flow, label, row, skin, tapArea } from '~/ui/kit';
import { portrait, rewardStrip } from '~/ui/kit/faces';
import { placeMark } from '~/ui/kit/PlaceMark';
import { BETWEEN, EDGE } from '~/ui/kit/places';
import { RankHolderItem } from '~/ui/kit/RankHolders';

/**
 * HEIGHT is the card alone; the cell adds BETWEEN, so each row brings its own gap. The inner flow
 * is 164 - 16 = 148 high, which matches the card's padding of 8 above and below, so change the two
 * together.
 */
const [WIDTH, HEIGHT] = [608, 164];

/**
 * In the 384 wide column the value takes 212 and the gap 8, which leaves 164 for the name.
 */
export default prefab(
  RankHolderItem,
  column(
    { w: WIDTH, h: HEIGHT + BETWEEN },
    skin(
      'card',
      { w: WIDTH, h: HEIGHT, dir: 'row', pad: [8, EDGE, 8, 8], gap: 8, align: 'center' },
      placeMark('place', { w: 104 }),
      flow(
        { grow: 1, h: HEIGHT - 16, gap: 12, justify: 'start', align: 'center' },
        tapArea(
          '@face',
          'look',
          { pressed: 0.94 },
          portrait('head', { size: 76, vip: ['vipFrame', 'vipNumber'] }),
        ),
        column(
          { w: 384, gap: 6 },
          row(
            { gap: 8, align: 'center' },
            label('who', '', { size: 22, h: 30, grow: 1, fit: true }),
            label('value', '', { size: 20, w: 212, h: 30, fit: true, align: 'right', quality: 5 }),
          ),
          rewardStrip('rewards', { size: 72, named: true }),
          button('@deed', '', 'press', {
            look: 'Blue',
            caption: 'deedText',
            w: 108,
            h: 52,
            hidden: true,
            at: { right: 0, bottom: 8 },
          }),
        ),
      ),
    ),
  ),
);
