import { LEGION_SHOP } from '~/data/lookups/shops';
import legionData from '~/data/stores/legionData';
import gameContext from '~/ui/gameContext';
import { TabCell } from '~/ui/kit/TabStrip';

/** The tab of a shop. Who opens the legion's has seen what its dot, and the city's, call for. */
export default class TitleItem extends TabCell {
  override clicked(): void {
    if (this.face?.type === LEGION_SHOP && this.dot.active) {
      legionData.sawShop();
      gameContext.mainCity?.refreshShop?.();
    }
    super.clicked();
  }
}
