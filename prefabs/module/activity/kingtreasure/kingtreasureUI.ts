/*
 * Matches the magic shop in text, banner and time label, with only class and title differing.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import KingTreasureUI from '~/events/shops/KingTreasureUI';
import Lang from '~/words/Lang';

export default goodsPage(KingTreasureUI, {
  title: '国王宝藏',
  text: Lang[100508],
  picture: 'banner/market',
  time: Lang[100507],
});
