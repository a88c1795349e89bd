/*
 * Lays out the page for one boss and pairs it with LegionBosssUI. From top to bottom it stacks a
 * stage and progress strip, the boss figure with a name plate and two arrows, a first-pass player
 * row, and a reward panel with the challenge button. The tree carries names instead of logic:
 * parts are named for the component to work on and taps name the method to call, so a rename has
 * to happen on both sides.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import { prefab } from '~/engine';
import LegionBosssUI from '~/legion/days/LegionBosssUI';
import { button, column, flow, iconButton, label, page, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { playerRow } from '~/ui/kit/PlayerRow';

/**
 * Spread into both arrows so they keep one size, while each adds its own arg and side.
 */
const ARROW = { w: 64, h: 64 };

/**
 * Both arrows call clickHandler and differ by arg, 1 for left and 2 for right. The name plate is
 * narrow on purpose of wrapping: bossName is 40 wide at size 28, so one full-width character fits
 * on a line (two need 56) and the name runs downwards.
 */
export default prefab(
  LegionBosssUI,
  page(
    '',
    { underBar: true, ground: 'bg/legion/legion_Boss_bg' },
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 20], gap: 12, align: 'center' },
      label('stage', '', { size: 28, quality: 5, w: 120 }),
      label('progress', '', { size: 20, grow: 1 }),
      iconButton('', 'ui:btnHelp', 'playDetial'),
    ),
    column(
      { grow: 1 },
      bossFigure('boss', { size: 1.7, at: { left: '50%', bottom: 56 } }),
      skin(
        'panelInset',
        { name: 'plate', anchor: [0.5, 1], at: { left: 4, top: 8 }, w: 60, pad: [16, 8], align: 'center' },
        label('bossName', '', {
          anchor: [0.5, 1],
          size: 28,
          w: 40,
          lineHeight: 34,
          font: 'title',
          align: 'center',
          wrap: true,
        }),
      ),
      iconButton('@left', 'ui:arrowLeft', 'clickHandler', { arg: 1, ...ARROW, at: { left: 8, bottom: 150 } }),
      iconButton('@right', 'ui:arrowRight', 'clickHandler', {
        arg: 2,
        ...ARROW,
        at: { right: 8, bottom: 150 },
      }),
      flow(
        { at: { left: 0, right: 0, bottom: 4 }, h: 36, align: 'center' },
        label('mark', '', { size: 22, quality: 3, align: 'center' }),
      ),
    ),
    column({ name: 'firstPassInfo', h: 100 }, playerRow('first', { unplaced: true, look: 'lookAtFirst' })),
    skin(
      'panel',
      { pad: [14, 20], gap: 12, align: 'center' },
      label('', '通关奖励', { size: 22 }),
      rewardStrip('rewards', { size: 84, named: true, side: 'center', w: 560 }),
      button('challenge_btn', '', 'corpsBossFightRequest', { w: 200, caption: 'challengeT' }),
    ),
  ),
);
