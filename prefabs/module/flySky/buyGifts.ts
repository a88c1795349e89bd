/*
 * Builds a timed gift offer by giving offerTree its titles and banner.
 */
import { prefab } from '~/engine';
import BuyGifts from '~/shop/offers/BuyGifts';
import { offerTree } from '~/shop/offers/offerTree';

export default prefab(BuyGifts, offerTree('限时礼包', '限时礼包', 'banner/quest'));
