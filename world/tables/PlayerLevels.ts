import type { PlayerLevelRow } from '~/data/rows';
import { COINS, neat, range, table, things } from './kit';
import { bossExp, LAST_LEVEL, stagesOfLevel } from './road';

/** One row a role level, without gaps. A level takes what its stages on the road give, and later half as much idling. */
export default table<PlayerLevelRow>(
  range(1, LAST_LEVEL).map(level => ({
    id: level,
    roleLevel: level,
    levelUpExp: neat((1 + Math.min(0.5, level / 100)) * bossExp(level) * stagesOfLevel(level)),
    skillExpend: things([2, COINS, neat(500 * level ** 1.8)]),
    levyTimesLimit: 20 + Math.floor(level / 20),
    prestigeMax: 100 + 10 * level,
    bazaarCoin: neat(1000 * level ** 1.3),
  })),
);
