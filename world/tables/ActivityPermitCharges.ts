import type { ActivityPermitChargeRow } from '~/data/rows';
import { PASS_PRICE } from './Charges';
import { DIAMONDS, table, things } from './kit';

/** What the pass costs, and what comes with it at once. */
export default table<ActivityPermitChargeRow>([
  {
    id: 0,
    money: PASS_PRICE,
    reward: things([2, DIAMONDS, 680], [2, 20_016, 10], [2, 20_103, 5], [2, 20_031, 1]),
  },
]);
