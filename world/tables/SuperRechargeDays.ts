import type { SuperRechargeDayRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, range, table } from './kit';

/** Boxes for days with a recharge, beside the rewards for the sum. */
export default table<SuperRechargeDayRow>(
  range(1, 3).map(days => ({
    id: days,
    groupId: 0,
    days,
    rewards: items([DIAMONDS, 100 * days], [20_016, 2 * days], [HERO_EXP, 100_000 * days]),
  })),
);
