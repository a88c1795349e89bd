/*
 * Lists the altar's tasks on two tabs, today's and those missed yesterday, and lets the player go
 * to a task, claim it or buy it back. Choosing a tab sorts the list by status, while later redraws
 * keep the rows where they are. Claiming and buying back end in the same step, which writes the
 * result into `altarData` so that the next draw reads it.
 */
import { Claim } from '~/data/kit/ladder';
import { onNewDay } from '~/data/server/newDay';
import altarData from '~/data/stores/altarData';
import tasksJump from '~/data/TasksJump';
import { Component, type Node, type ToggleGroup } from '~/engine';
import type { TaskVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type AltarTaskItem from './AltarTaskItem';

/** What can be done stands first, what is done last. */
const order = [Claim.Ready, Claim.Below, Claim.Taken] as number[];

/** The day's building, and what of yesterday's can be bought back. */
export default class AltarTask extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  list!: tableView<AltarTaskItem>;
  empty!: Node;
  isToday = true;
  private callback?: () => void;

  init(callback?: () => void): void {
    this.callback = callback;
  }
  start(): void {
    this.choose(undefined, 1);
    // The answer may come after the panel is closed, so it draws only while it is valid.
    onNewDay(this, () => altarData.ask(() => this.isValid && this.draw()));
  }
  afterClose(): void {
    this.callback?.();
  }

  choose(_touch: unknown, tab: number): void {
    commonUtil.resetToggleState(2, this.tabs, tab);
    this.isToday = tab === 1;
    const array = altarData.tasksOf(this.isToday);
    // Ranks by position in `order`, not by the number of the status.
    array.sort((a, b) => order.indexOf(a.status) - order.indexOf(b.status));
    this.empty.active = !array.length;
    this.list.show({ array, fatherUI: this });
    // The second dot belongs to yesterday's tab and shows whichever tab is open.
    this.dots[1]!.active = altarData.hasMissed;
  }

  /** Each row keeps its place while it is looked at. */
  draw(): void {
    const shown = (this.list.getData().array as TaskVo[]).map(({ taskId }) => taskId);
    const tasks = altarData.tasksOf(this.isToday);
    // With 5, 3, 8 on the list, a claimed 3 stays in the middle, though `choose` would put it
    // last. A task that wasn't shown gets -1 and comes first.
    const array = tasks.toSorted((a, b) => shown.indexOf(a.taskId) - shown.indexOf(b.taskId));
    this.empty.active = !array.length;
    this.list.renew({ array, fatherUI: this });
    this.dots[1]!.active = altarData.hasMissed;
  }

  go(id: number): void {
    const row = altarData.getAltarTaskById(id);
    if (row) tasksJump.taskJump(row.logicType, row.logicParam, () => gameContext.closePanel(this.node));
  }

  /**
   * Books a finished task in the store: its status becomes taken and its `castValue` is added to
   * the altar's experience. The level isn't touched here.
   */
  private built(id: number): void {
    const { altarInfo, taskList } = altarData;
    const task = taskList.find(({ taskId }) => taskId === id);
    if (task) altarData.updateAlterTask([{ ...task, status: Claim.Taken }]);
    if (altarInfo) altarInfo.exp += altarData.getAltarTaskById(id)?.castValue ?? 0;
    // The answer may come when the altar is closed already
    gameContext.mainCity?.refreshAltarsRed?.();
  }
  claim(taskId: number): void {
    act(
      this,
      {
        send: ['getAltarTaskReward', { taskId }],
        ok: () => this.built(taskId),
        // `draw` and not `choose`, so the row doesn't jump away under the finger.
        redraw: () => this.draw(),
        toasts: { other: Lang[100139] },
      },
      taskId,
    );
  }
  recover(taskId: number): void {
    act(
      this,
      {
        diamonds: altarData.getAltarTaskById(taskId)?.recover,
        send: ['recoverAltarTask', { taskId }],
        ok: () => {
          uicreator.showToast(Lang[100619]);
          this.built(taskId);
        },
        redraw: () => this.draw(),
        toasts: { [-2]: Lang[100324] },
      },
      taskId,
    );
  }
}
