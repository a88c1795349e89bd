import { prefab } from '~/engine';
import legendShopItem from '~/modes/legendShopItem';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(legendShopItem, goodsCell('goods', 'onBuy'));
