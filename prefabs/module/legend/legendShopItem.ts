/*
 * Wraps one `goodsCell` for the shop list, with purchases sent to `onBuy`.
 */
import legendShopItem from '~/contests/legends/legendShopItem';
import { prefab } from '~/engine';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(legendShopItem, goodsCell('goods', 'onBuy'));
