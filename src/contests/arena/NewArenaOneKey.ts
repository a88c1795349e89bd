/*
 * Lets the player choose a number of fights against one rival and sends them as a single request.
 * `init` takes a snapshot of the turns left, the turns bought and the day's prices; `start` then
 * checks that a fight is possible and draws the first choice. The inherited panel works out count
 * and sum from `quantities`, and `onBuy` sends them. After success or failure the turns that are
 * left go back to the opener through `funcall`.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { priceAfter } from '~/data/kit/prices';
import { moreTurns, turnsFor } from '~/data/moreTurns';
import summonVo from '~/data/player/SummonVo';
import { onNewDay } from '~/data/server/newDay';
import type { Label, Node } from '~/engine';
import type { ArenaPlayerVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { type Quantities, QuantityPanel } from '~/ui/kit/quantity';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { MOVED } from './places';

const BATCH = 1;

/** Asks how many fights to run at once: first those that are left, then such as are bought for it. */
export default class NewArenaOneKey extends QuantityPanel {
  left!: Label;
  more!: Label;
  /** Price, and what stands there while nothing has to be paid. */
  price!: Node;
  free!: Node;
  dataVo!: ArenaPlayerVo;
  /** Left today, bought today, and how many may be bought in a day. */
  freeCount = 0;
  haveCount = 0;
  maxCount = 0;
  consumeList: readonly number[] = [];
  funcall?: (left: number) => void;

  init(player: ArenaPlayerVo, haveCount: number, funcall?: (left: number) => void): void {
    this.dataVo = player;
    this.haveCount = haveCount;
    this.funcall = funcall;
    // Kept as it was on opening: `onBuy` later tells free fights from bought ones by it.
    this.freeCount = summonVo.arenaRemainDareTimes;
    const { prices, most } = turnsFor(moreTurns.arena, gameRoleDataManager.roleVo.vipLv);
    this.maxCount = most;
    this.consumeList = prices;
  }

  start(): void {
    // Yesterday's turns and prices
    onNewDay(this, () => gameContext.closePanel(this.node));
    // Neither a turn left nor one to buy: the panel closes before anything is drawn.
    if (this.quantities().limit <= 0) {
      uicreator.showToast(Lang[102221]);
      gameContext.closePanel(this.node);
      return;
    }
    this.left.string = format(Lang[100385], this.freeCount);
    this.more.string = format(Lang[102222], this.canBuyCount);
    this.refreshCountAndMoney(1);
  }

  get canBuyCount(): number {
    return this.maxCount - this.haveCount;
  }

  quantities(): Quantities {
    const { freeCount, haveCount, consumeList } = this;
    return {
      // `chosen` fights are already counted, and this is the price of one more. With 3 free and 2
      // bought, the fight after 4 chosen ones is priced with 2 + 4 - 3 = 3 purchases behind it.
      price: chosen =>
        chosen < freeCount ? 0 : priceAfter(consumeList, haveCount + chosen - Math.max(0, freeCount)),
      held: gameRoleDataManager.roleVo.gold,
      limit: this.canBuyCount + freeCount,
    };
  }

  get priceSum(): number {
    // The sum is read back from the drawn number, so it is right only after the inherited refresh
    // has run.
    return Number(this.picNum.string);
  }

  refreshCountAndMoney(wanted: number | string): void {
    super.refreshCountAndMoney(wanted);
    this.price.active = this.priceSum > 0;
    this.free.active = !this.price.active;
  }

  onBuy(): void {
    const { showCount, priceSum, dataVo } = this;
    // A count of 0 means that the gold does not even pay for one fight.
    if (!showCount) {
      uicreator.showInsufficientPanel(ItemXmlId.GOLD);
      return;
    }
    const { userId: hitUserId, rank: targetRank } = dataVo;
    act(this, {
      send: ['arenaDare', { hitUserId, targetRank, num: showCount, action: BATCH }],
      ok: ({ extraRewardList }) => {
        // Only what goes beyond the free turns was bought: 11 fights with 9 free add 2, and the
        // turns left stop at 0.
        summonVo.arenaBuyTimes += Math.max(0, showCount - this.freeCount);
        summonVo.arenaRemainDareTimes = Math.max(0, summonVo.arenaRemainDareTimes - showCount);
        uicreator.showNewArenaShow(showCount, priceSum, extraRewardList);
        globalManager.receiveNoShow(extraRewardList);
        this.funcall?.(summonVo.arenaRemainDareTimes);
      },
      redraw: () => gameContext.closePanel(this.node),
      // The rival has climbed above meanwhile
      failed: () => {
        // No turn was spent here, but the opener still has to load the ladder anew, as the rival's
        // place is outdated.
        this.funcall?.(summonVo.arenaRemainDareTimes);
        if (this.isValid) gameContext.closePanel(this.node);
      },
      toasts: { other: MOVED },
    });
  }
}
