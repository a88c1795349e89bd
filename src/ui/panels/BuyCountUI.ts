/*
 * Sells a chosen number of further turns and tells the opener how many were bought. `init` has to
 * run before `start`, because it turns the kind and the VIP level into the day's limit and price
 * list, from which `initList` works out what is left. The base class gets price, gold and limit
 * through `quantities`, and `onBuy` sends the chosen count after `objection` has had its say.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { logOnce } from '~/data/kit/logOnce';
import { priceAfter } from '~/data/kit/prices';
import { turnsFor } from '~/data/moreTurns';
import { onNewDay } from '~/data/server/newDay';
import { stores } from '~/data/stores';
import type { Label } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import { act } from '../kit/act';
import { type Quantities, QuantityPanel } from '../kit/quantity';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';
import { type BuyKind, DUNGEON, kindOfBuying } from './buyKinds';

/** Records of the wild bosses, which count purchases by themselves. */
const bossRecords: Readonly<Record<number, 'wildbosslist' | 'corssWildbosslist' | undefined>> = {
  8: 'wildbosslist',
  11: 'corssWildbosslist',
};

/** Buys further attempts at a mode for today. */
export default class BuyCountUI extends QuantityPanel {
  haveNum!: Label;
  type = 0;
  /** Bought today before. */
  haveCount = 0;
  /** Limit of the day. */
  maxCount = 0;
  /**
   * Prices by the number of turns bought today, counted from the day's first purchase and not from
   * this panel's.
   */
  consumeList: readonly number[] = [];
  canBuyCount = 0;
  /** Told how many were bought. */
  funcall?: (count: number) => void;
  private kind?: BuyKind;
  private specialType = 0;

  /** The dungeon's id comes with the kind of the daily dungeons alone. */
  init(type: number, haveCount: number, callback?: (count: number) => void, dungeonId = 0): void {
    // An unknown kind is logged and gets a limit of 0, so `initList` shows a toast and closes the
    // panel.
    const kind = kindOfBuying(type, dungeonId);
    if (!kind) logOnce(`nothing is bought as kind ${type}`);
    this.type = type;
    this.kind = kind;
    this.specialType = dungeonId;
    this.haveCount = haveCount;
    this.funcall = callback;
    const { vipLv } = gameRoleDataManager.roleVo;
    const { prices, most } = kind ? turnsFor(kind.turns, vipLv) : { prices: [], most: 0 };
    this.maxCount = most;
    this.consumeList = prices;
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.haveNum);
  }

  start(): void {
    // Yesterday's turns and prices
    onNewDay(this, () => this.onclose());
    this.initList();
  }

  initList(): void {
    // With a limit of 5 and 3 bought before, 2 are left.
    this.canBuyCount = this.maxCount - this.haveCount;
    if (this.canBuyCount <= 0) {
      uicreator.showToast(Lang[102148]);
      this.onclose();
      return;
    }
    this.haveNum.string = format(Lang[101053], this.canBuyCount);
    this.refreshCountAndMoney(1);
  }

  quantities(): Quantities {
    return {
      // Earlier purchases count towards the price: with 2 bought and 3 chosen, the list is asked
      // for 5.
      price: chosen => priceAfter(this.consumeList, this.haveCount + chosen),
      held: gameRoleDataManager.roleVo.gold,
      limit: this.canBuyCount,
    };
  }

  /**
   * Gives the first reason against buying, or undefined when there is none.
   */
  private objection(): string | undefined {
    if (this.canBuyCount <= 0) return Lang[102149];
    if (!this.showCount) return Lang[102150];
    // For a capped kind 100 at once still passes and 101 is refused.
    return this.kind?.capped && this.showCount > 100 ? Lang[102152] : undefined;
  }

  onBuy(): void {
    // Read once, so that the count sent, the one told to `funcall` and the one added to the boss
    // record stay the same even if the choice changes before the answer.
    const { showCount, type, kind, specialType } = this;
    if (!kind) return;
    const isDungeon = type === DUNGEON;
    act(this, {
      check: () => this.objection(),
      send: kind.send(showCount, specialType),
      good: isDungeon ? [1, 0] : [1],
      toasts: isDungeon ? { other: Lang[101989] } : { [-1000]: Lang[102150], other: Lang[100528] },
      ok: () => {
        this.funcall?.(showCount);
        const boss = bossRecords[type];
        const record = boss && stores.WildBossData?.[boss];
        if (record) record.times = (record.times ?? 0) + showCount;
        uicreator.showToast(Lang[100405]);
      },
      redraw: () => this.onclose(),
      // The war or the stage is over: nobody can use them any more
      failed: () => {
        // The panel may be gone by the time the answer comes. A failed dungeon purchase leaves it
        // open.
        if (!isDungeon && this.isValid) this.onclose();
      },
    });
  }

  onclose(): void {
    gameContext.closePanel(this.node);
  }
}
