/*
 * Draws three things that hang together through the festival's points: tasks that give them, boxes
 * that open at certain sums, and gifts whose price falls as they rise. Claims and purchases are
 * written into `festivalData` once the server agrees, and all three parts are drawn from there. A
 * failed task claim or purchase asks the server for everything again.
 */
import { discountsOf, FESTIVAL, Tab, VIP_BOSS } from '~/data/events/festival';
import { ladders, noteClaim, rowsOf } from '~/data/events/ladders';
import globalManager from '~/data/globalManager';
import { Claim, claimOf, shownOrder } from '~/data/kit/ladder';
import { addId, hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import tasksJump from '~/data/TasksJump';
import type { Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { claimReward } from '~/events/ladders/claimReward';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import festivalData from './CrossActivityData';
import type CrossBattleGiftItem from './CrossBattleGiftItem';
import type { Gift } from './CrossBattleGiftItem';
import type NewYearActivityUI from './NewYearActivityUI';

/** The festival's points as a thing. */
const POINTS = 10_032;
/** Where the boxes stand along their bar. */
const PLACES = [0.14, 0.45, 0.7, 0.95];

/** Tasks bring points; with them boxes open, and the gifts become cheaper. */
export default class CrossBattleGiftUI extends TabPage {
  tip!: Label;
  boxes!: BoxBar;
  gifts!: tableView<CrossBattleGiftItem>;
  tasks!: RewardList;

  protected override get store() {
    return festivalData;
  }
  private get points(): number {
    return festivalData.told.priceScore ?? 0;
  }

  protected draw(): void {
    this.showTime(FESTIVAL);
    this.drawBoxes();
    this.drawGifts();
    this.drawTasks();
  }

  private drawBoxes(): void {
    const { points } = this;
    const { told, groupId } = festivalData;
    const levels = discountsOf(groupId);
    // The last level is the cheapest one, and its start is the goal: from 200, with 150 points, 50
    // are missing.
    const missing = (levels.at(-1)?.from ?? 0) - points;
    this.tip.string = missing > 0 ? format('礼包抄底优惠激活还差：%s积分', missing) : '礼包抄底优惠已激活';
    // The caption of a box takes the level after its own place, since the first level is what
    // gifts cost before any box. A cost of 80 hundredths there reads 8折, and the last box names
    // the best price instead.
    this.boxes.show(
      points,
      rowsOf(ladders.festivalPoints, told).map(({ id, needCharge: at, rewards }, i, all) => ({
        at,
        share: PLACES[i],
        // Each opens where gifts become cheaper
        caption: `${at} ${i < all.length - 1 ? `${(levels[i + 1]?.cost ?? 0) / 10}折` : '抄底'}`,
        state: claimOf(points, at, hasId(told.priceBoxLog, id)),
        rewards,
      })),
    );
  }

  private drawGifts(): void {
    const { told, groupId, discounts } = festivalData;
    // Each row is copied before the mark is added, so the table's own rows stay unchanged.
    const gifts = modelData
      .getCrossActivityPriceGift(groupId)
      .map((gift): Gift => ({ ...gift, isBought: hasId(told.priceLog, gift.id) }));
    // The present and the best discount go along to every cell, which works out its prices from
    // them.
    showInPlace(this.gifts, gifts, { page: this, ...discounts });
  }

  private drawTasks(): void {
    // A task without a table row is left out.
    const tasks = (festivalData.told.taskList ?? []).flatMap(({ taskId: id, status, curValue }) => {
      const row = modelData.getCrossActivityPriceTask(id);
      if (!row) return [];
      return {
        id,
        text: `${row.describe} (${row.score}活跃点)`,
        progress: `${curValue}/${row.finishNum}`,
        state: status as Claim,
        // The score goes along because the points are added here, not read from the answer.
        claim: () => this.claim(id, row.score),
        go: this.wayTo(row.logicType, row.logicParam),
      };
    });
    showInPlace(this.tasks, shownOrder(tasks));
  }

  /** To where a task is done; none to a boss who isn't there. */
  private wayTo(logicType: number, logicParam: number): (() => void) | undefined {
    const hub = this.fatherUI as NewYearActivityUI | undefined;
    if (logicType === VIP_BOSS) {
      // The strip is asked for the tabs it shows now. Where the boss has none, or there is no hub,
      // the task gets no way to go.
      const isThere = hub?.strip.tabs.some(({ type }) => type === Tab.VIP_BOSS);
      return isThere ? () => hub!.initlist(Tab.VIP_BOSS) : undefined;
    }
    // A type of 0 leads nowhere. The hub's closing is handed to the jump and not done beforehand.
    return logicType > 0 ? () => tasksJump.taskJump(logicType, logicParam, () => hub?.onclose()) : undefined;
  }

  private claim(id: number, score: number): void {
    act(
      this,
      {
        send: ['getActivityCrossTaskReward', { id }],
        ok: () => {
          const { taskList = [] } = festivalData.told;
          // The task and the points change together, so boxes and prices fit the tasks. With 90
          // points, a task worth 20 gives 110, and a box at 100 can be opened. The points are read
          // when the answer comes, so two claims under way both count.
          festivalData.note({
            taskList: taskList.map(task => (task.taskId === id ? { ...task, status: Claim.Taken } : task)),
            priceScore: this.points + score,
          });
          uicreator.showObtainList([{ itemId: POINTS, num: score, type: 2 }]);
        },
        failed: () => festivalData.initData(),
      },
      id,
    );
  }

  /**
   * The index is a place on the bar, so the rows must come from the same ladder and in the same
   * order as in `drawBoxes`.
   */
  open(index: number): void {
    const box = rowsOf(ladders.festivalPoints, festivalData.told)[index];
    if (!box) return;
    claimReward(
      this,
      ['getActivityCrossTaskBoxReward', { id: box.id }],
      box.id,
      () => {
        noteClaim(ladders.festivalPoints, festivalData.told, box.id);
        // `noteClaim` is handed the data itself and not the store, so the store has to be told of
        // the change; this also refreshes the main city's red dots.
        festivalData.changed();
      },
      () => this.draw(),
    );
  }

  /** Who could have it cheaper is asked. */
  buy(gift: Gift): void {
    // At the best price there is nothing to wait for, and the purchase goes straight through. At
    // 80 hundredths with a best of 50, the player has to confirm.
    const { now, best } = festivalData.discounts;
    if (now === best) this.pay(gift);
    else uicreator.showCommonTipUI(() => this.pay(gift), '购买提示', '当前礼包不是抄底优惠,确认购买吗');
  }

  private pay({ id }: Gift): void {
    act(
      this,
      {
        send: ['buyActivityCrossPriceGiftReward', { id }],
        ok: ({ itemVoList }) => {
          // `drawGifts` looks for the id in this log, so the gift shows as bought without asking
          // the server again.
          festivalData.note({ priceLog: addId(festivalData.told.priceLog, id) });
          globalManager.receiveAndShow(itemVoList);
        },
        failed: () => festivalData.initData(),
        toasts: { [-1000]: Lang[100506] },
      },
      id,
    );
  }
}
