/*
 * Builds one shop row from the shared goods cell, with purchases going to onBuy.
 */
import CrossMineShopItem from '~/contests/mine/CrossMineShopItem';
import { prefab } from '~/engine';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(CrossMineShopItem, goodsCell('goods', 'onBuy'));
