import SeasonLadder from '~/events/holiday/SeasonLadder';
import { merge } from './merge';

/** Rewards for recharging after servers were merged. */
export default class MergeServerRechargeUI extends SeasonLadder {
  protected readonly season = merge;
}
