/*
 * Gives the shared day gift page the title, text and picture for its discounted packs.
 */
import { dayGift } from '~/events/holiday/DayGift';
import HolidayLimitBuyGiftUI from '~/events/holiday/HolidayLimitBuyGiftUI';

export default dayGift(HolidayLimitBuyGiftUI, {
  title: '限购礼包',
  text: '今天的好价钱，明天就换',
  picture: 'bg/holidayActivity/limitBuyGift_bg',
});
