/*
 * Builds a promotion gift window: a picture with the gift laid over it, a title, the time left,
 * and one spot for the action that fits the player's progress.
 */
import { prefab } from '~/engine';
import CrossDayTaskUI from '~/events/festival/CrossDayTaskUI';
import { button, column, dot, label, modal, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * Go, claim and the taken stamp share one 220 wide box, so they would cover each other if shown
 * together. The stamp's left of 44 centres a width of 132. The dot inside the claim button is not
 * hidden, so it appears along with that button.
 */
export default prefab(
  CrossDayTaskUI,
  modal(
    '晋升有礼',
    { w: 560 },
    column(
      { h: 180 },
      sprite('picture', 'timeLimit/1', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      column(
        { at: { left: 28, top: 20 }, gap: 6, align: 'center' },
        itemFace('gift', { size: 104 }),
        label('giftName', '', { size: 20, w: 180, h: 28, fit: true, align: 'center' }),
      ),
    ),
    label('title', '', { size: 26, self: 'center', align: 'center', quality: 5 }),
    timeLine('time', '活动剩余时间：', { size: 22, centred: true }),
    column(
      { h: 68, w: 220, self: 'center' },
      button('@goButton', '前往挑战', 'go', { w: 220, look: 'Blue', at: { left: 0, top: 0 } }),
      button(
        '@claimButton',
        '领 取',
        'claim',
        { w: 220, at: { left: 0, top: 0 } },
        dot('', { hidden: false }),
      ),
      stamp('已 领 取', { name: 'taken', at: { left: 44, top: 4 } }),
    ),
  ),
);
