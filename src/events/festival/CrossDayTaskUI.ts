/*
 * Shows the first task of the timed list with its title, its gift and the time left, and claims
 * the gift. Everything hangs on `taskData.timeLimitTaskList`: a claim changes the list first, and
 * `draw` then shows the task that now leads it or closes the panel when there is none.
 */
import globalManager from '~/data/globalManager';
import { gradeOf, infoOf } from '~/data/itemKinds';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import taskData from '~/data/stores/TaskData';
import { second2Str } from '~/data/timeTexts';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type ItemFace from '~/ui/kit/ItemFace';
import type TimeLine from '~/ui/kit/TimeLine';
import { thingsOf } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';

/** A title to be reached in time, and what it brings. */
export default class CrossDayTaskUI extends Component {
  picture!: Sprite;
  gift!: ItemFace;
  title!: Label;
  giftName!: Label;
  time!: TimeLine;
  goButton!: Node;
  claimButton!: Node;
  taken!: Node;

  private get task() {
    // Read anew at each use, because a claim can put another task in first place. An empty list
    // gives undefined.
    return taskData.timeLimitTaskList[0];
  }

  start(): void {
    this.time.write = second2Str;
    this.draw();
  }

  draw(): void {
    const { task } = this;
    const row = modelData.getTimeLimitTaskById(task?.taskId ?? 0);
    // A task without a table row is treated like no task at all. The main city is told as well, so
    // that its own display of the progress follows.
    if (!task || !row) {
      gameContext.closePanel(this.node);
      gameContext.mainCity?.controlAllActive?.upDataCrossDayProgress?.();
      return;
    }
    const [gift] = thingsOf(row.award);
    const info = infoOf(gift?.id ?? 0, gift?.kind);
    this.picture.setPicture(`timeLimit/${row.icon}`);
    this.gift.show(gift);
    this.title.string = format('%s领取', modelData.getTitlesById(row.finishNum)?.name2 ?? '');
    this.giftName.string = info?.name ?? '';
    showheroHeadAndLabel(0, this.giftName, gradeOf(info));
    // This is a moment and not a span: begun at 1000 with a limit of 3600, the time runs until
    // 4600.
    this.time.until((task.beginTime ?? 0) + row.timeLimit);
    // A status of 0 and a missing one both count as not yet done.
    this.goButton.active = !task.status;
    this.claimButton.active = task.status === Claim.Ready;
    this.taken.active = task.status === Claim.Taken;
  }

  go(): void {
    gameContext.closePanel(this.node);
    uicreator.showNewOfficer();
  }

  claim(): void {
    const { task } = this;
    if (!task) return;
    act(this, {
      send: ['getTimeLimitTaskReward', { taskId: task.taskId }],
      ok: ({ newTaskList, rewardList }) => {
        // Without a following task, the one just claimed is handed over instead. It was taken
        // before the request, so it is the same task that was sent.
        if (newTaskList.length) taskData.updateDataLimitTask(newTaskList, 1);
        else taskData.updateDataLimitTask(undefined, undefined, task, true);
        gameContext.mainCity?.controlAllActive?.upDataCrossDayProgress?.();
        globalManager.receiveAndShow(rewardList);
      },
      // Drawing again moves on to the next task, or closes the panel where none is left.
      redraw: () => this.draw(),
      toasts: { [-1]: '未完成任务', [-8000]: '网络开小差了' },
    });
  }
}
