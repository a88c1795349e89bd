/*
 * Builds the weekly gift page, a head with banner and time above a list of goods rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import WeekMonthGiftUI from '~/events/shops/WeekMonthGiftUI';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  WeekMonthGiftUI,
  { title: '周礼包', picture: 'banner/treasure', time: Lang[100417] },
  list('list', 'cell/goodsRow'),
);
