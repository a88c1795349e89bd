import { prefab } from '~/engine';
import CustomVipGiftUI from '~/shop/recharge/CustomVipGiftUI';
import { offerTree } from '~/shop/recharge/offerTree';

export default prefab(CustomVipGiftUI, offerTree('专属礼包', '为你准备', 'banner/treasure'));
