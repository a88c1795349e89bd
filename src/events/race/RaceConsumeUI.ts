import { ladders } from '~/data/events/ladders';
import RaceLadder from './RaceLadder';

/** Rewards for spending diamonds during the race. */
export default class RaceConsumeUI extends RaceLadder {
  readonly ladder = ladders.raceSpent;
}
