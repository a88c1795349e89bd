import { ladders } from '~/data/events/ladders';
import RaceLadder from './RaceLadder';

/** Rewards for recharging during the race. */
export default class RaceRechargeUI extends RaceLadder {
  readonly ladder = ladders.racePaid;
}
