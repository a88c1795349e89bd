/*
 * Shows the ladder `festivalPaid` on the common ladder page and gives that page festivalData as
 * its store.
 */
import { ladders } from '~/data/events/ladders';
import LadderPage from '~/events/ladders/LadderPage';
import festivalData from './CrossActivityData';

/** Rewards for recharging in the festival. */
export default class totalRechUI extends LadderPage {
  readonly ladder = ladders.festivalPaid;

  protected override get store() {
    return festivalData;
  }
}
