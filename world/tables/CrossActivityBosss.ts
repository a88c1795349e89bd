import type { CrossActivityBossRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

const shown = [1003, 1006, 1007, 1009, 1010, 1003, 1006, 1007, 1010, 1014];

/** Bosses for who recharges in the festival, each for so much more. */
export default table<CrossActivityBossRow>(
  range(1, shown.length).map(id => ({
    id,
    needMoney: 300 * id,
    showHero: shown[id - 1]!,
    rewardShow: items([DIAMONDS, 200 + 50 * id], [20_016, 2 + id], [20_104, 1], [20_103, 5], [20_182, 2]),
    probability: '1000|1000|500|250|100',
  })),
);
