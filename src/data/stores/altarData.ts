import { good } from '~/net/good';
import type { getAltarInfoBack, TaskVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { Claim, claimOf } from '../kit/ladder';
import modelData from '../modelData';
import type { AltarLevelRow, AltarTaskRow } from '../rows';

const LAST = 10;

/** The altar that a role builds through the month. */
class AltarData {
  /** What was told last: it stays until the next answer is there. */
  altarInfo?: getAltarInfoBack;
  taskList: TaskVo[] = [];

  /** Calls when the altar is known: at once, or with the server's answer. */
  getAltarInfoRequest(known?: () => void): void {
    if (this.altarInfo) known?.();
    else this.ask(known);
  }
  /** Asks anew: after a box was taken, and on a new day. */
  ask(known?: () => void): void {
    serviceProxy.getAltarInfo(
      good(body => {
        this.altarInfo = body;
        this.taskList = [...(body.taskList ?? [])];
        gameContext.mainCity?.refreshAltarsRed?.();
        known?.();
      }),
    );
  }

  /** Tasks that have come further; one that is new stands last. */
  updateAlterTask(tasks: readonly TaskVo[] = []): void {
    for (const task of tasks) {
      const isKnown = this.taskList.some(({ taskId }) => taskId === task.taskId);
      this.taskList = isKnown
        ? this.taskList.map(one => (one.taskId === task.taskId ? task : one))
        : [...this.taskList, task];
    }
  }
  removeTaskById(id: number): void {
    const at = this.taskList.findIndex(({ taskId }) => taskId === id);
    if (at >= 0) this.taskList.splice(at, 1);
  }

  /** The row of a theme and level; the last level has the boxes and casts of the one before. */
  getAltarVo(type: number, level: number): AltarLevelRow | undefined {
    return this.rowOf(type, Math.min(level, LAST - 1));
  }
  getNextExp(type: number, level: number): number {
    return this.rowOf(type, Math.min(level + 1, LAST))?.exp ?? 0;
  }
  /** What opens the two boxes of a level. */
  getBoxExp(type: number, level: number): { box1exp: number; box2exp: number } | undefined {
    const row = this.getAltarVo(type, level);
    return row && { box1exp: row.box1Exp, box2exp: row.box2Exp };
  }
  private rowOf(type: number, level: number): AltarLevelRow | undefined {
    return Object.values(modelData.getAltarLevels() ?? {}).find(
      row => row.type === type && row.level === level,
    );
  }
  getAltarTaskById(id: number): AltarTaskRow | undefined {
    return modelData.getAltarTask()?.[id];
  }

  /** How the two boxes stand. */
  get boxes(): Claim[] {
    const { altarInfo } = this;
    const needs = altarInfo && this.getBoxExp(altarInfo.type, altarInfo.level);
    if (!needs) return [Claim.Below, Claim.Below];
    const { exp, box1, box2 } = altarInfo;
    return [claimOf(exp, needs.box1exp, !!box1), claimOf(exp, needs.box2exp, !!box2)];
  }

  /** The tasks of today, or those of yesterday that can be bought back. */
  tasksOf(isToday: boolean): TaskVo[] {
    return this.taskList.filter(({ taskId }) => {
      const index = this.getAltarTaskById(taskId)?.index;
      return !!index && (index === this.altarInfo?.taskIndex) === isToday;
    });
  }
  /** Yesterday's left something to make up for. */
  get hasMissed(): boolean {
    return this.tasksOf(false).some(({ status }) => !status);
  }
  /** On the city's button. */
  get hasDot(): boolean {
    return this.hasMissed || this.boxes.includes(Claim.Ready);
  }
}

export default new AltarData();
