/*
 * One gift as a goods cell, with buying passed to the buy handler.
 */
import { prefab } from '~/engine';
import CrossBattleGiftItem from '~/events/festival/CrossBattleGiftItem';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(CrossBattleGiftItem, goodsCell('goods', 'buy'));
