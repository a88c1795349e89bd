/*
 * Fits the ladder page to the event of a season: ladder and store come from season, and the time
 * is reckoned from the event's period by season.time.
 */
import activeData from '~/data/stores/activeData';
import LadderPage from '~/events/ladders/LadderPage';
import type { SeasonEvent } from './seasons';

/** Rewards for what is recharged in the week. */
export default abstract class SeasonLadder extends LadderPage {
  protected abstract readonly season: SeasonEvent;

  get ladder() {
    return this.season.ladder;
  }

  protected override get store() {
    return this.season.store;
  }

  protected override showTime(event: number): void {
    this.time?.of(activeData.getInfoByType(event), this.season.time);
  }
}
