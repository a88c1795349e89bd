/*
 * Builds the weekly shop from the shared goodsPage, giving only its head texts and picture.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import weeklyShopMain from '~/events/shops/weeklyShopMain';
import Lang from '~/words/Lang';

export default goodsPage(weeklyShopMain, {
  title: '每周商店',
  text: Lang[103088],
  picture: 'banner/market',
  time: Lang[100507],
});
