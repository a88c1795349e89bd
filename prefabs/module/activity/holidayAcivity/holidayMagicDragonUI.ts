/*
 * Builds the boss tab in three parts from top to bottom: a strip of seven days with a progress
 * bar, an open middle with the boss, its name, its power and two arrows, and a panel with the
 * rewards and the challenge button.
 */
import holidayMagicDragonUI from '~/events/holiday/holidayMagicDragonUI';
import { tabPage } from '~/events/hub/TabPage';
import { bar, button, column, digits, dot, flow, iconButton, label, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Shared by the day row and the bar so both are equally wide. Seven cells of 76 take 532, which
 * leaves 28 to spread over the six gaps.
 */
const STRIP = 560;
/**
 * Runs make once per place, so each day gets nodes of its own instead of one tree used seven
 * times.
 */
const seven = <T>(make: () => T): T[] => Array.from({ length: 7 }, make);

/**
 * The boss node has no size and serves as an anchor at half width, 56 above the bottom. The
 * challenge button and the hadPass stamp share one 200 by 60 box and overlap when both are shown.
 */
export default tabPage(
  holidayMagicDragonUI,
  {
    title: '节日首领',
    text: '每天醒来一次，打赢就有礼',
    picture: 'bg/holidayActivity/boss_bg',
    time: Lang[100346],
  },
  skin(
    'panelInset',
    { pad: [8, 20, 12, 20], gap: 6, align: 'center' },
    row(
      { w: STRIP, justify: 'between' },
      seven(() =>
        column<holidayMagicDragonUI>(
          { w: 76, h: 56, align: 'center', justify: 'end' },
          sprite('@flags[]', 'sign/flag', { w: 34, h: 34, hidden: true, at: { left: 21, top: -4 } }),
          label('days[]', '', { size: 18, align: 'center' }),
        ),
      ),
    ),
    bar('progress', 'Gold', { w: STRIP, h: 18 }),
  ),
  column(
    { grow: 1 },
    column({ name: 'boss', w: 0, h: 0, at: { left: '50%', bottom: 56 } }),
    column({ at: { left: 24, top: 16 } }, label('bossName', '', { size: 34, font: 'title', quality: 6 })),
    column(
      { at: { left: 0, right: 0, bottom: 0 }, align: 'center' },
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, align: 'center' }),
    ),
    iconButton('', 'ui:arrowLeft', 'toLeft', { at: { left: 8, bottom: 110 } }),
    iconButton('', 'ui:arrowRight', 'toRight', { at: { right: 8, bottom: 110 } }),
  ),
  skin(
    'panel',
    { pad: [12, 20], gap: 8, align: 'center' },
    flow(
      { h: 32, gap: 12, align: 'center' },
      label('big', '', { size: 26, quality: 5 }),
      label('', '通关奖励', { size: 22 }),
    ),
    rewardStrip('rewards', { size: 84, named: true, side: 'center', w: 520 }),
    column(
      { w: 200, h: 60 },
      button('challenge', '挑战', 'onChallenge', { w: 200, at: { left: 0, top: 0 } }, dot('dot')),
      stamp('已通关', { name: 'hadPass', at: { left: 34, top: 2 } }),
    ),
  ),
);
