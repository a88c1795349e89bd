/*
 * Builds one row of the list in `summon_zrtj`: a title line with a button for `getDescBtn`, and
 * below it five heroes and a reward box. The heroes are nested prefabs of `Summon_zrtjItemSmall`,
 * gathered under `heroes[]`, and handle their own taps through `clicked`.
 */
import Summon_zrtjItem from '~/draws/Summon_zrtjItem';
import Summon_zrtjItemSmall from '~/draws/Summon_zrtjItemSmall';
import { prefab } from '~/engine';
import { button, card, column, label, row, sprite, tapArea, title, use } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import { itemFace } from '~/ui/kit/faces';

/**
 * Five heroes of 84 with four gaps of 8 take 452 of the 584, and the reward box grows into what is
 * left.
 */
const SIDE = 84;

const hero = prefab(
  Summon_zrtjItemSmall,
  tapArea(
    '',
    'clicked',
    { w: SIDE, h: SIDE + 28, pressed: 0.94 },
    itemFace('face', { size: SIDE, named: true, untouched: true }),
    sprite('@chest', 'bg/box/box_3_0', { w: 40, h: 40, hidden: true, at: { right: -6, top: 48 } }),
  ),
);

/**
 * The column is 10 higher than its card, which keeps neighbouring rows apart.
 */
export default prefab(
  Summon_zrtjItem,
  column(
    { w: 584, h: 204 },
    card(
      { h: 194, dir: 'column', align: undefined, gap: 6, pad: [8, 12, 12, 14] },
      row(
        { h: 50, gap: 14, align: 'center' },
        title('title', '', { size: 30, w: 130, align: 'left' }),
        label('motto', '', { size: 18, grow: 1, h: 28, fit: true }),
        button('', '获取途径', 'getDescBtn', { look: 'Blue', size: 20, w: 118, h: 46 }),
      ),
      row(
        { gap: 8, align: 'start' },
        Array.from({ length: 5 }, () => use<Summon_zrtjItem, Summon_zrtjItemSmall>('heroes[]', () => hero)),
        column(
          { grow: 1, align: 'center' },
          rewardBox('box'),
          label('count', '', { size: 22, align: 'center', at: { left: 0, right: 0, top: 82 } }),
        ),
      ),
    ),
  ),
);
