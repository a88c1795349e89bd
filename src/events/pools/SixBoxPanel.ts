import { type ClaimLadder, ladders } from '~/data/events/ladders';
import raceData from '~/data/stores/TheGodsRaceData';
import LadderPage from '~/events/ladders/LadderPage';

/** What recharging gives for the draws of an event: tickets and keys, once for each amount. */
export default class SixBoxPanel extends LadderPage {
  ladder!: ClaimLadder;

  override init(_from?: unknown, event?: number): void {
    this.ladder = Object.values<ClaimLadder>(ladders).find(
      ({ claim, event: type }) => claim === 'getActivityDropBoxReward' && type === event,
    )!;
  }

  protected override get store() {
    const { store } = this.own;
    return { follow: store.follow, told: store.told, changed: () => raceData.changed() };
  }
  private get own() {
    return { store: super.store };
  }
}
