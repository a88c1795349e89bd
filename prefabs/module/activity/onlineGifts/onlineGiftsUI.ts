/*
 * Builds a page that shows the time online, a wheel with six places and the button that turns it.
 */
import { prefab } from '~/engine';
import OnlineGiftsUI from '~/events/welfare/OnlineGiftsUI';
import { button, column, label, page } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import { wheel } from '~/ui/kit/Wheel';
import Lang from '~/words/Lang';

/**
 * The wait timer stands right under the draw button, in a column 100 high, so both can be seen
 * together.
 */
export default prefab(
  OnlineGiftsUI,
  page(
    '在线礼包',
    {},
    timeLine('time', Lang[105513], { centred: true }),
    column(
      { grow: 1, justify: 'center', align: 'center', gap: 20 },
      wheel('wheel', { places: 6 }),
      column(
        { h: 100, align: 'center', gap: 8 },
        button('drawButton', '抽 奖', 'turn'),
        timeLine('wait', '下次抽奖：', { centred: true }),
      ),
      label('', Lang[100524], { size: 20 }),
    ),
  ),
);
