/*
 * Sets up the shared goods page for gifts sold once per VIP level.
 */
import { goodsPage } from '~/events/shops/GoodsPage';
import PrivilegegiftUI from '~/events/shops/PrivilegegiftUI';

export default goodsPage(PrivilegegiftUI, {
  title: '特权礼包',
  text: '每个VIP等级一份，只卖一次',
  picture: 'banner/treasure',
  time: '',
});
