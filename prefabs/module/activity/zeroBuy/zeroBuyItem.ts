/*
 * Builds one gift of the zero-price list as a pack-style goods cell.
 */
import { prefab } from '~/engine';
import ZeroBuyItem from '~/officer/ZeroBuyItem';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(
  ZeroBuyItem,
  goodsCell('goods', 'btn_buy', { isPack: true, w: 552, boughtText: '已领取' }),
);
