/*
 * Lays out one shop tile; the tile and the goods cell inside it both lead to buy.
 */
import { prefab } from '~/engine';
import ShoppingItem2 from '~/shop/ShoppingItem2';
import { tapArea } from '~/ui/kit';
import { GOODS_TILE, goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(
  ShoppingItem2,
  tapArea('', 'buy', { ...GOODS_TILE, pressed: 0.97 }, goodsCell('goods', 'buy')),
);
