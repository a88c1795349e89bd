/*
 * One article of the gem shop as a goods cell, with its own words for a used-up limit.
 */
import gemSummonShopItem from '~/draws/gemSummonShopItem';
import { prefab } from '~/engine';
import { goodsCell } from '~/ui/kit/GoodsCell';

export default prefab(gemSummonShopItem, goodsCell('goods', 'exchange', { boughtText: '次数已用尽' }));
