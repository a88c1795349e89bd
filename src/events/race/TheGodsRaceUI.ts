import raceData from '~/data/stores/TheGodsRaceData';
import EventHub from '~/events/hub/EventHub';
import { raceTabs } from './raceTabs';

/** The race of the gods: three days in which all that is paid and spent is rewarded. */
export default class TheGodsRaceUI extends EventHub {
  readonly tabs = raceTabs;

  /** Half a choice of gifts ends with its tab. */
  override showTableView(type: number): void {
    raceData.setRewardList();
    super.showTableView(type);
  }
}
