/*
 * Wraps a single shared goods cell as the list item of legionCrossServerShopUI, with purchases
 * going to shopBuyRequest.
 */
import { prefab } from '~/engine';
import LegionCrossServerShopItem from '~/legion/wars/LegionCrossServerShopItem';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(
  LegionCrossServerShopItem,
  goodsCell('goods', 'shopBuyRequest', { isPack: true, noted: true }),
);
