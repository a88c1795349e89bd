/*
 * Sells gifts that pay one reward at once and another daily while they run, one tab per gift. The
 * chosen tab decides which gift is drawn, bought or claimed. Purchases and claims are judged by
 * giftState from the recharge record in activeData, which this page shares and also writes to when
 * a claim succeeds.
 */
import { giftState, RESOURCE_GIFT } from '~/data/events/resourceGifts';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { addId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import type { Label, Node } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import { pay } from '~/ui/kit/buyPack';
import type RewardRow from '~/ui/kit/RewardRow';
import type TabStrip from '~/ui/kit/TabStrip';
import { yuan } from '~/ui/kit/yuan';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Gifts for money: one thing at once, and something every day for a time. Then they can be bought again. */
export default class RoyaltReasure extends TabPage {
  strip!: TabStrip;
  first!: RewardRow;
  daily!: RewardRow;
  oldLine!: Node;
  oldPrice!: Label;
  price!: Label;
  priceLine!: Node;
  buyButton!: Node;
  bought!: Node;
  private giftId?: number;

  /** Begins with the gift of that key: whoever lacks something comes for its own. */
  override init(_place?: unknown, giftId?: number): void {
    this.giftId = giftId;
  }

  override start(): void {
    const { openDays, level } = gameRoleDataManager.roleVo;
    // A gift appears once the role has reached both its days and its level; a limit that is not
    // given counts as 0 and keeps nobody out.
    const gifts = modelData
      .getChargesByType(RESOURCE_GIFT)
      .filter(({ days = 0, levelLimits = 0 }) => openDays >= days && level >= levelLimits)
      .toSorted((a, b) => a.order - b.order);
    const tabs = gifts.map(({ id, name, icon }) => ({
      type: id,
      caption: name,
      icon,
      // The dot follows the daily reward alone. A one-time reward that still waits does not light
      // it.
      dot: () => this.stateOf(id).daily === Claim.Ready,
    }));
    // If no gift has the wanted key, the first in order is chosen. With no gifts the choice stays
    // undefined, and draw finds nothing to show.
    this.strip.show(tabs, (gifts.find(({ giftOneId }) => giftOneId === this.giftId) ?? gifts[0])?.id);
    super.start();
  }

  private get told() {
    // The empty record is stored and not just returned, because claim writes its log into this
    // same object; a throwaway one would lose the mark.
    activeData.serverData.rechargeInfo ??= {};
    return activeData.serverData.rechargeInfo;
  }
  private stateOf(id: number) {
    return giftState(id, this.told, timeUtil.getCurTime());
  }
  private get gift(): ChargeRow | undefined {
    return modelData.getChargesById(this.strip.chosen ?? 0);
  }

  draw(): void {
    const { gift } = this;
    if (!gift) return;
    const { resDays = 0, firstRewards, monthCardRewards, oldPrice = 0, price } = gift;
    const { first, daily, isRunning, end } = this.stateOf(gift.id);
    this.strip.refresh();
    this.first.show({ text: Lang[103062], rewards: firstRewards, state: first });
    // While the gift runs, the line counts down the time that is left; before a purchase it tells
    // how many days the gift will last.
    this.daily.show({
      text: Lang[103063],
      progress: isRunning
        ? format(Lang[100492], timeUtil.getlesstime(end - timeUtil.getCurTime()))
        : format(Lang[103140], resDays),
      rewards: monthCardRewards,
      state: daily,
    });
    // The old price needs to exist and the gift to be for sale, otherwise a comparison would stand
    // beside no price.
    this.oldLine.active = oldPrice > 0 && !isRunning;
    this.oldPrice.string = yuan(oldPrice);
    this.price.string = yuan(price);
    this.priceLine.active = !isRunning;
    this.buyButton.active = !isRunning;
    this.bought.active = isRunning;
  }

  buy(): void {
    if (this.gift) pay(this, this.gift, undefined, { done: Lang[100405] });
  }

  claimFirst(): void {
    this.claim('getResGiftsFirstReward', 'resGiftFirstLog');
  }
  claimDaily(): void {
    this.claim('getResGiftsReward', 'resGiftLog');
  }

  /**
   * Both rewards go the same way and differ in command and log. The log is a comma-separated text
   * of gift ids, so adding the id marks just the chosen gift as taken.
   */
  private claim(
    command: 'getResGiftsReward' | 'getResGiftsFirstReward',
    log: 'resGiftLog' | 'resGiftFirstLog',
  ): void {
    const id = this.strip.chosen;
    if (!id) return;
    act(
      this,
      {
        send: [command, { id }],
        ok: ({ itemVoList }) => {
          this.told[log] = addId(this.told[log], id, ',');
          activeData.look('refresh_3');
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
        // It may have been taken by a press whose answer was lost
        failed: () => activeData.askServerData(),
        toasts: { [-1]: Lang[100479], [-2]: Lang[100369] },
      },
      id,
    );
  }
}
