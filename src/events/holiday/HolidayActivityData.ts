import { isDue, ladders } from '~/data/events/ladders';
import { loginSteps, Season } from '~/data/events/seasons';
import { Claim, canClaim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import EventStore from '~/events/hub/EventStore';
import type { TaskVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';

/** Tabs of the hub that tell of something waiting. */
export const Tab = { LOGIN: 0, PAID: 3, BOSS: 7, TASKS: 8 } as const;

/** Their stages count from a thousand on. */
const STAGES = 1000;

/** What the server tells of the holiday. */
class HolidayActivityData extends EventStore<'getNationalDayInfo'> {
  protected override readonly flags = {
    [Tab.LOGIN]: () => canClaim(loginSteps(modelData.getHolidayActivityByType(Season.LOGIN), this.told)),
    [Tab.PAID]: () => isDue(ladders.holidayPaid, this.told),
    // A boss wakes each day
    [Tab.BOSS]: () => (this.told.bossStage ?? 0) % STAGES < (this.told.days ?? 0),
    [Tab.TASKS]: () => this.told.taskList?.some(({ status }) => status === Claim.Ready),
  };

  /** Something was paid. */
  UpdateTotalRed(total: number): void {
    this.note({ totalRecharge: total });
  }

  /** Tasks have come further. */
  updateTask(tasks: readonly TaskVo[]): void {
    const { taskList = [] } = this.told;
    this.note({ taskList: taskList.map(old => tasks.find(({ taskId }) => taskId === old.taskId) ?? old) });
  }

  override changed(): void {
    super.changed();
    activeData.activeUI?.refreshSelect?.();
    gameContext.mainCity?.controlAllActive?.refreshHolidayActivityRed?.();
  }
}

export default new HolidayActivityData('getNationalDayInfo', 78);
