import { prefab } from '~/engine';
import extremeGiftUI from '~/shop/recharge/extremeGiftUI';
import { offerTree } from '~/shop/recharge/offerTree';

export default prefab(extremeGiftUI, offerTree('至尊礼包', '终身卡', 'banner/glory'));
