import legionData from '~/legion/legionData';
import gameContext from '~/ui/gameContext';
import { TabCell } from '~/ui/kit/TabStrip';
import { LEGION_SHOP } from './shops';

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
