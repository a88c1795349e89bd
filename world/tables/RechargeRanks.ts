import type { RechargeRankRow } from '~/data/rows';
import { spendingRanks } from './spendingRanks';

/** Prizes for who pays most. */
export default spendingRanks<RechargeRankRow>(10);
