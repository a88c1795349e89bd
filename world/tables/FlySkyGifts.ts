import type { FlySkyGiftRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

/** Gifts that are offered for some hours, for a leap ahead. */
export default table<FlySkyGiftRow>([
  {
    id: 1,
    name: '一飞冲天',
    oldPrice: 68,
    price: 12,
    powerUp: 0,
    reward: items([DIAMONDS, 240], [20_016, 3], [20_102, 60]),
  },
  {
    id: 2,
    name: '青云直上',
    oldPrice: 328,
    price: 68,
    powerUp: 0,
    reward: items([DIAMONDS, 1360], [20_016, 10], [20_015, 10], [20_103, 15]),
  },
]);
