import { hasTreasure } from '~/data/events/treasures';
import welfareData from '~/data/stores/welfareData';
import EventStore from '../hub/EventStore';

const EVENT = 58;
const TAB = 19;

/** Draws, points and boxes of who spends diamonds. */
class TreasureData extends EventStore<'threeCountriesInfoActivity'> {
  get isReady(): boolean {
    return hasTreasure(this.told);
  }

  /** Diamonds were spent, which may have earned a draw. */
  updateConsumeTotal(): void {
    this.initData();
  }

  override changed(): void {
    welfareData.look(TAB);
    super.changed();
  }
}

export default new TreasureData('threeCountriesInfoActivity', EVENT);
