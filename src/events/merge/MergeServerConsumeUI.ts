import SeasonRanks from '~/events/holiday/SeasonRanks';
import { merge } from './merge';

/** Who spends most in the week after a merge. */
export default class MergeServerConsumeUI extends SeasonRanks {
  protected readonly season = merge;
}
