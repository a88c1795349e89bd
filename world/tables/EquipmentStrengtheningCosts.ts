/*
 * Tabulates the coins for levels 1 to 200, with a column for each star from 2 to 7.
 */
import type { EquipmentStrengtheningCostRow } from '~/data/rows';
import { neat, range, table } from './kit';

/** Coins for reaching a level, by star. */
export default table<EquipmentStrengtheningCostRow>(
  range(1, 200).map(level => {
    // Linear in star, steeper in level: before neat, level 1 costs 60 at star 2 and 210 at star 7.
    const cost = (star: number) => neat(30 * star * level ** 1.7);
    return {
      id: level,
      twoStarCost: cost(2),
      threeStarCost: cost(3),
      fourStarCost: cost(4),
      fiveStarCost: cost(5),
      sixStarCost: cost(6),
      sevenStarCost: cost(7),
    };
  }),
);
