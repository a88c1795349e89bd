import { prefab } from '~/engine';
import extremeGiftUI from '~/recharge/extremeGiftUI';
import { offerTree } from '~/recharge/offerTree';

export default prefab(extremeGiftUI, offerTree('至尊礼包', '终身卡', 'banner/glory'));
