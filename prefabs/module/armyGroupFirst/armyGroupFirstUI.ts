/*
 * Builds the page honouring a guild's first leader: a fixed-height stage above a card of rewards.
 * The stage carries the name, guild, figure and speech bubble, plus a notice for when the place is
 * vacant. The card below holds a count, three reward boxes and the worship button with its red
 * dot. Texts built as empty strings are left for armyGroupFirstUI to fill.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import { prefab } from '~/engine';
import armyGroupFirstUI from '~/legion/home/armyGroupFirstUI';
import { button, column, dot, iconButton, label, page, row, skin } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

/**
 * Height of the stage; the figure is placed from it, at top 540 - 40 = 500, so changing it moves
 * the figure too.
 */
const STAGE = 540;

/**
 * The vacancy notice lies across the area of the figure, so the two are alternatives.
 */
export default prefab(
  armyGroupFirstUI,
  page(
    '第一会长',
    { ground: 'bg/armyGroupFirst/groupFirst_bg' },
    column(
      { h: STAGE, align: 'center' },
      label('nameT', '', { size: 30, outline: 3, align: 'center' }),
      skin(
        'panelInset',
        { name: 'legionBg', w: 260, h: 40, justify: 'center', align: 'center' },
        label('legionT', '', { size: 20, align: 'center', quality: 5 }),
      ),
      bossFigure('leader', { size: 1.2, at: { left: 304, top: STAGE - 40 } }),
      skin(
        'tip',
        { name: 'bubble', w: 260, h: 64, at: { right: 20, top: 110 }, justify: 'center', align: 'center' },
        label('speech', '', { size: 20, align: 'center' }),
      ),
      skin(
        'panelInset',
        {
          name: 'vacancy',
          w: 420,
          h: 120,
          at: { left: 94, top: 280 },
          justify: 'center',
          align: 'center',
        },
        label('', Lang[100642], { size: 24, align: 'center', lineHeight: 36 }),
      ),
      iconButton('', 'ui:btnHelp', 'playDesBtn', { at: { right: 8, top: 8 } }),
    ),
    skin(
      'card',
      { pad: [14, 16, 18, 16], gap: 12 },
      label('countT', '', { size: 22, align: 'center', quality: 5 }),
      row({ justify: 'center', gap: 48 }, rewardBox('boxs[]'), rewardBox('boxs[]'), rewardBox('boxs[]')),
      button('worshipBtn', Lang[100640], 'worship', { self: 'center', w: 220 }, dot('red')),
      label('', Lang[100641], { size: 20, align: 'center' }),
    ),
  ),
);
