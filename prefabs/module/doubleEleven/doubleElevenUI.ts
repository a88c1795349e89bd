import doubleElevenUI from '~/events/festival/doubleElevenUI';
import { goodsPage } from '~/events/shops/GoodsPage';
import { label, row } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

export default goodsPage(
  doubleElevenUI,
  {
    title: '参团礼包',
    text: '人数够了，礼包就会寄来',
    picture: 'banner/market',
    time: Lang[100347],
    help: true,
  },
  row(
    { h: 112, gap: 16, justify: 'center', align: 'center' },
    rewardBox('box'),
    label('', '全服宝箱：大家买得够多，人人都有一份', { size: 20 }),
  ),
);
