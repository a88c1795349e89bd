/*
 * A tab page for trading festival tokens: the amount held stands above a list of goods in the
 * shared row.
 */
import exchangeUI from '~/events/festival/exchangeUI';
import { tabPage } from '~/events/hub/TabPage';
import { heldTokens } from '~/events/shops/exchange';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  exchangeUI,
  {
    title: '节日集市',
    text: '用节日兑换币换奖品',
    picture: 'bg/newYearActivity/exchangeTop',
    time: Lang[101985],
  },
  heldTokens('拥有数量：'),
  list('list', 'cell/goodsRow'),
);
