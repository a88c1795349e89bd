import SeasonLogin from '~/events/holiday/SeasonLogin';
import { merge } from './merge';

/** A present for each day on which the player comes. */
export default class MergeServerLoginUI2 extends SeasonLogin {
  protected readonly season = merge;
}
