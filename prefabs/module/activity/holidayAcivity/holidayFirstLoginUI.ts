/*
 * Builds a greeting dialog with a banner that names the day, a strip of rewards and a button that
 * calls claim.
 */
import { prefab } from '~/engine';
import HolidayFirstLoginUI from '~/events/holiday/HolidayFirstLoginUI';
import { button, column, label, modal, sprite, title } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The picture is pinned to all edges of the 160 high column, so it serves as a backdrop while the
 * title and day text are laid out over it.
 */
export default prefab(
  HolidayFirstLoginUI,
  modal(
    '节日快乐',
    { gap: 18 },
    column(
      { h: 160, pad: [0, 24], gap: 8, justify: 'center' },
      sprite('', 'bg/holidayActivity/login_bg', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      title('', '登录有礼', { size: 40, align: 'left' }),
      label('day', '', { size: 22, quality: 5 }),
    ),
    rewardStrip('rewards', { size: 104, named: true, side: 'center' }),
    button('', Lang[100350], 'claim', { w: 200, self: 'center' }),
  ),
);
