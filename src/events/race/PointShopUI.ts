/*
 * Shows the race shop's goods under a banner for the current theme, and puts a dialog before each
 * purchase. A press on a locked good ends in a toast; otherwise the dialog gets the good and a
 * callback, and the inherited purchase runs only from there.
 */
import { type Good, shops } from '~/data/events/eventShops';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Offer, Sale } from '~/data/kit/offer';
import rechargeInfo from '~/data/player/RechargeInfo';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Label } from '~/engine';
import ShopPage from '~/events/shops/ShopPage';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { showRaceTime } from './raceTime';

/** Goods of the race's theme for diamonds, some of them for VIPs. */
export default class PointShopUI extends ShopPage {
  readonly shop = shops.raceShop;
  override readonly asksFirst = true;
  sum!: Label;
  /**
   * These take the place of the usual texts for the same codes; -1000 and -4 keep theirs.
   */
  protected override readonly toasts = { [-1]: Lang[104127], [-2]: Lang[104128], [-3]: Lang[100324] };

  protected override draw(): void {
    super.draw();
    const { activityType: theme } = raceData;
    // Only themes above 1 have their number in the picture's name: 2 gives limitBuyTop2, 1 gives
    // limitBuyTop.
    this.banner?.setPicture(`bg/theGodsRace/limitBuyTop${theme > 1 ? theme : ''}`);
    this.sum.string = String(gameRoleDataManager.roleVo.vipLv);
  }

  protected override showTime(): void {
    showRaceTime(this.time);
  }

  /** What can be bought is looked at once more before it is. */
  override buy(good: Offer<Good>): void {
    if (good.sale === Sale.Locked) uicreator.showToast(Lang[104127]);
    else uicreator.showRaceShopBuyUI(good, () => super.buy(good));
  }

  go(): void {
    rechargeInfo.choseRecharge();
  }
}
