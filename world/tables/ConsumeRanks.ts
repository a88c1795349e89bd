import type { ConsumeRankRow } from '~/data/rows';
import { spendingRanks } from './spendingRanks';

/** Prizes for who spends most diamonds. */
export default spendingRanks<ConsumeRankRow>(1000);
