/*
 * Draws one row of the task list and passes its taps on to the `AltarTask` that owns the list,
 * with the id of the task it shows. Which button or mark stands there depends on the tab and on
 * the status of the task.
 */
import { Claim } from '~/data/kit/ladder';
import altarData from '~/data/stores/altarData';
import type { Label, Node } from '~/engine';
import type { TaskVo } from '~/net/messages.generated';
import { writePrice } from '~/ui/kit/costs';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import type AltarTask from './AltarTask';

/** A task that builds the altar. */
export default class AltarTaskItem extends viewCell {
  text!: Label;
  reward!: Label;
  progress!: Label;
  price!: Label;
  goButton!: Node;
  claimButton!: Node;
  recoverNode!: Node;
  done!: Node;
  bought!: Node;
  private id = 0;
  private panel!: AltarTask;

  init(index: number, { array, fatherUI }: ListData<TaskVo> & { fatherUI: AltarTask }): void {
    const task = array[index];
    const row = task && altarData.getAltarTaskById(task.taskId);
    // A place without a task, or with a task that has no row, is hidden and keeps its former id
    // and panel.
    this.node.active = !!row;
    if (!row) return;
    Object.assign(this, { id: task.taskId, panel: fatherUI });
    const { isToday } = fatherUI;
    const isTaken = task.status === Claim.Taken;
    this.text.string = row.describe;
    this.reward.string = `${Lang[100616]}${Lang[100618]}${row.castValue}`;
    this.progress.string = `${Lang[100367]}${task.curValue}/${row.finishNum}`;
    writePrice(this.price, row.recover);
    this.goButton.active = isToday && !task.status;
    this.claimButton.active = isToday && task.status === Claim.Ready;
    this.done.active = isToday && isTaken;
    // Yesterday's tasks can be bought back whether they were unfinished or finished but never
    // claimed; only a taken one shows `bought` instead.
    this.recoverNode.active = !isToday && !isTaken;
    this.bought.active = !isToday && isTaken;
  }

  go(): void {
    this.panel.go(this.id);
  }
  claim(): void {
    this.panel.claim(this.id);
  }
  recover(): void {
    this.panel.recover(this.id);
  }
}
