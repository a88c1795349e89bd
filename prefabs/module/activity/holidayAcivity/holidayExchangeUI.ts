/*
 * Gives the shared exchange page its holiday title, text and picture, without a time label.
 */
import HolidayExchangeUI from '~/events/holiday/HolidayExchangeUI';
import { exchangePage } from '~/events/shops/exchange';

export default exchangePage(HolidayExchangeUI, {
  title: '节日兑换',
  text: '登录、任务和充值都送庆典灯笼',
  picture: 'bg/holidayActivity/exchange_bg',
});
