import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { onNewDay } from '~/data/server/newDay';
import taskData, { type FunctionTask } from '~/data/stores/TaskData';
import { Component, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type FunctionOpenItem from './FunctionOpenItem';

/** All functions of the game with what their opening gives. */
export default class FunctionOpenUI extends Component {
  functions!: tableView<FunctionOpenItem>;
  awards!: RewardStrip;
  /** Seals of the chosen function; the first carries the button. */
  seal_canRecive!: Node;
  seal_yilingqu!: Node;
  seal_weidacheng!: Node;
  /** The chosen function. */
  dataVo?: FunctionTask;

  init(): void {}

  start(): void {
    this.initList();
    // Some open by the server's day
    onNewDay(this, () => this.initList());
  }

  /** What can be claimed stands on top; the chosen one stays chosen. */
  initList(): void {
    const array = taskData.funcOpenRunkByStatusAndTaskId();
    this.dataVo = array.find(({ xmlInfo }) => xmlInfo.id === this.getInfoId()) ?? array[0];
    this.functions.show({ array, fatherUI: this });
    this.showAwards();
  }

  getInfoId(): number | false {
    return this.dataVo?.xmlInfo.id ?? false;
  }

  showItemInfo(entry: FunctionTask): void {
    this.dataVo = entry;
    this.functions.reload();
    this.showAwards();
  }

  private showAwards(): void {
    const { taskInfo, xmlInfo } = this.dataVo ?? {};
    this.awards.show(xmlInfo?.award);
    const isDay = gameRoleDataManager.roleVo.openDays >= (xmlInfo?.days ?? 0);
    const status = xmlInfo?.award ? taskInfo?.status : undefined;
    this.seal_canRecive.active = status === 1 && isDay;
    this.seal_yilingqu.active = status === 2;
    this.seal_weidacheng.active = status === 0 || (status === 1 && !isDay);
  }

  getAwardBtn(): void {
    const { taskId } = this.dataVo?.taskInfo ?? {};
    if (!taskId) return;
    act(this, {
      send: ['getTaskReward', { taskId }],
      ok: ({ rewardList }) => {
        taskData.updataFuncOpenList({ taskId, status: 2 });
        globalManager.receiveAndShow(rewardList);
        gameContext.mainCity?.functionOpenRed?.();
        this.dataVo = undefined;
      },
      redraw: () => this.initList(),
      // It may have been claimed while the connection was lost
      failed: () => this.isValid && this.initList(),
      toasts: { [-8001]: Lang[102198], other: Lang[102199] },
    });
  }
}
