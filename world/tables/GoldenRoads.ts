import type { GoldenRoadRow, VoyagePay } from '~/data/rows';
import { COINS, DIAMONDS, items, neat, range, table } from './kit';

const HOUR = 3600;
const CHEST = 20_841;
/** Diamonds for a try to get the next quality. */
const prices = [20, 30, 50, 80, 0];
/** Part of the goods that each plunder takes. */
const LOSS = 0.15;
const MOST = 3;

/** Goods of a ship: what is left of them after so many plunders, and what a plunder takes. */
const pays = (quality: number, times: number): VoyagePay[] => {
  const goods = (share: number) =>
    items([COINS, neat(times * share * 120_000 * quality)], [20_112, times * share * (4 + 6 * quality)]);
  return range(0, MOST).map(plunders => ({ reward: goods(1 - LOSS * plunders), plunder: goods(LOSS) }));
};

export default table<GoldenRoadRow>(
  range(1, 5).map(quality => ({
    id: quality,
    quality,
    cost: items([DIAMONDS, prices[quality - 1]!]),
    quicklyCost: items([DIAMONDS, 20 + 10 * quality]),
    time: HOUR,
    reward1: pays(quality, 1),
    reward2: pays(quality, 2),
    boxId1: '',
    boxId2: items([CHEST, 1]),
  })),
);
