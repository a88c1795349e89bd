import type { ZeroGiftRow } from '~/data/rows';
import { DIAMONDS, table, things } from './kit';

const gift = (
  id: number,
  name: string,
  [openDays, lastDays]: readonly [from: number, days: number],
  price: number,
  rewardItem: string,
): ZeroGiftRow => {
  const diamonds = things([2, DIAMONDS, price]);
  return {
    id,
    name,
    openDays,
    lastDays,
    costItems: diamonds,
    returnItems: diamonds,
    rewardItem,
    indexList: '0',
  };
};

/** Packs for diamonds that all come back, by the days of the server. The world begins on its 21st day. */
export default table<ZeroGiftRow>([
  gift(1, '启程礼', [1, 14], 100, things([2, 20_016, 2], [2, 20_112, 10])),
  gift(2, '行者礼', [15, 14], 300, things([4, 15, 1], [2, 20_016, 3], [2, 20_102, 30])),
  gift(3, '宗师礼', [18, 21], 800, things([3, 30_601, 1], [2, 20_015, 8], [2, 20_103, 10])),
  gift(4, '王者礼', [30, 30], 2000, things([4, 22, 1], [2, 20_016, 20], [2, 20_103, 40])),
]);
