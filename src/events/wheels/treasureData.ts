import { hasTreasure } from '~/data/events/treasures';
import welfareData from '~/data/stores/welfareData';
import EventStore from '../hub/EventStore';

const EVENT = 58;
const TAB = 19;

/** Draws, points and boxes of who spends diamonds. */
class TreasureData extends EventStore<'threeCountriesInfoActivity'> {
  override changed(): void {
    welfareData.changeStatus(TAB, hasTreasure(this.told));
    super.changed();
  }
}

export default new TreasureData('threeCountriesInfoActivity', EVENT);
