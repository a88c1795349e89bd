/*
 * Sets up the shared goods page for promotion gifts, with its own cell prefab and a text for when
 * nothing is on offer.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import HeroKingGiftUI from '~/events/shops/HeroKingGiftUI';
import Lang from '~/words/Lang';

export default goodsPage(HeroKingGiftUI, {
  title: '晋级礼包',
  text: Lang[105083],
  picture: 'banner/glory',
  time: Lang[100347],
  empty: '在英雄王之战中晋级，这里就会有一天的优惠',
  cell: 'module/activity/heroKingGift/heroKingGiftItem',
});
