import { bossState, discountAt, discountsOf, Tab, tabsOf } from '~/data/events/festival';
import { isDue, ladders } from '~/data/events/ladders';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import wildBossData from '~/data/stores/WildBossData';
import EventStore from '~/events/hub/EventStore';
import type { TaskVo, updateRechargeActivity } from '~/net/messages.generated';

/** What the server tells of the festival. Beast and puzzle are told apart from it, and kept in `WildBossData`. */
class CrossActivityData extends EventStore<'getActivityCrossInfo'> {
  protected override readonly flags = {
    [Tab.PUZZLE]: () => wildBossData.goldPigactive,
    [Tab.PAID]: () => isDue(ladders.festivalPaid, this.told),
    [Tab.LOGIN]: () => isDue(ladders.festivalLogin, this.told),
    [Tab.GIFTS]: () =>
      this.told.taskList?.some(({ status }) => status === Claim.Ready) ||
      isDue(ladders.festivalPoints, this.told),
    [Tab.VIP_BOSS]: () => this.boss.state === Claim.Ready,
    [Tab.BEAST]: () => wildBossData.nianActive,
  };

  /** The run of the festival: which tabs and goods it has. */
  get groupId(): number {
    return this.told.groupId ?? 0;
  }
  get activeList(): number[] {
    return tabsOf(this.groupId);
  }

  /** The boss for who has recharged enough, and how he stands. */
  get boss() {
    const { bossIndex = 0, rechargeSum = 0, hp = 0, hpMax = 0 } = this.told;
    const row = modelData.getAllCrossActivityBosss()?.[bossIndex];
    const state = bossState(rechargeSum, row?.needMoney ?? Number.POSITIVE_INFINITY, hp);
    return { row, state, paid: rechargeSum, life: hp, most: hpMax };
  }

  /** Hundredths that gifts cost with the present points, and the least that they ever cost. */
  get discounts(): { now: number; best: number } {
    const levels = discountsOf(this.groupId);
    return { now: discountAt(levels, this.told.priceScore ?? 0), best: levels.at(-1)?.cost ?? 100 };
  }

  /** Tasks have come further. */
  updateTask(tasks: readonly TaskVo[]): void {
    const { taskList = [] } = this.told;
    this.note({ taskList: taskList.map(old => tasks.find(({ taskId }) => taskId === old.taskId) ?? old) });
  }

  /** Something was paid: that counts for the boss, too. */
  updateTotal({ total }: Pick<updateRechargeActivity, 'total'>): void {
    this.note({ total3: total });
    this.initData();
  }

  override changed(): void {
    super.changed();
    wildBossData.refreshMainCityRed();
  }
}

export default new CrossActivityData('getActivityCrossInfo', 30);
