import { FESTIVAL } from '~/data/events/festival';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { PuzzleActivityTaskRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import tasksJump from '~/data/TasksJump';
import TabPage from '~/events/hub/TabPage';
import { claimReward } from '~/events/ladders/claimReward';
import type { TaskVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';
import festivalData from './CrossActivityData';
import type PuzzlePigBox from './PuzzlePigBox';
import type PuzzlePigCard from './PuzzlePigCard';

const CARD = 1;

/** A picture that appears card by card, for tasks of the day. */
export default class PuzzlePigUI extends TabPage {
  /** Three in each row. */
  cards: PuzzlePigCard[] = [];
  /** For the three rows, the three columns and the whole. */
  gifts: PuzzlePigBox[] = [];
  protected override readonly rules = Lang[101987];

  protected override get store() {
    return festivalData;
  }

  override start(): void {
    super.start();
    serviceProxy.getActivityPuzzleInfo(({ head, body }) => {
      if (head.result === 1) wildBossData.initGoldPigList(body.taskList);
      else if (head.result === -3) uicreator.showToast(Lang[100077]);
    });
  }

  protected draw(): void {
    this.showTime(FESTIVAL);
    const tasks = wildBossData.goldPiglist.flatMap(task => {
      const row = modelData.getPuzzleActivityTasks(task.taskId);
      return row ? { row, task } : [];
    });
    const cards = tasks.filter(({ row }) => row.type === CARD);
    const boxes = tasks.filter(({ row }) => row.type !== CARD);
    this.cards.forEach((card, i) => {
      const { row, task } = cards[i] ?? {};
      card.node.active = !!row;
      if (!row || !task) return;
      card.show(row, task);
      card.tapped = () => this.turn(row, task);
    });
    this.gifts.forEach((gift, i) => {
      const { row, task } = boxes[i] ?? {};
      gift.node.active = !!row;
      if (row && task) gift.show(row, task, () => this.open(task));
    });
  }

  /** A card that isn't done leads to where it is. */
  private turn({ logicType, logicParam }: PuzzleActivityTaskRow, task: TaskVo): void {
    if (task.status === Claim.Ready) this.claim(task);
    else if (task.status === Claim.Below)
      tasksJump.taskJump(logicType, logicParam, () => this.fatherUI?.onclose());
  }

  private open(task: TaskVo): void {
    if (task.status === Claim.Ready) this.claim(task);
    else uicreator.showToast(task.status === Claim.Taken ? Lang[101981] : Lang[101982]);
  }

  private claim({ taskId }: TaskVo): void {
    claimReward(
      this,
      ['getActivityPuzzleTaskReward', { taskId }],
      taskId,
      () => {
        const task = wildBossData.goldPiglist.find(one => one.taskId === taskId);
        if (task) wildBossData.refreshGoldPig({ ...task, status: Claim.Taken });
        wildBossData.refresh();
      },
      () => this.draw(),
    );
  }
}
