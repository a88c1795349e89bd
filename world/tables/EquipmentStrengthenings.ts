import type { EquipmentStrengtheningRow } from '~/data/rows';
import { COINS, neat, range, share, stars, table, things } from './kit';

const REFINE_STONE = 20112;
/** Above it lie the items that stand for a used-up piece, by its star. */
const PIECE = 20_022;

/** Refining from level 0, without which a piece gives nothing; the cap is higher from star 5. */
export default table<EquipmentStrengtheningRow>(
  stars.flatMap(star =>
    range(0, star < 5 ? 10 : 20).map(level => {
      const stones = neat(5 * (star - 1) * level ** 1.4);
      const price = things([2, COINS, neat(1000 * star * level ** 1.5)], [2, REFINE_STONE, stones]);
      return {
        id: 100 * star + level,
        star,
        level,
        ratio: 1.05,
        allAttr: share(0.001 * level),
        material: level ? price : '',
        decompose: level ? things([2, REFINE_STONE, stones], [2, PIECE + star, 1]) : '',
      };
    }),
  ),
);
