/*
 * Builds the personal gift window entirely from the shared offer tree.
 */
import { prefab } from '~/engine';
import CustomVipGiftUI from '~/shop/offers/CustomVipGiftUI';
import { offerTree } from '~/shop/offers/offerTree';

export default prefab(CustomVipGiftUI, offerTree('专属礼包', '为你准备', 'banner/treasure'));
