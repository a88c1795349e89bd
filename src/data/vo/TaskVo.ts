import modelData from '~/data/modelData';
import type { TaskRow } from '~/data/rows';
import type { TaskRecord } from './records';

/** How far the player is with one task. */
export default class TaskVo {
  taskId = 0;
  /** 0 going on, 1 done, 2 reward taken. */
  status = 0;
  curValue = 0;
  beginTime = 0;
  /** Row of the task, or of the function that it opens. */
  xmlInfo!: TaskRow;

  /** Tasks of an event of its own have no row among the tasks. */
  init(record: TaskRecord, withoutRow = false): void {
    this.updateData(record);
    if (!withoutRow) this.xmlInfo = modelData.getTasksById(record.taskId)!;
  }

  updateData(record: TaskRecord): void {
    this.taskId = record.taskId;
    this.status = record.status ?? 0;
    this.curValue = record.curValue ?? 0;
    this.beginTime = record.beginTime ?? 0;
  }
}
