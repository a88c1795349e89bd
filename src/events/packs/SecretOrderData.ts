import { type Column, columnsReady, isTaken, Label, PASS, takeColumn } from '~/data/events/pass';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import EventStore from '~/events/hub/EventStore';
import type { getPermitInfoBack, TaskVo, updateRechargeActivity } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';

/** The pass, as the server tells it. */
class SecretOrder extends EventStore<'getPermitInfo'> {
  get activityInfo(): Partial<getPermitInfoBack> {
    return this.told;
  }

  /** On the last level tasks bring nothing more. */
  private waits(label: number): boolean {
    const { level = 0, taskList = [] } = this.told;
    if (modelData.getSecretOrderByLv(level)?.exp === 0) return false;
    return taskList.some(
      ({ taskId, status }) => status === Claim.Ready && modelData.getSecretOrderTask(taskId, label),
    );
  }

  /** Dots: a level's reward, a task, one of the day, one of the season, a level's reward again. What was paid leads nowhere. */
  get redList(): boolean[] {
    const hasReward = columnsReady(this.told, modelData.getSecretOrder()).length > 0;
    const [day, season] = [Label.DAY, Label.SEASON].map(label => this.waits(label));
    return [hasReward, day || season, day, season, hasReward, false] as boolean[];
  }

  getStateByLv(level: number, column: Column): boolean {
    return isTaken(this.told, level, column);
  }
  addLog(level: number, column: Column): void {
    this.note({ log: takeColumn(this.told.log, level, column) });
  }

  updateTask(task?: TaskVo, _isPush = false): void {
    const { taskList } = this.told;
    if (task && taskList)
      this.note({ taskList: taskList.map(one => (one.taskId === task.taskId ? task : one)) });
  }
  updateTotal({ total }: Pick<updateRechargeActivity, 'total'>): void {
    if (this.told.taskList) this.note({ chargeMoney: total });
  }

  override changed(): void {
    super.changed();
    gameContext.mainCity?.controlAllActive?.refreshGatePassActivityRed?.();
  }
}

export default new SecretOrder('getPermitInfo', PASS);
