/*
 * Sets up the shared goods page as the magic shop and leaves the choice of cell to goodsPage.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import initMagicShopUI from '~/events/shops/initMagicShopUI';
import Lang from '~/words/Lang';

export default goodsPage(initMagicShopUI, {
  title: '魔法商店',
  text: Lang[100508],
  picture: 'banner/market',
  time: Lang[100507],
});
