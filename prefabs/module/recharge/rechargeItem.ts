/*
 * Makes one goods cell a prefab of its own, bought through onBuyWing.
 */
import { prefab } from '~/engine';
import RechargeItem from '~/shop/recharge/RechargeItem';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(RechargeItem, goodsCell('goods', 'onBuyWing'));
