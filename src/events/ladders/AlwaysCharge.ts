import { type ClaimLadder, ladderOf } from '~/data/events/ladders';
import type EventHub from '~/events/hub/EventHub';
import LadderPage from './LadderPage';

/** Rewards for recharging: in all, or on so many days. */
export default class AlwaysCharge extends LadderPage {
  ladder!: ClaimLadder;

  override init(type?: number | EventHub, hub?: EventHub): void {
    super.init(hub);
    this.ladder = ladderOf(Number(type))!;
    this.heading.string = hub?.tabs.find(tab => tab.type === type)?.caption ?? '';
  }
}
