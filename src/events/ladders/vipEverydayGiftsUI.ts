/*
 * Builds one row for each VIP level that has a daily gift and compares it with the player's level
 * and the log of gifts already taken. The log lives in `welfareData`: `start` fetches it again,
 * and a claim adds to it before the list is redrawn.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim, claimOf, shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import welfareData from '~/data/stores/welfareData';
import type EventHub from '~/events/hub/EventHub';
import TabPage from '~/events/hub/TabPage';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { claimReward } from './claimReward';

/** A gift each day for every VIP level that was reached. */
export default class vipEverydayGiftsUI extends TabPage {
  gifts!: RewardList;

  /** The hub comes second. */
  override init(_place?: unknown, hub?: EventHub): void {
    super.init(hub);
  }

  override start(): void {
    super.start();
    // Another day may have begun
    serviceProxy.getWelfareRecord(
      good(body => {
        welfareData.initFirst(body);
        if (this.isValid) this.draw();
      }),
    );
  }

  protected draw(): void {
    this.time?.untilMidnight();
    const { vipLv: reached } = gameRoleDataManager.roleVo;
    const gifts = Object.values(modelData.getVIPsAll())
      .filter(({ vipDailyGift }) => vipDailyGift)
      .map(({ vipLv, vipDailyGift: rewards }) => {
        // The log is searched with `includes`, which compares strictly: a text "3" would not match
        // the number 3.
        const id = Number(vipLv);
        // For a player at level 3, gift 3 is ready until it is in the log, and gift 4 is below and
        // names the level it asks for.
        const state = claimOf(reached, id, welfareData.vipDailyGiftLog.includes(id));
        const progress = state === Claim.Below ? format(Lang[103137], id) : '';
        return { id, text: `VIP${id} 每日礼包`, progress, rewards, state, claim: () => this.take(id) };
      });
    showInPlace(this.gifts, shownOrder(gifts));
  }

  private take(id: number): void {
    const taken = () => {
      // `claimReward` also calls this when the server says the gift was taken before, so the id
      // may be in the log already; the set keeps it single.
      welfareData.vipDailyGiftLog = [...new Set([...welfareData.vipDailyGiftLog, id])];
      welfareData.refresh_20();
    };
    claimReward(this, ['getVipDailyGift', { id }], id, taken, () => this.draw());
  }
}
