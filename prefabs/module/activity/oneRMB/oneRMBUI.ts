/*
 * Binds oneRMBUI to the shared offer tree with its two captions and banner.
 */
import { prefab } from '~/engine';
import { offerTree } from '~/shop/offers/offerTree';
import oneRMBUI from '~/shop/offers/oneRMBUI';

export default prefab(oneRMBUI, offerTree('一元特惠', '超值特惠', 'banner/treasure'));
