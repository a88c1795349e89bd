/*
 * Fills one row of the list of functions from the entry at its index, and hands a tap on the row
 * to the panel that owns the list. The row doesn't keep whether it is the chosen one: each fill
 * compares its id with the panel's, so a new choice shows only once the rows are filled again.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { FunctionTask } from '~/data/stores/TaskData';
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type FunctionOpenUI from './FunctionOpenUI';

/** One function: from when it is open, and whether its gift is still there. */
export default class FunctionOpenItem extends viewCell {
  icon!: Sprite;
  nameT!: Label;
  openLevelT!: Label;
  selectedNode!: Node;
  red!: Node;
  seal_yilingqu!: Node;
  dataVo?: FunctionTask;
  fatherUI?: FunctionOpenUI;

  init(index: number, { array, fatherUI }: ListData<FunctionTask> & { fatherUI?: FunctionOpenUI }): void {
    this.dataVo = array[index];
    this.fatherUI = fatherUI;
    this.node.active = !!this.dataVo;
    if (!this.dataVo) return;
    const { taskInfo, xmlInfo } = this.dataVo;
    const isDay = gameRoleDataManager.roleVo.openDays >= xmlInfo.days;
    this.nameT.string = xmlInfo.describe;
    // A claimed gift keeps the level text, even where the server's day is still short of the
    // row's.
    this.openLevelT.string =
      isDay || taskInfo.status === 2
        ? format(Lang[100185], xmlInfo.finishNum)
        : format(Lang[100919], xmlInfo.days);
    uiUtils.loadgetFunctionOpenIcon(xmlInfo.icon, this.icon);
    this.icon.grey = !taskInfo.status;
    this.red.active = taskInfo.status === 1 && isDay;
    this.seal_yilingqu.active = taskInfo.status === 2;
    this.selectedNode.active = this.fatherUI?.getInfoId() === xmlInfo.id;
  }

  clicked(): void {
    if (this.dataVo) this.fatherUI?.showItemInfo(this.dataVo);
  }
}
