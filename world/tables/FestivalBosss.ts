import type { FestivalBossRow } from '~/data/rows';
import { table } from './kit';

/**
 * The whole table is a single row, with id 1.
 */
export default table<FestivalBossRow>([{ id: 1, name: '年兽' }]);
