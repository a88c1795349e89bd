/*
 * Lists the tasks that bring dice and lets the player claim one or go where it can be done. Rows
 * are built afresh from diceData on start and whenever that store tells of a change; a claim is
 * noted there, not in the panel. On closing, the page that opened it is refreshed.
 */
import { type DiceStep, DiceTask } from '~/data/events/tower';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import rechargeInfo from '~/data/player/RechargeInfo';
import { onNewDay } from '~/data/server/newDay';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import diceData from './diceData';
import { diceThing } from './diceThing';

/** The city's button for tasks, and the level from which there are daily ones. */
const TASKS = 11;
const DAILY_FROM = 24;

type Board = Component & { refreshFatherItem?(): void };

/** What brings dice: coming each day, the day's liveness, recharging. */
export default class getPanelUI extends Component {
  tasks!: RewardList;
  private board?: Board;

  init(board?: unknown): void {
    this.board = board as Board | undefined;
  }

  start(): void {
    this.draw();
    // Drawn once before following, so the list shows what is known already and doesn't wait for
    // the next change.
    diceData.follow(this, () => this.draw());
    onNewDay(this, () => diceData.initData());
  }

  private draw(): void {
    this.tasks.renew({ array: diceData.getAllTask().map(step => this.textOf(step)) });
  }

  private textOf(step: DiceStep): RewardText {
    const { type, needCharge, current, rewards, state } = step;
    // A claimed task shows its goal as reached, whatever the counter says now: with a goal of 60
    // and a current value of 0 it reads 60.
    const value = state === Claim.Taken ? needCharge : current;
    const money = commonUtil.moneyTransfer;
    // Coming each day has a fixed text without numbers. Liveness shows its numbers as they are,
    // while recharge sums go through moneyTransfer.
    const text =
      type === DiceTask.LOGIN
        ? Lang[100577]
        : type === DiceTask.LIVENESS
          ? format(Lang[100578], needCharge, value, needCharge)
          : format(Lang[100579], money(needCharge), money(value), money(needCharge));
    return {
      text,
      rewards: [diceThing(rewards)],
      state,
      claim: () => this.claim(step),
      go: () => this.go(step),
    };
  }

  private claim(step: DiceStep): void {
    act(
      this,
      {
        send: ['getActivityDiceReward', { id: step.id }],
        ok: () => {
          // Enters the claim and adds its dice to the local count, so no new request is needed
          // after a success.
          diceData.addLog(step);
          uicreator.showToast(Lang[100267] + step.rewards + Lang[100580]);
        },
        // After a failure the local state may be out of date, so it is fetched again.
        failed: () => diceData.initData(),
      },
      step.id,
    );
  }

  private go({ type }: DiceStep): void {
    const isTask = type === DiceTask.LIVENESS;
    // At level 23 the toast appears and the panel stays open; from 24 on the way leads to the
    // tasks.
    if (isTask && gameRoleDataManager.roleVo.level < DAILY_FROM) {
      uicreator.showToast(Lang[100246]);
      return;
    }
    gameContext.closePanel(this.node);
    if (isTask) gameContext.mainCity?.clickBtnHandler?.(undefined, TASKS);
    else rechargeInfo.choseRecharge();
  }

  afterClose(): void {
    // The page may have been destroyed while this panel was open, and not every page has the
    // refresh method.
    if (this.board?.isValid) this.board.refreshFatherItem?.();
  }
}
