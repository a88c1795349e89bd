/*
 * Hands goodsPage the texts, banner and cell path that make the shared goods page show group
 * purchases.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import groupShopping from '~/events/shops/groupShopping';
import Lang from '~/words/Lang';

export default goodsPage(groupShopping, {
  title: '惊喜团购',
  text: Lang[100469],
  picture: 'banner/treasure',
  time: Lang[100466],
  cell: 'module/activity/groupShop/groupShopping_items',
});
