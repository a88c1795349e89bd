import type { Classes } from '~/modules.generated';
import gameContext from '~/ui/gameContext';
import utils from '~/ui/tools/utils';
import attrData from '../attr/AttrData';
import gameRoleDataManager from '../gameRoleDataManager';
import { midnight } from '../kit/days';
import { Claim } from '../kit/ladder';
import { order, up } from '../kit/order';
import { Store } from '../kit/store';
import { readIds } from '../kit/textLists';
import modelData from '../modelData';
import type { FunctionOpenRow } from '../rows';
import { stores } from '../stores';
import timeUtil from '../timeUtil';
import type { TaskRecord } from '../vo/records';
import TaskVo from '../vo/TaskVo';

/** Tasks that count the player's power, and the help that the team gets; the client judges both. */
const POWER = 11;
const HELP = 13;
/** Up to here the tasks lead a new player by the hand. */
export const LAST_GUIDED = 1012;
/** Leads to the first title. */
export const OFFICER_TASK = 1011;
const DAILY_FROM = 24;
/** What is told as done or not, without a count: stages and titles. */
export const UNCOUNTED = new Set([24, 18]);

enum Kind {
  ordinary,
  daily,
  box,
  functionOpen,
  officer,
  achievement,
}

/** A function that opens, with its task. */
export interface FunctionTask {
  taskInfo: TaskVo;
  xmlInfo: FunctionOpenRow;
}

const role = () => gameRoleDataManager.roleVo;
const byId = order<TaskVo>(up(task => task.taskId));
/** What can be claimed first, then what is still to come, then what was claimed. */
const byUse = order<FunctionTask>(
  up(({ taskInfo }) => [1, 0, 2][taskInfo.status]),
  up(({ xmlInfo }) => xmlInfo.finishNum),
  up(({ xmlInfo }) => xmlInfo.days),
);

const tasks = new Store<TaskVo, TaskRecord>({
  key: task => task.taskId,
  keyOf: record => record.taskId,
  make(record) {
    const task = new TaskVo();
    task.init(record);
    return task;
  },
  change: (task, record) => task.updateData(record),
});

/** The player's tasks: main line, daily, achievements, opening functions, promotion, and those against time. */
class TaskData {
  /** All, in the order of their arrival. */
  readonly taskList = tasks.list;
  ordinaryTask: TaskVo[] = [];
  dailyTask: TaskVo[] = [];
  /** Boxes of the day's liveness; the last one's value is the day's total. */
  activeTask: TaskVo[] = [];
  funcOpenTask: TaskVo[] = [];
  officeTask: TaskVo[] = [];
  achievementTask: TaskVo[] = [];
  /** Against time; rows of a table of their own. */
  timeLimitTaskList: TaskRecord[] = [];

  /** Seconds; -1 until known. */
  lastShareTime = -1;
  lastLoginTime = -1;
  thisLoginTime = -1;

  /** The bar of the city that shows the main line. */
  newTask?: Classes['NewTask'];
  /** The list of tasks, while it is open. */
  taskUI?: { refreshList(): void };
  /** The main line went on; the bar doesn't know yet. */
  private hasNewLine = false;
  private hasOfficerTask = false;
  /** A function has opened, or its reward was taken. */
  private hasOpening = false;

  // What the server tells

  initTaskList(list: readonly TaskRecord[] = []): void {
    tasks.fill();
    this.updataTaskList(list);
  }

  addOneTask(record: TaskRecord): void {
    const task = tasks.add(record);
    if (task?.xmlInfo?.type === Kind.ordinary && (task.status || task.taskId > LAST_GUIDED))
      this.hasNewLine = true;
    if (task?.xmlInfo?.type === Kind.officer) this.hasOfficerTask = true;
    if (task?.xmlInfo?.type === Kind.functionOpen) this.hasOpening = true;
  }

  updataTaskList(list: readonly TaskRecord[] = [], quiet = false): void {
    for (const record of list) this.addOneTask(record);
    if (!quiet) this.selectTask();
  }

  /** A task was claimed: the main line and achievements go, others stay as claimed. */
  deleateTaskById(id: number, quiet = false): void {
    const task = tasks.find(id);
    const kind = task?.xmlInfo?.type;
    if (kind === Kind.ordinary || kind === Kind.achievement) tasks.remove(id);
    else if (task) task.status = 2;
    if (!quiet) this.selectTask();
  }

  updataFuncOpenList({ taskId, status }: Pick<TaskRecord, 'taskId' | 'status'>): void {
    const task = this.funcOpenTask.find(one => one.taskId === taskId);
    if (task) task.status = status ?? 0;
  }

  /** Sorts all tasks into their lists and tells the city what changed. */
  selectTask(): void {
    const lists: TaskVo[][] = [[], [], [], [], [], []];
    for (const task of tasks.list) {
      const row = task.xmlInfo;
      if (!row) continue;
      if (row.logicType === POWER && !task.status) {
        task.curValue = role().capacity;
        if (task.curValue >= row.finishNum) task.status = 1;
      }
      if (row.type === Kind.functionOpen && role().openDays < (row.days ?? 0)) task.status = 0;
      lists[row.type]?.push(task);
    }
    this.ordinaryTask = lists[Kind.ordinary]!;
    this.dailyTask = lists[Kind.daily]!;
    this.activeTask = lists[Kind.box]!;
    this.funcOpenTask = lists[Kind.functionOpen]!;
    this.officeTask = lists[Kind.officer]!;
    this.achievementTask = lists[Kind.achievement]!;

    if (this.newTask && this.hasNewLine) {
      this.hasNewLine = false;
      this.newTask.refreshGuide();
    }
    const hub = gameContext.mainCity;
    if (this.dailyTask.length || this.activeTask.length || this.achievementTask.length)
      hub?.refreshDayTaskRed?.();
    if (this.hasOfficerTask) hub?.refreshOfficerRed?.();
    if (this.hasOpening) {
      this.hasOpening = false;
      hub?.functionOpenRed?.();
    }
    this.taskUI?.refreshList();
  }

  // How far a task is

  /** Whether it is done, with both numbers as they are shown; false for an unknown task. */
  judgeTaskState(id: number): { isTaskOk: boolean; taskCount: string; finishNum: string } | false {
    const task = tasks.find(id);
    if (!task?.xmlInfo) return false;
    const { logicType, finishNum } = task.xmlInfo;
    const places = logicType === POWER ? 2 : 0;
    let value = Number(task.curValue) || 0;
    let isTaskOk = task.status === 1;
    if (logicType === POWER) {
      value = role().capacity;
      isTaskOk = value >= finishNum;
    } else if (logicType === HELP) {
      value = helpPercent();
      isTaskOk = value >= finishNum;
    }
    return {
      isTaskOk,
      taskCount: utils.convertMoneyNum2Str(value, places),
      finishNum: utils.convertMoneyNum2Str(finishNum, places),
    };
  }

  isOk = (task: TaskVo): boolean => {
    const state = this.judgeTaskState(task.taskId);
    return state ? state.isTaskOk : false;
  };

  /** Whether its reward is taken, ready or still to be earned. */
  stateOf(task: TaskVo): Claim {
    if (task.status === Claim.Taken) return Claim.Taken;
    return this.isOk(task) ? Claim.Ready : Claim.Below;
  }

  // Lists

  getTasksInfoById = tasks.find;
  getOfficeTaskInfoById = tasks.find;
  getdailyTask = (): TaskVo[] => this.dailyTask;
  getAchievementTask = (): TaskVo[] => this.achievementTask;
  getactiveTask = (): TaskVo[] => this.bubbling(this.activeTask);
  getRecommendedItem = (): TaskVo[] => this.bubbling(this.ordinaryTask).slice(0, 1);
  getcompleteTask = (): TaskVo[] => this.ordinaryTask.filter(task => task.status === 1);

  bubbling(list: TaskVo[]): TaskVo[] {
    return list.sort(byId);
  }

  funcOpenList(): FunctionTask[] {
    return this.funcOpenTask.flatMap(taskInfo => {
      const xmlInfo = modelData.getFunctionOpen(taskInfo.taskId);
      return xmlInfo ? [{ taskInfo, xmlInfo }] : [];
    });
  }

  funcOpenRunkByStatusAndTaskId(): FunctionTask[] {
    return this.funcOpenList().sort(byUse);
  }

  /** The main line has led the player to the road of titles. */
  isOfficerOpen(): boolean {
    const task = this.ordinaryTask.at(-1);
    return role().title > 0 && (!task || task.taskId >= OFFICER_TASK);
  }

  // Red dots

  whichCanRecive(): boolean {
    return this.funcOpenTask.some(task => task.status === 1);
  }

  /** The first task of the list that can be claimed, alone in a list. */
  judgeTaskListCanGet(list: readonly TaskVo[]): number[] {
    const task = list.find(one => one.status !== 2 && this.isOk(one));
    return task ? [task.taskId] : [];
  }

  judgeRedDaliy(): boolean {
    return [this.dailyTask, this.activeTask].some(list => this.judgeTaskListCanGet(list).length > 0);
  }

  judgeRedAchi(): boolean {
    return this.judgeTaskListCanGet(this.achievementTask).length > 0;
  }

  judgeRedAll(): boolean {
    return role().level >= DAILY_FROM && (this.judgeRedDaliy() || this.judgeRedAchi());
  }

  /** A task of the present title can be claimed, or all are and the next title waits. The last one leads nowhere. */
  judgeOfficerTask(): boolean {
    if (role().title >= modelData.getTitlesLong()) return false;
    const states = readIds(modelData.getTitlesById(role().title)?.taskCondition).map(id => {
      const task = tasks.find(id);
      return task ? this.stateOf(task) : Claim.Below;
    });
    return (
      states.includes(Claim.Ready) || (states.length > 0 && states.every(state => state === Claim.Taken))
    );
  }

  refreshzhaoxiangred(): boolean {
    const { count, most } = role().getPrestige();
    return most > 0 && count >= most && !!stores.WildBossData?.zhengzhaoData?.length;
  }

  // Times

  getlastShareTime(seconds: number): void {
    this.lastShareTime = seconds;
  }

  getlastLoginTime(seconds: number): void {
    this.lastLoginTime = seconds;
  }

  getThisLoginTime(): void {
    this.thisLoginTime = timeUtil.getCurTime();
  }

  /** The first login of the day. */
  judgeIsFirstInGame(): boolean {
    return (
      this.lastLoginTime <= 0 ||
      role().new ||
      midnight(this.lastLoginTime) !== midnight(timeUtil.getCurTime())
    );
  }

  // Tasks against time

  /** Takes a new list, or a change to one task. */
  updateDataLimitTask(
    list: readonly TaskRecord[] | undefined,
    _mode?: number,
    task?: TaskRecord,
    claimed?: boolean,
  ): void {
    if (list) {
      const bar = gameContext.mainCity?.controlAllActive;
      this.buildCrossTaskVo(list, () => bar?.updataCrossDayTask?.());
      return;
    }
    if (!task?.taskId) return;
    const held = this.timeLimitTaskList.find(one => one.taskId === task.taskId);
    if (!held) this.buildCrossTaskVo([task]);
    else if (claimed) held.status = 2;
    else if (role().title === modelData.getTimeLimitTaskById(task.taskId)?.finishNum) held.status = 1;
  }

  buildCrossTaskVo(list: readonly TaskRecord[], done?: () => void): void {
    this.timeLimitTaskList = list.map(task => ({ ...task }));
    const [first] = this.timeLimitTaskList;
    if (first) {
      const { finishNum = Number.POSITIVE_INFINITY } = modelData.getTimeLimitTaskById(first.taskId) ?? {};
      first.curValue = role().title;
      first.status = role().title >= finishNum ? 1 : 0;
    }
    done?.();
  }
}

/** What assistants add to the team, in percent. */
function helpPercent(): number {
  const rate = Number(attrData.getHelpAttr(attrData.buildTeamVo())) || 0;
  return Math.ceil(rate * 10_000) / 100;
}

export type { TaskData };
export default new TaskData();
