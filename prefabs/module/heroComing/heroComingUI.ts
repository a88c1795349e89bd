/*
 * Builds the hero event page from top to bottom: remaining time, a strip of five stages with a
 * progress bar, the hero with its name and fight number, and the reward panel with the challenge
 * button. The stage cells come from the topItem prefab and share the name `topItems[]`, while the
 * five captions below share `howManyGuan[]`, so both groups run in the same left-to-right order.
 * Arrows beside the strip call `toLeft` and `toRight`.
 */
import { prefab } from '~/engine';
import heroComingUI from '~/events/coming/heroComingUI';
import type topItem from '~/events/coming/topItem';
import { bar, button, column, digits, flow, iconButton, label, list, page, row, skin, use } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';
import topItemCell from './topItem';

/**
 * Cells and captions are both 104 wide: five take 520, and the 20 left over is spread as 5 between
 * neighbours, so each caption stands under its cell. Change either width and they drift apart.
 */
const STRIP = 540;
/**
 * Takes a factory rather than a value, so `make` runs five times and every place gets its own
 * node.
 */
const five = <T>(make: () => T): T[] => Array.from({ length: 5 }, make);

/**
 * `heroPos` has no size and serves as an anchor point, centred and 70 above the bottom. The
 * challenge button and the passed stamp share one 200 by 60 slot.
 */
export default prefab(
  heroComingUI,
  page(
    '英雄来袭',
    { ground: 'bg/heroComing/bg' },
    timeLine('time', Lang[100346], { w: 200, self: 'center' }),
    skin(
      'panel',
      { pad: [12, 34], gap: 8, align: 'center' },
      row(
        { w: STRIP, justify: 'between' },
        five(() => use<heroComingUI, topItem>('topItems[]', () => topItemCell)),
      ),
      bar('progress', 'Gold', { w: STRIP, h: 20 }),
      row(
        { w: STRIP, justify: 'between' },
        five(() => label<heroComingUI>('howManyGuan[]', '', { size: 18, w: 104, align: 'center' })),
      ),
      iconButton('leftBtn', 'ui:arrowLeft', 'toLeft', { at: { left: -6, top: 48 } }),
      iconButton('rightBtn', 'ui:arrowRight', 'toRight', { at: { right: -6, top: 48 } }),
    ),
    column(
      { grow: 1 },
      column({ name: 'heroPos', w: 0, h: 0, at: { left: '50%', bottom: 70 } }),
      column(
        { at: { left: 0, right: 0, top: 0 }, align: 'center' },
        label('heroName', '', { size: 30, font: 'title', quality: 6, align: 'center' }),
      ),
      column(
        { at: { left: 0, right: 0, bottom: 0 }, align: 'center' },
        digits('fightNum', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, align: 'center' }),
      ),
    ),
    skin(
      'panel',
      { h: 264, pad: [12, 20], gap: 6, align: 'center' },
      flow(
        { h: 32, gap: 12, align: 'center' },
        label('bigStage', '', { size: 26, quality: 5 }),
        label('', '通关奖励', { size: 22 }),
      ),
      list('tableView2', 'module/general/backGeneralItem', { across: true, grow: 0, w: 560, h: 144 }),
      column(
        { w: 200, h: 60 },
        button('challengeBtn', '挑战', 'onChallenge', { w: 200, at: { left: 0, top: 0 } }),
        stamp('已通关', { name: 'havePass', at: { left: 34, top: 2 } }),
      ),
    ),
  ),
);
