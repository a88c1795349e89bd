/*
 * Pairs the tasks in the store with their rows and deals them out to cards and reward boxes. A tap
 * claims what is ready, or leads to an unfinished card's task. A claim marks the task as taken in
 * the store and refreshes it, which has the page drawn again; for a card that redraw starts the
 * turn, and the reward waits for its end.
 */
import { FESTIVAL } from '~/data/events/festival';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { PuzzleActivityTaskRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import tasksJump from '~/data/TasksJump';
import TabPage from '~/events/hub/TabPage';
import { Refused } from '~/events/ladders/claimReward';
import type { TaskVo } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { act } from '~/ui/kit/act';
import { playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import festivalData from './CrossActivityData';
import type PuzzlePigBox from './PuzzlePigBox';
import type PuzzlePigCard from './PuzzlePigCard';

/**
 * Rows of this type are single cards; those of another type fill the boxes.
 */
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
      // Only -3 is told to the player; after another refusal the page keeps what the store holds.
      if (head.result === 1) wildBossData.initGoldPigList(body.taskList);
      else if (head.result === -3) uicreator.showToast(Lang[100077]);
    });
  }

  protected draw(): void {
    this.showTime(FESTIVAL);
    // Tasks without a row are dropped before cards and boxes are numbered, so they leave no gap.
    // Places follow the order of the list in the store.
    const tasks = wildBossData.goldPiglist.flatMap(task => {
      const row = modelData.getPuzzleActivityTasks(task.taskId);
      return row ? { row, task } : [];
    });
    const cards = tasks.filter(({ row }) => row.type === CARD);
    const boxes = tasks.filter(({ row }) => row.type !== CARD);
    this.cards.forEach((card, i) => {
      const { row, task } = cards[i] ?? {};
      // A card without a task is hidden, so fewer tasks than cards are no trouble.
      card.node.active = !!row;
      if (!row || !task) return;
      card.show(row, task);
      // Set anew at each draw, so that a tap judges the task by its present status.
      card.tapped = () => this.turn(row, task, card);
    });
    this.gifts.forEach((gift, i) => {
      const { row, task } = boxes[i] ?? {};
      gift.node.active = !!row;
      if (row && task) gift.show(row, task, () => this.open(task));
    });
  }

  /** A card that isn't done leads to where it is. */
  private turn({ logicType, logicParam }: PuzzleActivityTaskRow, task: TaskVo, card: PuzzlePigCard): void {
    // A card that was already taken does nothing.
    if (task.status === Claim.Ready) this.claim(task, card);
    else if (task.status === Claim.Below)
      tasksJump.taskJump(logicType, logicParam, () => this.fatherUI?.onclose());
  }

  private open(task: TaskVo): void {
    // Unlike a card, a box leads nowhere: it only says whether it was taken or isn't ready.
    if (task.status === Claim.Ready) this.claim(task);
    else uicreator.showToast(task.status === Claim.Taken ? Lang[101981] : Lang[101982]);
  }

  /** A card turns over before its reward comes. */
  private claim({ taskId }: TaskVo, card?: PuzzlePigCard): void {
    act(
      this,
      {
        send: ['getActivityPuzzleTaskReward', { taskId }],
        ok: ({ itemVoList }) => {
          // Kept apart so that it can run at once for a box, or after the turn for a card.
          const give = () => {
            if (card) uicreator.showToast(Lang[101984]);
            globalManager.receiveAndShow(itemVoList);
          };
          // The end of the play is hung on the card's turn. This must come before the note below,
          // because the redraw after it starts the turn that calls turned.
          if (card)
            playThen(
              this,
              done => {
                card.turned = done;
              },
              give,
            );
          else give();
          this.note(taskId);
        },
        // Its answer was lost
        failed: result => result === Refused.TAKEN && this.note(taskId),
        toasts: {
          [Refused.TAKEN]: Lang[100369],
          [Refused.BELOW]: Lang[101983],
          [Refused.CLOSED]: Lang[100077],
        },
      },
      taskId,
    );
  }

  /**
   * Puts a changed copy into the store instead of asking the server again. The refresh runs even
   * if the task is no longer in the list.
   */
  private note(taskId: number): void {
    const task = wildBossData.goldPiglist.find(one => one.taskId === taskId);
    if (task) wildBossData.refreshGoldPig({ ...task, status: Claim.Taken });
    wildBossData.refresh();
  }
}
