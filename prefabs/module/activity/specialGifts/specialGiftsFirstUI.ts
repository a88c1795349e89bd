/*
 * Builds a dialog around the shared voucher tree, with a button that calls check.
 */
import { prefab } from '~/engine';
import specialGiftsFirstUI from '~/events/ladders/specialGiftsFirstUI';
import { voucherTree } from '~/events/ladders/voucherTree';
import { button, modal } from '~/ui/kit';

export default prefab(
  specialGiftsFirstUI,
  modal('今日特惠券', { w: 616 }, voucherTree(), button('', '去看看', 'check', { w: 200, self: 'center' })),
);
