import { Component, type Label, type Node } from '~/engine';
import type ChoseGodCirdItem from '~/gear/ChoseGodCirdItem';
import type { Choice, Chosen } from '~/gear/ChoseGodCirdItem';
import gameContext from '../gameContext';
import Lang from '../Lang';
import type tableView from '../list/tableView';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';

/** Lets the player pick one of several things. */
export default class CommonChoiceUI extends Component {
  tableView!: tableView<ChoseGodCirdItem>;
  /** Says that there is nothing to choose. */
  none!: Node;
  tittleT!: Label;
  T_sureBtn!: Label;
  dataList: readonly Choice[] = [];
  /** Set by the cells. */
  currentSelectdItem?: Chosen;
  /** Tells the cells which panel they serve. */
  readonly isCommon = true;
  private reload = false;
  private callback?: (chosen: Choice) => void;

  onLoad(): void {
    this.tittleT.string = Lang[100776];
    this.T_sureBtn.string = Lang[100140];
    uiUtils.getLabelColor(this.tittleT);
    uiUtils.getLabelColor(this.T_sureBtn, 0, 8);
  }

  init(list: readonly Choice[], callback?: (chosen: Choice) => void): void {
    this.dataList = list;
    this.callback = callback;
    this.currentSelectdItem = undefined;
  }

  start(): void {
    this.initList();
  }

  initList(): void {
    const data = { array: this.dataList, fatherUI: this };
    this.none.active = !this.dataList.length;
    if (this.reload) this.tableView.reload(data, 0);
    else this.tableView.show(data);
    this.reload = true;
  }

  sureBtn(): void {
    if (!this.currentSelectdItem) {
      uicreator.showToast(Lang[100777]);
      return;
    }
    this.callback?.(this.currentSelectdItem.dataVo);
    this.onClose();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
