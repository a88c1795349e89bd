import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import specialGiftsUI from './specialGiftsUI';

/** Tells once a day of the player's voucher. */
export default class specialGiftsFirstUI extends specialGiftsUI {
  check(): void {
    gameContext.closePanel(this.node);
    uicreator.showType_TotalRechargeUI(61);
  }
}
