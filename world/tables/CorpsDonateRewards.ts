import type { CorpsDonateRewardRow } from '~/data/rows';
import Corpss from './Corpss';
import { COINS, CONTRIBUTION, DIAMONDS, HERO_EXP, table, things } from './kit';

/** So far the members' gifts of a week must come. The panel has these numbers below its bar. */
const grades = [60, 120, 180, 250];

export default table<CorpsDonateRewardRow>(
  Object.values(Corpss).flatMap(({ id: lv }) =>
    grades.map((grade, i) => ({
      id: 10 * lv + i + 1,
      lv,
      grade,
      fixedReward: things(
        [2, CONTRIBUTION, 100 * (i + 1)],
        [2, COINS, 10_000 * (i + 1) * (lv + 1)],
        i % 2 ? [2, DIAMONDS, 20 * i + 5 * lv] : [2, HERO_EXP, 5000 * (i + 1) * (lv + 1)],
      ),
    })),
  ),
);
