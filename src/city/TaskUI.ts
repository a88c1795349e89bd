/*
 * Shows one of two task lists, and with the first also the liveness bar and its boxes. init stores
 * the tab and the closing callback, then start registers the panel in taskData and draws.
 * Switching tabs draws afresh, while refreshList reloads the list in place after a change. The
 * registration ends in afterClose.
 */
import { shownOrder } from '~/data/kit/ladder';
import activeData from '~/data/stores/activeData';
import taskData from '~/data/stores/TaskData';
import type TaskVo from '~/data/vo/TaskVo';
import { Component, type Label, type Node, type ProgressBar, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { shareAt } from '~/ui/kit/BoxBar';
import { closeUp } from '~/ui/list/closeUp';
import type tableView from '~/ui/list/tableView';
import { fillTo } from '~/ui/motion/feel';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ActivityTaskItem from './ActivityTaskItem';
import type TaskItem from './TaskItem';

/** Fills the boxes of liveness with one reward more. */
const FULLER_BOXES = 56;
/** Where the bar stands at some liveness: the boxes lie at its points. */
export const LIVENESS_BAR = [
  [90, 0.2],
  [160, 0.42],
  [240, 0.63],
  [320, 0.87],
  [440, 1],
] as const;

/** The day's tasks with their boxes, and the achievements. */
export default class TaskUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  pages: Node[] = [];
  lists: tableView<TaskItem>[] = [];
  liveness!: Label;
  bar!: ProgressBar;
  boxes: ActivityTaskItem[] = [];
  /** 0 the day's tasks, 1 achievements. */
  tab = 0;
  private closed?: () => void;

  init(closed?: () => void, tab = 0): void {
    Object.assign(this, { closed, tab });
  }

  start(): void {
    taskData.taskUI = this;
    this.show();
  }

  private show(): void {
    commonUtil.resetToggleState(this.pages.length, this.tabs, this.tab + 1);
    this.pages.forEach((page, i) => {
      page.active = i === this.tab;
    });
    this.fill(true);
    this.refreshRed();
  }

  choose(_toggle: unknown, number: number): void {
    // Toggles count from 1 and tabs from 0, so number 2 means tab 1. A press on the tab already
    // shown draws nothing.
    if (number - 1 === this.tab) return;
    this.tab = number - 1;
    this.show();
  }

  private get tasks(): TaskVo[] {
    // bubbling works on a copy, so the array that the store returned keeps its order.
    const tasks = taskData.bubbling([
      ...(this.tab ? taskData.getAchievementTask() : taskData.getdailyTask()),
    ]);
    return shownOrder(tasks.map(task => ({ task, state: taskData.stateOf(task) }))).map(({ task }) => task);
  }

  private fill(isNew = false): void {
    const list = this.lists[this.tab]!;
    const data = { array: this.tasks, listUI: this };
    if (isNew) list.show(data);
    else {
      // Read before reload puts in the new data, since closeUp needs the old rows beside the new.
      const before = list.getData().array;
      list.reload(data);
      closeUp(list, before, data.array);
    }
    if (!this.tab) this.fillBoxes(isNew);
  }

  private fillBoxes(isNew: boolean): void {
    const array = taskData.getactiveTask();
    // The last entry's curValue serves as the liveness; with no entries it is 0.
    const value = array.at(-1)?.curValue ?? 0;
    this.liveness.string = format(Lang[102212], value).trim();
    const share = shareAt(value, LIVENESS_BAR);
    // A fresh page sets the bar at once; a refresh leaves the change to fillTo.
    if (isNew) this.bar.progress = share;
    else fillTo(this.bar, share);
    // A missing activity or a downTime of 0 or less counts as not open.
    const isOpen = (activeData.getInfoByType(FULLER_BOXES)?.downTime ?? 0) > 0;
    this.boxes.forEach((box, i) => void box.init(i, { array, isOpen }));
  }

  /** Something has become of a task. */
  refreshList(): void {
    this.fill();
    this.refreshRed();
  }

  refreshRed(): void {
    this.refreshRed0();
    this.refreshRed1();
  }
  refreshRed0(): void {
    this.dots[0]!.active = taskData.judgeRedDaliy();
  }
  refreshRed1(): void {
    this.dots[1]!.active = taskData.judgeRedAchi();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }

  afterClose(): void {
    // Another panel may have registered itself meanwhile, and its entry must survive the closing
    // of this one.
    if (taskData.taskUI === this) taskData.taskUI = undefined;
    this.closed?.();
    gameContext.mainCity?.showTask?.();
  }
}
