/*
 * Builds the group-buy page through goodsPage, whose result is exported directly, and adds a row
 * with the server-wide chest and its explanation.
 */
import doubleElevenUI from '~/events/festival/doubleElevenUI';
import { goodsPage } from '~/events/shops/GoodsPage';
import { label, row } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

export default goodsPage(
  doubleElevenUI,
  {
    title: '参团礼包',
    text: '活动结束时寄出，人数不足则退还钻石',
    picture: 'banner/market',
    time: Lang[100347],
    help: true,
  },
  row(
    { h: 112, gap: 16, justify: 'center', align: 'center' },
    rewardBox('box'),
    label('', '全服宝箱：大家买得够多，结束时人人有份', { size: 20 }),
  ),
);
