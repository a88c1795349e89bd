import type { CrossActivityRow } from '~/data/rows';
import { table } from './kit';

/** Points at which the gifts become cheaper, and the hundredths that they cost then. */
const priceDiscount = '0_100|100_90|300_80|600_70|1000_50';

/** Runs of the festival take turns: a fair in the one, a beast in the other. Both sell for tokens of their own. */
export default table<CrossActivityRow>([
  { id: 1, openActivity: '4,5,6,7,0,1,2,3', rechargeTotalIndex: 1, priceDiscount },
  { id: 2, openActivity: '8,0,2,4,5,6,7', rechargeTotalIndex: 2, priceDiscount },
]);
