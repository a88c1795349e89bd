/*
 * Sells two sets of goods through one ShopPage, one renewed daily and one weekly. The toggle swaps
 * the shop field and draws again, so what the base class lists follows from that field. A buyer
 * who lacks the means is led on to where they can be had.
 */
import config from '~/boot/config';
import { type EventShop, shops } from '~/data/events/eventShops';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import rechargeInfo from '~/data/player/RechargeInfo';
import type { Label, ToggleGroup } from '~/engine';
import type EventHub from '~/events/hub/EventHub';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import ShopPage from '../shops/ShopPage';

/**
 * The order is that of the toggles, which count from 1: toggle 2 is the weekly shop at index 1.
 */
const kinds = [
  { shop: shops.stonesDaily, resets: Lang[100500] },
  { shop: shops.stonesWeekly, resets: Lang[100501] },
];
const CARDS = 12;

/** Goods for diamonds and holy stones: some each day, others each week. */
export default class HolyStoneShopUI extends ShopPage {
  kinds!: ToggleGroup;
  held!: Label;
  resets!: Label;
  shop: EventShop = shops.stonesDaily;
  protected override readonly toasts = {
    [-1]: Lang[100496],
    [-2]: Lang[100414],
    [-4]: Lang[100458],
  };

  /** Begins with the day's goods, or with the week's at 1. */
  override init(kind?: number | EventHub): void {
    // A hub may arrive in this place instead of a number; anything but 1 keeps the daily shop.
    if (kind !== 1) return;
    commonUtil.resetToggleState(2, this.kinds, 2);
    this.toggleHandler(undefined, 2);
  }

  toggleHandler(_toggle: unknown, number: number): void {
    const { shop, resets } = kinds[number - 1]!;
    this.shop = shop;
    this.resets.string = resets;
    this.draw();
  }

  protected override draw(): void {
    super.draw();
    this.held.string = String(gameRoleDataManager.roleVo.superStone);
  }

  /** Stones come from their cards. */
  protected override lacks(id: number): void {
    // Lacking anything but stones leads to the recharge choice, even while charging is closed;
    // just the toast differs then.
    if (id === ItemXmlId.SUPERSTONE) uicreator.showActiveUI(CARDS);
    else {
      uicreator.showToast(Lang[config.isCloseCharge ? 100246 : 100324]);
      rechargeInfo.choseRecharge();
    }
  }
}
