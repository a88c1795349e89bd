import type { EmblemLevelRow } from '~/data/rows';
import { attack, COINS, defence, items, neat, range, table } from './kit';

const SUPPLIES = 20116;

/** Soldier emblems from level 0; each place takes its own column. The price names the material, then the coins. */
export default table<EmblemLevelRow>(
  range(0, 100).map(level => ({
    id: level,
    cost: level ? items([SUPPLIES, 2 + 2 * level], [COINS, neat(3000 * level ** 1.3)]) : '',
    ...attack(neat(12 * level ** 1.5, 3)),
    ...defence(neat(5 * level ** 1.5, 3)),
    hpMax: neat(120 * level ** 1.5, 3),
  })),
);
