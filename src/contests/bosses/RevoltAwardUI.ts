/*
 * Shows three tabs of rewards, all drawn from one Revolt record that the opener hands in. Each
 * offer for damage or a task carries its own claim callback, which sends the request. On success
 * the result is written into the record and the page is drawn again, so the states come from the
 * record and aren't kept apart. When the window closes, the panel that opened it updates its dot.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { tierAwards } from '~/data/kit/brackets';
import { Claim, claimOf, shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { type Button, Component, type Label, type Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankAwards from '~/ui/kit/RankAwards';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type RevoltUI from './RevoltUI';
import type { Revolt } from './revolt';

const ALL = -1;
const ONE_KEY = { level: 70, vip: 7 };

/** Rewards of the revolt: for places, for damage, and for tasks. */
export default class RevoltAwardUI extends Component {
  pages: Node[] = [];
  dots: Node[] = [];
  awards!: RankAwards;
  damageText!: Label;
  damages!: RewardList;
  takeAll!: Button;
  tasks!: RewardList;
  private body!: Revolt;
  private panel?: RevoltUI;

  init(body: Revolt, panel?: RevoltUI): void {
    this.body = body;
    this.panel = panel;
    // The reply may lack this list. The empty one is put into the record itself, because the
    // offers search it and a claim spreads it.
    body.damangeRewardLogs ??= [];
    this.choose(undefined, 1);
  }

  /**
   * Tabs count from 1 and pages from 0: tab 2 shows pages[1]. The pages must be switched before
   * drawing, since draw fills only the active one.
   */
  choose(_toggle: unknown, tab: number): void {
    this.pages.forEach((page, i) => {
      page.active = i === tab - 1;
    });
    this.draw();
  }

  private draw(): void {
    const { rank, damangeSum } = this.body;
    const sum = convertMoneyNum2Str(damangeSum);
    this.dots[1]!.active = summonVo.judgeRevoltAward_heart();
    this.dots[2]!.active = summonVo.judgeRevoltAward_histroy();
    this.takeAll.isIdle = !this.dots[1]!.active;
    const rows = tierAwards(modelData.getAllRevoltRankAwards());
    if (this.pages[0]!.active) this.awards.show(rows, { rank, value: format('总伤害：%s', sum) });
    this.damageText.string = format('我的总伤害：%s', sum);
    if (this.pages[1]!.active) this.damages.renew({ array: shownOrder(this.damageOffers()) });
    if (this.pages[2]!.active) this.tasks.renew({ array: shownOrder(this.taskOffers()) });
  }

  private damageOffers(): RewardText[] {
    const { damangeSum, damangeRewardLogs } = this.body;
    return Object.values(modelData.getAllRevoltDamageAwards() ?? {}).map(({ id, damage, award }) => ({
      text: format('总伤害>%s', convertMoneyNum2Str(damage)),
      rewards: award,
      state: claimOf(damangeSum, damage, damangeRewardLogs.includes(id)),
      claim: () => this.claimDamage(id),
    }));
  }

  private taskOffers(): RewardText[] {
    const rows = modelData.getAllRevoltTasks() ?? {};
    // A task without a row in the tables is left out rather than shown half empty.
    return (this.body.revoltTaskList ?? []).flatMap(({ taskId, curValue, status }) => {
      const row = rows[taskId];
      if (!row) return [];
      const progress = format('(%s/%s)', convertMoneyNum2Str(curValue), convertMoneyNum2Str(row.numNeed));
      // The status serves as an index: 0 is below, 1 ready, 2 taken. A number outside that range
      // counts as below, so nothing is offered for it by mistake.
      const state = [Claim.Below, Claim.Ready, Claim.Taken][status] ?? Claim.Below;
      return [{ text: row.desc, progress, rewards: row.reward, state, claim: () => this.claimTask(taskId) }];
    });
  }

  /**
   * Serves a single tier and, with ALL as the id, every tier that was reached. The -1 is sent to
   * the server as it stands.
   */
  private claimDamage(id: number): void {
    act(this, {
      send: ['getRevoltDamageReward', { id }],
      ok: ({ itemVoList }) => {
        // An empty reply to a claim for all means there was nothing to fetch, so it ends before
        // anything is logged.
        if (id === ALL && !itemVoList.length) {
          uicreator.showToast('当前没有可领取的奖励。');
          return;
        }
        globalManager.receiveAndShow(itemVoList);
        // Which tiers were claimed is worked out here, not read from the reply. With a sum of 500
        // and tiers at 100, 400 and 900, a claim for all logs the first two. The Set keeps those
        // logged earlier from being entered twice.
        const reached = Object.values(modelData.getAllRevoltDamageAwards() ?? {}).filter(row =>
          id === ALL ? row.damage <= this.body.damangeSum : row.id === id,
        );
        const logs = new Set([...this.body.damangeRewardLogs, ...reached.map(row => row.id)]);
        this.body.damangeRewardLogs = [...logs];
      },
      redraw: () => this.draw(),
    });
  }

  claimAll(): void {
    const { level, vipLv } = gameRoleDataManager.roleVo;
    // One of the two conditions is enough: level 50 with VIP 7 passes, and so does level 70
    // without VIP.
    if (level < ONE_KEY.level && vipLv < ONE_KEY.vip)
      uicreator.showToast('70级解锁一键领取功能(VIP7提前解锁)');
    else this.claimDamage(ALL);
  }

  private claimTask(id: number): void {
    act(this, {
      send: ['getRevoltTaskReward', { id }],
      ok: ({ itemVoList, triggerTaskList }) => {
        globalManager.receiveAndShow(itemVoList);
        const { revoltTaskList: tasks } = this.body;
        // If the reply brings follow-up tasks, they replace the claimed one at the end of the
        // list. If it brings none, the task stays with status 2, which taskOffers shows as taken.
        this.body.revoltTaskList = triggerTaskList.length
          ? [...tasks.filter(({ taskId }) => taskId !== id), ...triggerTaskList]
          : tasks.map(task => (task.taskId === id ? { ...task, status: 2 } : task));
      },
      redraw: () => this.draw(),
    });
  }

  afterClose(): void {
    if (this.panel?.isValid) this.panel.refreshRed2();
  }
}
