/*
 * Lays out one day of the sign-in list: the day and its bonus mark on top, the rewards in the
 * middle and the state of the day at the bottom. A sign button, a waiting label and a stamp share
 * that bottom place, so DailySignInItem has to show one of them at a time.
 */
import { prefab } from '~/engine';
import DailySignInItem from '~/events/welfare/DailySignInItem';
import { button, column, dot, flow, label, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { BETWEEN, CELLS } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';

/**
 * The visible tile. The root is larger by CELLS across and BETWEEN down, which leaves the gaps
 * between neighbouring tiles inside the item itself.
 */
const TILE = { w: 144, h: 192 };
/**
 * Centres the button, since (144 - 128) / 2 = 8. With a height of 52 it ends at 132 + 52 = 184,
 * again 8 short of the tile's edge.
 */
const bottom = { left: 8, top: 132 };

export default prefab(
  DailySignInItem,
  column(
    { w: TILE.w + CELLS, h: TILE.h + BETWEEN, align: 'center' },
    column(
      { ...TILE, pad: [8, 0], gap: 4, align: 'center' },
      sprite('ground', 'ui:card', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      flow(
        { h: 28, gap: 8, align: 'center' },
        label('day', '', { size: 20 }),
        label('double', '', { size: 18, quality: 5 }),
      ),
      rewardStrip('rewards', { w: 128, size: 84, side: 'center' }),
      button(
        '@signButton',
        '领 取',
        'sign',
        { w: 128, h: 52, at: bottom, size: 22 },
        dot('', { hidden: false }),
      ),
      label('@ahead', '待签到', {
        size: 20,
        w: 128,
        align: 'center',
        color: 0xb9c4e4,
        at: { left: 8, top: 142 },
      }),
      stamp('已签到', { name: 'signed', scale: 0.86, at: { left: 6, top: 128 } }),
    ),
  ),
);
