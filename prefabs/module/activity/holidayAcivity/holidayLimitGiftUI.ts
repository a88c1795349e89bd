/*
 * Gives the shared day gift page the title, text and picture for its limited packs.
 */
import { dayGift } from '~/events/holiday/DayGift';
import HolidayLimitGiftUI from '~/events/holiday/HolidayLimitGiftUI';

export default dayGift(HolidayLimitGiftUI, {
  title: '限量礼包',
  text: '每天一位新伙伴，只限一份',
  picture: 'bg/holidayActivity/limitGift_bg',
});
