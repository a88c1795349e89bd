/*
 * Lists the tasks of a week by joining what the server told of each with its row in the table.
 * draw makes an entry of each pair, with progress, time left, a claim and a way to where it is
 * done. A claim loads the store again and then draws, so the list follows the server's word on
 * every task.
 */
import { Season } from '~/data/events/seasons';
import { Claim, shownOrder } from '~/data/kit/ladder';
import { keepUpToDate } from '~/data/payments';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import tasksJump from '~/data/TasksJump';
import timeUtil from '~/data/timeUtil';
import TabPage from '~/events/hub/TabPage';
import { claimReward } from '~/events/ladders/claimReward';
import gameContext from '~/ui/gameContext';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import Lang from '~/words/Lang';
import type { SeasonEvent } from './seasons';

const HOUR = 3600;

/** Tasks of a week; each has its own hours. */
export default abstract class SeasonTasks extends TabPage {
  list!: RewardList;
  protected abstract readonly season: SeasonEvent;

  protected override get store() {
    return this.season.store;
  }

  override start(): void {
    super.start();
    keepUpToDate(this, () => this.store.initData());
  }

  protected draw(): void {
    const { event, rows, store, paying, time } = this.season;
    this.time?.of(activeData.getInfoByType(event), time);
    const table = new Map(rows(Season.TASKS).map(row => [row.id, row]));
    const tasks = (store.told.taskList ?? []).flatMap(({ taskId: id, status, curValue, beginTime }) => {
      const row = table.get(id);
      // A task without a row in the table is left out, as flatMap drops the empty array.
      if (!row) return [];
      // The paying task counts in hundredths: 50000 of 50000 is shown as 500/500.
      const unit = id === paying ? 100 : 1;
      // param1 is in hours, the rest in seconds. A task begun at 1000 with 2 hours ends at 8200,
      // so at 8000 it has 200 seconds left. Afterwards it stays at 0, which also takes away its
      // go.
      const left = Math.max(0, beginTime + HOUR * row.param1 - timeUtil.getCurTime());
      return {
        id,
        text: `${row.taskname}：${row.desc}`,
        progress: `(${curValue / unit}/${row.param / unit})`,
        note: status === Claim.Taken ? '' : `${Lang[100361]}${timeUtil.toStr(left)}`,
        rewards: row.reward,
        state: status as Claim,
        claim: () => this.claim(id),
        // What is done after its hours doesn't count
        go: left > 0 ? () => this.go(row.param2) : undefined,
      };
    });
    showInPlace(this.list, shownOrder(tasks));
  }

  /** To where the task is done; the event closes, but for recharging, which opens above it. */
  private go(jump: number): void {
    // A jump of 0 or less names no place and stands for recharging.
    if (jump <= 0) rechargeInfo.choseRecharge();
    else tasksJump.taskJump(jump, undefined, () => gameContext.closePanel(this.node));
  }

  private claim(id: number): void {
    // Nothing is counted on the client here, unlike in claimLogin: initData brings the new state
    // of all tasks.
    const { claim, store } = this.season;
    claimReward(
      this,
      [claim, { type: Season.TASKS, id }],
      id,
      () => store.initData(),
      () => this.draw(),
    );
  }
}
