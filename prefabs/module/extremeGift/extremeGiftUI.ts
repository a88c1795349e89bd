/*
 * Binds extremeGiftUI to the shared offer tree with its titles and banner.
 */
import { prefab } from '~/engine';
import extremeGiftUI from '~/shop/offers/extremeGiftUI';
import { offerTree } from '~/shop/offers/offerTree';

export default prefab(extremeGiftUI, offerTree('至尊礼包', '终身卡', 'banner/glory'));
