/*
 * Shows the pass in two parts, rewards by level and tasks that give experience, with buttons to
 * claim, to claim everything and to buy. The state lives in secretOrderData, not here; the page
 * itself keeps just the chosen tab and kind of task. Single claims patch the store with what the
 * answer tells, while claiming everything reloads it. Handlers of the toggles change the choice
 * and then draw.
 */
import { type Column, columnsReady, PASS, Label as TaskLabel } from '~/data/events/pass';
import globalManager from '~/data/globalManager';
import { Claim, shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import tasksJump from '~/data/TasksJump';
import type { Button, Label, Node, ProgressBar, ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type { RewardList } from '~/ui/kit/rewardList';
import type TimeLine from '~/ui/kit/TimeLine';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import type GatePassRewardItem from './GatePassRewardItem';
import secretOrderData from './SecretOrderData';

const REWARDS = 1;
/** The pass's experience as a thing. */
const PASS_EXP = 10_033;
/**
 * Sent in place of a level to claim whatever waits on the pass.
 */
const EVERYTHING = -1;
/** Height of a level's line. */
export const LEVEL_LINE = 112;

/**
 * The server's refusals of a single claim; the toasts are keyed by them, and TAKEN also leads to a
 * reload.
 */
const Refused = { LEVEL: -2, TAKEN: -3, LOCKED: -4 } as const;

/** The pass: its levels with their rewards, and the tasks that raise it. */
export default class GatePassUI extends TabPage {
  level!: Label;
  bar!: ProgressBar;
  progress!: Label;
  buyButton!: Node;
  bought!: Node;
  /** What the last level brings. */
  last!: Label;
  top!: RewardStrip;
  dots: Node[] = [];
  taskDots: Node[] = [];
  taskKinds!: ToggleGroup;
  rewardPart!: Node;
  taskPart!: Node;
  claimAll!: Button;
  rewardView!: tableView<GatePassRewardItem>;
  taskView!: RewardList;
  /** Until the day's tasks begin anew. */
  newDay!: TimeLine;
  private tab = REWARDS;
  private taskType: number = TaskLabel.DAY;

  protected override get store() {
    return secretOrderData;
  }

  override start(): void {
    const rows = modelData.getSecretOrder();
    const highest = rows.at(-1);
    this.last.string = format(Lang[100165], highest?.level ?? 0);
    // The highest level may lack one of its two rewards; filter drops it so that no stray comma
    // gets into the list.
    this.top.show([highest?.small, highest?.big].filter(Boolean).join(','));
    this.newDay.untilMidnight();
    // The list gets its rows and this page once here, and draw merely renews it. The cells need
    // the page to hand their presses on.
    this.rewardView.show({ array: rows, page: this });
    super.start();
    // What waits is in sight
    const [ready] = columnsReady(secretOrderData.told, rows);
    // The offset is the level times the height of a line: a reward waiting on level 3 gives 336.
    // Without one the current level is used, and 0 before the store has been told anything.
    this.rewardView.scrollToOffset({ y: LEVEL_LINE * (ready?.row.level ?? secretOrderData.told.level ?? 0) });
  }

  protected draw(): void {
    const { told, redList } = secretOrderData;
    this.showTime(PASS);
    const { level = 0, exp = 0, isVip = false } = told;
    // The last level has an exp of 0, and an unknown level counts the same. Both give a full bar
    // and a fixed text instead of a division by zero; with 50 of 200 the bar stands at 0.25.
    const needed = modelData.getSecretOrderByLv(level)?.exp ?? 0;
    this.level.string = String(level);
    this.bar.progress = needed ? exp / needed : 1;
    this.progress.string = needed ? `${exp}/${needed}` : Lang[104140];
    this.buyButton.active = !isVip;
    this.bought.active = isVip;
    // The positions are set by redList in the store: 0 and 1 belong to the two tabs, 2 and 3 to
    // the tasks of the day and of the season. Changing the order there moves the dots here.
    [redList[0], redList[1]].forEach((isLit, i) => {
      this.dots[i]!.active = !!isLit;
    });
    [redList[2], redList[3]].forEach((isLit, i) => {
      this.taskDots[i]!.active = !!isLit;
    });
    this.claimAll.isIdle = !redList[0];
    this.rewardPart.active = this.tab === REWARDS;
    this.taskPart.active = this.tab !== REWARDS;
    this.rewardView.renew({ array: modelData.getSecretOrder(), page: this });
    if (this.tab !== REWARDS) this.drawTasks();
  }

  private drawTasks(): void {
    // The told list mixes both kinds of task. One that has no row under the chosen kind is dropped
    // by the empty array. The experience is written as a reward text, so a row worth 50 becomes
    // 2_10033_50.
    const tasks = (secretOrderData.told.taskList ?? []).flatMap(({ taskId: id, status, curValue }) => {
      const row = modelData.getSecretOrderTask(id, this.taskType);
      if (!row) return [];
      return {
        id,
        text: row.desc,
        progress: `(${curValue}/${row.param})`,
        rewards: `2_${PASS_EXP}_${row.exp}`,
        state: status as Claim,
        claim: () => this.claimTask(id, row.exp),
        go: () => this.go(row.type, row.logicType),
      };
    });
    showInPlace(this.taskView, shownOrder(tasks));
  }

  /** Tasks begin with those of the day. */
  toggleHandler(_toggle: unknown, tab: number): void {
    this.tab = tab;
    this.taskType = TaskLabel.DAY;
    // The toggles have to be set back along with taskType, or they would show the season while the
    // day's tasks are listed.
    commonUtil.resetToggleState(2, this.taskKinds, TaskLabel.DAY);
    this.draw();
  }
  taskToggleHandler(_toggle: unknown, label: number): void {
    this.taskType = label;
    this.draw();
  }

  /** To where it is done. */
  private go(kind: number, param: number): void {
    const leave = () => gameContext.closePanel(this.node);
    // The jump receives leave as a callback; a task with no kind of place to go to just closes the
    // panel.
    if (kind > 0) tasksJump.taskJump(kind, param, leave);
    else leave();
  }

  /**
   * A success marks this level and column in the store's log, which needs no reload. TAKEN means
   * that the store lags behind the server, so it is loaded again; the other refusals leave it as
   * it is.
   */
  claim(level: number, index: Column): void {
    act(
      this,
      {
        send: ['getPermitReward', { level, index }],
        ok: ({ itemVoList }) => {
          secretOrderData.addLog(level, index);
          globalManager.receiveAndShow(itemVoList);
        },
        // The answer to the first press was lost
        failed: result => result === Refused.TAKEN && secretOrderData.initData(),
        toasts: {
          [Refused.LEVEL]: Lang[105468],
          [Refused.TAKEN]: Lang[100243],
          [Refused.LOCKED]: Lang[105467],
        },
      },
      `${level} ${index}`,
    );
  }

  /**
   * Many entries of the log may change at once here, so the whole store is loaded again instead of
   * marking a single column.
   */
  clickGet(): void {
    act(
      this,
      {
        send: ['getPermitReward', { level: EVERYTHING, index: 0 }],
        ok: ({ itemVoList }) => {
          secretOrderData.initData();
          globalManager.receiveAndShow(itemVoList);
        },
        toasts: { other: Lang[100359] },
      },
      'all',
    );
  }

  private claimTask(id: number, gained: number): void {
    act(
      this,
      {
        send: ['getPermitTaskReward', { id }],
        ok: ({ level, exp }) => {
          // The old level must be read before note overwrites it, as the toast depends on the
          // comparison: from 4 to 5 it appears, from 4 to 4 it does not.
          const { level: before = 0, taskList = [] } = secretOrderData.told;
          // Level and exp are the server's new totals and replace the old ones; adding the gained
          // amount here would count it twice. The task list is copied with one entry changed.
          secretOrderData.note({
            level,
            exp,
            taskList: taskList.map(one => (one.taskId === id ? { ...one, status: Claim.Taken } : one)),
          });
          uicreator.showObtainList([{ itemId: PASS_EXP, num: gained, type: 1 }]);
          if (level > before) uicreator.showToast(`密令升到了${level}级，有新的奖励可以领取`);
        },
        // After a failure it is unknown what the store still has right, so it is loaded again.
        failed: () => secretOrderData.initData(),
      },
      id,
    );
  }

  clickBuy(): void {
    uicreator.showSecretOrderBuyUI(this);
  }
}
