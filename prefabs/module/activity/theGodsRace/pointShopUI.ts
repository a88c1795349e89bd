/*
 * Builds the limited shop page: a strip for the VIP level with a recharge button above the goods
 * rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import PointShopUI from '~/events/race/PointShopUI';
import { raceStrip } from '~/events/race/raceStrip';
import { list } from '~/ui/kit';

export default tabPage(
  PointShopUI,
  { title: '限时商店', picture: 'bg/theGodsRace/limitBuyTop', time: '活动结束倒计时：' },
  raceStrip('我的vip等级：', '充 值', 'go'),
  list('list', 'cell/goodsRow'),
);
