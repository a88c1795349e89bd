/*
 * Makes the kit's tab cell a prefab, used by the shop's tab strip.
 */
import { prefab } from '~/engine';
import TitleItem from '~/shop/TitleItem';
import { tabCell } from '~/ui/kit/TabStrip';

export default prefab(TitleItem, tabCell());
