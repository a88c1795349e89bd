import type { LoopGiftRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/** Offers that come and go. Those with a level are the second of their kind. */
export default table<LoopGiftRow>([
  {
    id: 1,
    price: 6,
    oldPrice: 30,
    powerUp: 0,
    reward: items([DIAMONDS, 120], [20_016, 2]),
    order: 1,
    level: 0,
  },
  {
    id: 2,
    price: 12,
    oldPrice: 68,
    powerUp: 0,
    reward: items([DIAMONDS, 240], [20_102, 20]),
    order: 2,
    level: 0,
  },
  {
    id: 3,
    price: 30,
    oldPrice: 128,
    powerUp: 0,
    reward: items([DIAMONDS, 600], [20_016, 5]),
    order: 3,
    level: 1,
  },
  {
    id: 4,
    price: 68,
    oldPrice: 328,
    powerUp: 0,
    reward: items([DIAMONDS, 1360], [20_103, 10]),
    order: 4,
    level: 2,
  },
]);
