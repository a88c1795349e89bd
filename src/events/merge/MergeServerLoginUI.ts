import SeasonDays from '~/events/holiday/SeasonDays';
import { merge } from './merge';

/** The days of the week after a merge beside one another. */
export default class MergeServerLoginUI extends SeasonDays {
  protected readonly season = merge;
}
