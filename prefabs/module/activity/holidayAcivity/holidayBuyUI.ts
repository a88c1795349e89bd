/*
 * Builds a tab page with a strip of gift cards and, beneath it, a face that calls meet when
 * tapped.
 */
import { dayFace } from '~/events/holiday/DayFace';
import HolidayBuyUI from '~/events/holiday/HolidayBuyUI';
import { tabPage } from '~/events/hub/TabPage';
import { label, list, skin, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The list stays 322 high because its grow is 0, and the card below has grow 1 to take the height
 * left over.
 */
export default tabPage(
  HolidayBuyUI,
  {
    title: '每日礼包',
    text: '全服限量，每日零点更新',
    picture: 'bg/holidayActivity/limit_bg',
    time: Lang[100346],
  },
  list('list', 'cell/giftCard', { grow: 0, h: 322 }),
  skin(
    'card',
    { grow: 1, align: 'center', justify: 'center', gap: 4, pad: 8 },
    tapArea('', 'meet', { pressed: 0.97 }, dayFace('face', { h: 206 })),
    label('', '在限量礼包里，点一下就到', { size: 20, align: 'center' }),
  ),
);
