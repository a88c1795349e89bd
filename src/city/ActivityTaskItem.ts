import globalManager from '~/data/globalManager';
import type { Claim } from '~/data/kit/ladder';
import type TaskVo from '~/data/vo/TaskVo';
import { type BoxKind, RewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

interface Boxes {
  array: readonly TaskVo[];
  /** An event fills the boxes with one reward more. */
  isOpen: boolean;
}

/** A box of the day's liveness. */
export default class ActivityTaskItem extends RewardBox {
  init(index: number, { array, isOpen }: Boxes): void {
    const task = array[index];
    this.node.active = !!task;
    if (!task) return;
    const { taskId, status, xmlInfo } = task;
    const rewards = xmlInfo.award.split(',').slice(0, isOpen ? undefined : -1);
    const box = {
      at: xmlInfo.finishNum,
      state: status as Claim,
      rewards: rewards.join(),
      kind: isOpen ? 'red' : ((index + 1) as BoxKind),
    } as const;
    // The panel draws its boxes anew once the task is claimed
    this.offer(box, () => globalManager.getTaskReward(taskId), Lang[102197]);
  }

  onclick(): void {
    this.tap();
  }
}
