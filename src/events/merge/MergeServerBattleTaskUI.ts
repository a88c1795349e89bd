import SeasonTasks from '~/events/holiday/SeasonTasks';
import { merge } from './merge';

/** Tasks after servers were merged. */
export default class MergeServerBattleTaskUI extends SeasonTasks {
  protected readonly season = merge;
}
