import type { VipSupplyGiftRow } from '~/data/rows';
import { DIAMONDS, table, things } from './kit';

/** Gifts that the server offers to one player, for some hours. */
export default table<VipSupplyGiftRow>([
  {
    id: 1,
    type: 1,
    oldPrice: 128,
    price: 30,
    powerUp: 0,
    reward: things([4, 16, 1], [2, DIAMONDS, 600], [2, 20_016, 5]),
  },
  {
    id: 2,
    type: 3,
    oldPrice: 328,
    price: 98,
    powerUp: 0,
    reward: things([3, 30_701, 1], [2, DIAMONDS, 1960], [2, 20_015, 15], [2, 20_103, 20]),
  },
]);
