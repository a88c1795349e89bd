import { ladders } from '~/data/events/ladders';
import { moneyTasks } from '~/data/events/seasons';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import Lottery from '~/draws/Lottery';
import SeasonData from '~/events/holiday/SeasonData';
import type { getNationalDayInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';

/** Tabs of the hub that tell of something waiting. */
export const Tab = { LOGIN: 1, TASKS: 4, PAID: 5, LOTTERY: 6 } as const;

const MERGE = 76;
const { spending: SPENDING } = moneyTasks.merge;

/** What the server tells of the week after servers were merged. */
class MergeServerActivityData extends SeasonData {
  readonly lottery = new Lottery(MERGE, () => this.changed());

  protected override waiting() {
    return { ...super.waiting(), [Tab.LOTTERY]: () => this.lottery.isReady };
  }

  /** The lottery answers by itself. */
  override take(body: Partial<getNationalDayInfoBack>): void {
    super.take(body);
    if (activeData.judgeActiveOnByType(MERGE)) this.lottery.load();
  }

  /** Diamonds were spent; the server doesn't tell how far that task is. */
  updateConsumeTotal(spent: number): void {
    const target = modelData.getMergeServerActivityById(SPENDING)?.param ?? 0;
    const task = this.told.taskList?.find(({ taskId }) => taskId === SPENDING);
    if (task?.status !== Claim.Below) return;
    const curValue = Math.min(target, task.curValue + spent);
    this.updateTask([{ ...task, curValue, status: curValue >= target ? Claim.Ready : Claim.Below }]);
  }

  protected lightCity(): void {
    gameContext.mainCity?.controlAllActive?.refreshMergeActivityRed?.();
  }
}

export default new MergeServerActivityData({
  question: 'getMergerServerInfo',
  event: MERGE,
  rows: kind => modelData.getMergeServerActivityByType(kind),
  ladder: ladders.mergePaid,
  tabs: Tab,
});
