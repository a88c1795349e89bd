import type { ActivityMergerServerRow } from '~/data/rows';
import { table } from './kit';
import { mergeGifts, seasonRows } from './seasons';

/** All that the week after a merge of servers gives. */
export default table<ActivityMergerServerRow>(seasonRows(76_000, mergeGifts));
