import { hasTreasure } from '~/data/events/treasures';
import welfareData from '~/data/stores/welfareData';
import EventStore from '../hub/EventStore';

const EVENT = 58;
const TAB = 19;

/** Draws, points and boxes of who spends diamonds. */
class TreasureData extends EventStore<'threeCountriesInfoActivity'> {
  /** Nothing before the first answer. */
  get isReady(): boolean | undefined {
    return this.told.nums === undefined ? undefined : hasTreasure(this.told);
  }

  override changed(): void {
    welfareData.look(TAB);
    super.changed();
  }
}

export default new TreasureData('threeCountriesInfoActivity', EVENT);
