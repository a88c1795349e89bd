/*
 * Binds MergeServerLoginUI to the same seasonDays layout as the holiday login.
 */
import { seasonDays } from '~/events/holiday/SeasonDays';
import MergeServerLoginUI from '~/events/merge/MergeServerLoginUI';

export default seasonDays(MergeServerLoginUI);
