/*
 * Builds the daily limited gift page, a head above a list of goods rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import theGoldsBuyUI from '~/events/race/theGoldsBuyUI';
import { list } from '~/ui/kit';

export default tabPage(
  theGoldsBuyUI,
  { title: '每日豪礼', text: '全服限量，每日零点更新', picture: 'bg/theGodsRace/limit_bg' },
  list('list', 'cell/goodsRow'),
);
