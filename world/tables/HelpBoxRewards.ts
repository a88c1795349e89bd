import type { HelpBoxRewardRow } from '~/data/rows';
import { ASSISTS, COINS, HELPS, items, table } from './kit';

/** The one row with the settings of the help box. */
export default table<HelpBoxRewardRow>([
  {
    id: 1,
    firstReward: items([20_016, 2], [COINS, 50_000], [HELPS, 50], [ASSISTS, 50]),
    dailyLimit: 10,
    helpBoxNum: 10,
    helpReward: items([HELPS, 20]),
    levelReward: items([HELPS, 200]),
  },
]);
