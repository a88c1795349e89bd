/*
 * Lays out the timed sale: a countdown to the next change of goods, the goods themselves and a log
 * of purchases.
 */
import CrossActivityBuyUI from '~/events/festival/CrossActivityBuyUI';
import { tabPage } from '~/events/hub/TabPage';
import { column, list } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * The hours in the text are fixed here, six apart, while the countdown is set separately through
 * change.
 */
export default tabPage(
  CrossActivityBuyUI,
  {
    title: '限时抢购',
    text: '每天2、8、14、20点更换商品',
    picture: 'banner/market',
    time: Lang[100347],
  },
  timeLine('change', '刷新倒计时：', { size: 22, centred: true }),
  list('list', 'cell/goodsRow'),
  column({ h: 164 }, gameLog('log', { none: '还没有人买过，快来抢先' })),
);
