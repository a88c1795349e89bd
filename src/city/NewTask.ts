import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import taskData, { LAST_GUIDED, OFFICER_TASK, UNCOUNTED } from '~/data/stores/TaskData';
import tasksJump from '~/data/TasksJump';
import type TaskVo from '~/data/vo/TaskVo';
import { Component, type Node, type RichText, type Sprite, timers } from '~/engine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** From here on a tap leads straight to the task's place; before, the hand shows the way. */
const FIRST_JUMP = 1008;

/** Its place is a page of the hero panel, to which only the bar leads. */
const LEVEL_TASK = 1009;

/** Where the hand points: at a node, from a side, with a text. */
type Hint = [target: Node | undefined, side: number, text: string];

/** The pointing hand of the first days, where there is one. */
interface Guide {
  addList(panel: object, action: unknown, target: Node | undefined, side?: number, text?: string): void;
  removeList(panel: object): void;
}

/** The city's bar with the task of the main line. */
export default class NewTask extends Component {
  taskT!: RichText;
  awardT!: RichText;
  scroll!: Node;
  /** The title to which the task leads, in place of the scroll. */
  midHint!: Sprite;
  /** Lights up when the reward can be taken. */
  claimable!: Node;

  // What the hand can point at; the city binds them.
  officerNode?: Node;
  generalNode?: Node;
  bagNode?: Node;
  summonNode?: Node;
  fightNode?: Node;
  returnNode?: Node;
  hand?: Node;
  guide?: Guide;

  /** The hand leads on instead of pointing at the bar. */
  private isChecked = false;

  onDestroy(): void {
    if (taskData.newTask === this) taskData.newTask = undefined;
  }

  private get task(): TaskVo | undefined {
    return taskData.ordinaryTask.at(-1);
  }

  /** Draws the task. */
  init(): void {
    const { task } = this;
    this.node.active = !!task;
    if (!task || task.taskId > LAST_GUIDED) this.hideHand();
    const state = task && taskData.judgeTaskState(task.taskId);
    if (!task || !state) return;
    const { describe, logicType, award, officerMidHint } = task.xmlInfo;
    const { isTaskOk, taskCount, finishNum } = state;
    const progress = UNCOUNTED.has(logicType)
      ? Lang[isTaskOk ? 100190 : 100191]
      : `(${taskCount}/${finishNum})`;
    const colour = isTaskOk ? ColorType.RICH_TAVRIN_GREEN : ColorType.RICH_TAVRIN_RED;
    this.taskT.string = `<color=${ColorType.RICH_TAVRIN_YELLOW}>${describe}</c> <color=${colour}>${progress}</c>`;
    const [reward] = readItems(award);
    this.awardT.string = reward
      ? format(Lang[100189], infoOf(reward.id, kindIn(award))?.name ?? '', reward.num)
      : '';
    this.claimable.active = isTaskOk;
    const hint = !gameRoleDataManager.roleVo.firstBattle && officerMidHint;
    // The hand points there even when it is empty
    this.midHint.node.opacity = hint ? 255 : 0;
    this.scroll.active = !hint;
    if (hint) uiUtils.loadItemIcon(`officerMidHint/officerMidHint${hint}`, this.midHint);
  }

  /** A tap, also one by the guide: takes the reward or leads to the task. */
  clickSelf(_byGuide?: unknown): void {
    const { task } = this;
    const state = task && taskData.judgeTaskState(task.taskId);
    if (!task || !state) {
      uicreator.showToast(Lang[100192]);
      return;
    }
    if (state.isTaskOk) {
      globalManager.getTaskReward(task.taskId, () => {
        this.isChecked = false;
        if (this.isValid) this.refreshGuide();
      });
      return;
    }
    this.isChecked = true;
    const { logicType, logicParam } = task.xmlInfo;
    if (task.taskId >= FIRST_JUMP || !this.guide) tasksJump.taskJump(logicType, logicParam);
    else {
      this.refreshGuide();
      timers.nextStep(this, () => this.refreshGuide());
    }
  }

  // The guide

  /** Points the hand at what the task needs, and draws the task. */
  refreshGuide(): void {
    taskData.newTask = this;
    const { task, officerNode } = this;
    if (officerNode) officerNode.active = taskData.isOfficerOpen();
    if (task && task.taskId <= LAST_GUIDED) {
      const hasButton = task.taskId === OFFICER_TASK ? officerNode?.active : task.taskId !== LEVEL_TASK;
      const leads = this.isChecked && !task.status && hasButton;
      if (!leads) this.isChecked = true;
      const hint = leads ? this.wayTo(task.taskId) : this.callTo(task);
      if (hint) this.refreshHand(this, undefined, ...hint);
    }
    this.init();
  }

  /** The button behind which the task is done. */
  private wayTo(id: number): Hint | undefined {
    if (gameRoleDataManager.roleVo.firstBattle) return [this.fightNode, 1, Lang[100195]];
    if ([1001, 1004].includes(id)) return [this.summonNode, 2, Lang[100193]];
    if ([1002, 1005, 1007].includes(id)) return [this.generalNode, 2, Lang[100194]];
    if (id === OFFICER_TASK) return [this.officerNode, 2, Lang[100196]];
    return [this.fightNode, 1, Lang[100195]];
  }

  /** What the bar calls for. */
  private callTo({ taskId, status }: TaskVo): Hint {
    const texts: Record<number, string> = {
      1001: Lang[100198],
      1002: Lang[100199],
      1004: Lang[100201],
      1005: Lang[100202],
      1007: Lang[100203],
      1009: Lang[100204],
      1011: Lang[100205],
    };
    // Beside the text, not on it
    return [this.midHint.node, 0, status ? Lang[100197] : (texts[taskId] ?? Lang[100200])];
  }

  /** A panel that takes part in the guide has the hand point at its own button. */
  refreshHand(panel: object, action: unknown, target?: Node, side?: number, text?: string): void {
    this.guide?.addList(panel, action, target, side, text);
  }
  removeHand(panel: object): void {
    this.guide?.removeList(panel);
  }

  private hideHand(): void {
    if (this.hand) this.hand.active = false;
  }
}

/** The kind that an award's first entry names. */
const kindIn = (award: string): number | undefined => {
  const parts = award.split(',')[0]!.split('_');
  return parts.length === 3 ? Number(parts[0]) : undefined;
};
