/*
 * Gives GoodsRow the same cell as goodsTile, but with isGift set.
 */
import { prefab } from '~/engine';
import GoodsRow from '~/events/shops/GoodsRow';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(GoodsRow, goodsCell('goods', 'buy', { isGift: true }));
