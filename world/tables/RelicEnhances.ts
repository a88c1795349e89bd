import type { RelicEnhanceRow } from '~/data/rows';
import { COINS, items, range, table } from './kit';

const DUST = 20111;

/** The k-th row leads from advancement k to k + 1, for every relic. */
export default table<RelicEnhanceRow>(
  range(0, 49).map(level => {
    const dust = 5 + 3 * level;
    const consume = level % 5 === 4 ? 1 : 0;
    return {
      id: level + 1,
      cost: items([DUST, dust], [COINS, 20_000 * (level + 1)]),
      consume,
      downGain: items([DUST, dust], [COINS, 10_000 * (level + 1)]),
      downGainNum: consume,
    };
  }),
);
