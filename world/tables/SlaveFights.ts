import type { SlaveFightRow } from '~/data/rows';
import { table } from './kit';

/** What an order to a captive raises until midnight, in percent: wishes, the gold road, stages, idling. */
export default table<SlaveFightRow>([20, 20, 50, 10].map((param, i) => ({ id: i + 1, param })));
