import type { GeneralShieldRow } from '~/data/rows';
import { COINS, range, table, things } from './kit';

const SHARD = 20100;
const CORE = 20101;

/** Five levels light a bead, ten beads close a ring, which takes coins and a core. */
const BEAD = 5;
const RING = 10 * BEAD;

export default table<GeneralShieldRow>(
  range(0, 2000).map(level => ({
    id: level,
    consume: Math.floor(level / BEAD),
    grade: level % BEAD,
    cost: !level
      ? '0'
      : level % RING
        ? things([2, SHARD, 1 + Math.floor(level / 100)])
        : things([1, COINS, 10_000 * (level / RING)], [2, CORE, level / RING]),
    levelLimit: Math.min(200, 60 + Math.floor(level / 12)),
    maxValue: Math.round(300 * level ** 1.25),
    shieldRate: Math.min(5000, 500 + 2 * level),
    heroId: Math.floor(level / RING),
  })),
);
