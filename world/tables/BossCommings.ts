import type { BossCommingRow } from '~/data/rows';
import { table } from './kit';

/** Heroes who come to the land, one each time; whoever beats them is paid. */
export default table<BossCommingRow>([22, 24, 9].map((show, i) => ({ id: 1 + i, show })));
