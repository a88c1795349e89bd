/*
 * Builds one grade of a material dungeon: its name and state above the drops, a reward box in the
 * middle and the action on the right. The script MaterialCopyTypeItem decides which action is
 * seen.
 */
import MaterialCopyTypeItem from '~/contests/dungeons/MaterialCopyTypeItem';
import { prefab } from '~/engine';
import { button, card, column, flow, label, skin } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * Shared by the column and its card, so that both stay equally wide.
 */
const WIDTH = 592;

/**
 * Challenge, sweep and the lock lie on top of each other in one place of 128 × 60, so a change of
 * state doesn't shift the layout. The card is 12 lower than the column, which separates it from
 * the next.
 */
export default prefab(
  MaterialCopyTypeItem,
  column(
    { w: WIDTH, h: 148 },
    card(
      { w: WIDTH, h: 136, gap: 12 },
      column(
        { grow: 1, gap: 6 },
        flow(
          { h: 30, gap: 12, justify: 'start', align: 'center' },
          label('grade', '', { size: 22 }),
          label('state', '', { size: 18, quality: 5 }),
        ),
        rewardStrip('drops', { size: 72 }),
      ),
      column({ h: 108, justify: 'center' }, rewardBox('box', { h: 92 })),
      column(
        { w: 128, h: 60 },
        button('@challengeButton', '挑战', 'challenge', { w: 128, at: { left: 0, top: 0 } }),
        button('@sweepButton', '扫荡', 'sweep', { look: 'Blue', w: 128, at: { left: 0, top: 0 } }),
        skin('lock', { name: 'lock', at: { left: 42, top: 6 } }),
      ),
    ),
  ),
);
