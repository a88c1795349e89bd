import type { VipLimitBuyDrawRow } from '~/data/rows';
import { vipPrices } from './Charges';
import { DIAMONDS, table, things } from './kit';

/** What each group holds: the first thing stands out. */
const groups = [
  things([2, 20_103, 5], [2, 20_016, 5], [2, DIAMONDS, 300], [2, 20_102, 10]),
  things([2, 20_106, 5], [2, 20_016, 10], [2, DIAMONDS, 600], [2, 20_155, 50]),
  things([2, 20_815, 2], [2, 20_170, 5], [2, DIAMONDS, 1000], [2, 20_104, 10]),
  things([2, 20_816, 2], [2, 20_233, 60], [2, DIAMONDS, 2000], [2, 20_103, 20]),
];

/** Draws of the VIP shop: each pack bought unlocks the next group. */
export default table<VipLimitBuyDrawRow>(
  groups.map((item, i) => ({
    id: i + 1,
    price: vipPrices.slice(0, i + 1).reduce((sum, price) => sum + price, 0),
    item,
    show: '1|0|0|0',
  })),
);
