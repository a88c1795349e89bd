import type { VipLimitBuyRow } from '~/data/rows';
import { vipPrices } from './Charges';
import { DIAMONDS, table, things } from './kit';

const packs = [
  things([2, 20_103, 20], [2, DIAMONDS, 1500], [2, 20_016, 10]),
  things([2, 20_106, 10], [2, DIAMONDS, 3000], [2, 20_102, 60]),
  things([2, 20_815, 5], [2, 20_170, 10], [2, DIAMONDS, 5000], [2, 20_155, 200]),
  `4_16_1_10,${things([2, 20_816, 3], [2, DIAMONDS, 10_000], [2, 20_233, 100])}`,
];

/** Packs of the VIP shop; with the last one a hero comes. */
export default table<VipLimitBuyRow>(packs.map((item, i) => ({ id: i + 1, price: vipPrices[i]!, item })));
