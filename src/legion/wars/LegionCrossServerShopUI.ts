/*
 * Runs the shop where exploits buy goods, some of them tied to the legion's score or the player's
 * power. Opening loads in a chain: first the record of purchases, then the legion's score, then
 * the drawing. The cells call back into `leftOf`, `saleOf` and `buy`, which read that record, the
 * score and the player's current values.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Sale } from '~/data/kit/offer';
import { listedPrice } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import ShopRecord from '~/ui/kit/ShopRecord';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type LegionCrossServerShopItem from './LegionCrossServerShopItem';
import { crossWar } from './war';

const SHOP = 21;

/** What exploits buy, each thing so many times a week. */
export default class LegionCrossServerShopUI extends Component {
  readonly topBar = 'legion_shop';
  exploit!: Label;
  list!: tableView<LegionCrossServerShopItem>;
  /** Score of the own legion in this war. */
  score = 0;
  private readonly record = new ShopRecord(SHOP);
  private callback?: () => void;

  init(_data?: unknown, callback?: () => void): void {
    this.callback = callback;
  }
  start(): void {
    this.load();
    // Goods are new on Mondays
    onNewDay(this, () => this.load());
  }
  afterClose(): void {
    this.callback?.();
  }

  /**
   * Runs on opening and again on each new day. Without the record nobody knows what is left to
   * buy, so a failure closes the panel.
   */
  private load(): void {
    const close = () => this.isValid && gameContext.closePanel(this.node);
    this.record.ask(this, {
      redraw: () => this.askScore(),
      failed: close,
      toasts: { other: Lang[101698] },
    });
  }
  /**
   * Type 1 is the ranking of legions and city 0 stands for no single city; of the answer, the own
   * legion's value is used.
   */
  private askScore(): void {
    act(this, {
      send: [crossWar.ranks, { type: 1, cityId: 0 }],
      ok: ({ myRankValue }) => {
        this.score = myRankValue;
      },
      redraw: () => this.draw(),
      // The shop still opens without a score. The last known one stays, 0 at first, so goods that
      // ask for more are shown as locked.
      failed: () => this.isValid && this.draw(),
    });
  }

  draw(): void {
    this.exploit.string = String(gameRoleDataManager.roleVo.militaryExploit);
    this.list.renew({ array: modelData.getAllShopItemsByType(SHOP), fatherUI: this });
  }

  leftOf({ id, quota }: ShopRow): number {
    // A quota of 5 with 2 bought leaves 3. It never goes below 0, even if the record counts more
    // than the quota.
    return Math.max(0, quota - this.record.timesOf(id));
  }
  /**
   * A good without the field asks for 0, so any score from 0 up meets it; `hasPower` works alike.
   */
  hasScore({ siegePoints = 0 }: ShopRow): boolean {
    return this.score >= siegePoints;
  }
  hasPower({ power = 0 }: ShopRow): boolean {
    return gameRoleDataManager.roleVo.capacity >= power;
  }
  saleOf(row: ShopRow): Sale {
    // Tested first, so a good that is used up shows as bought even if its conditions are not met.
    if (!this.leftOf(row)) return Sale.Bought;
    return this.hasScore(row) && this.hasPower(row) ? Sale.Open : Sale.Locked;
  }

  buy(row: ShopRow): void {
    // Chosen before sending, because the server's -1 does not tell which demand failed. The score
    // is named first, then the power, and if both are met the exploits.
    const missing = !this.hasScore(row) ? Lang[101692] : !this.hasPower(row) ? Lang[101693] : Lang[101694];
    this.record.buy(this, row.id, {
      // Compares exploits with the price right before buying; a text returned here is the reason
      // for refusing. Quota, score and power are not checked at this point.
      check: () => (gameRoleDataManager.roleVo.militaryExploit < listedPrice(row) ? Lang[101694] : undefined),
      redraw: () => this.draw(),
      toasts: { [-1]: missing, [-2]: Lang[101695], [-1000]: Lang[101694] },
    });
  }
}
