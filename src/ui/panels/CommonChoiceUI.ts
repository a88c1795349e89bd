import { Component, type Label, type Node } from '~/engine';
import gameContext from '../gameContext';
import Lang from '../Lang';
import type tableView from '../list/tableView';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';

/** What was chosen. */
export interface Choice {
  dataVo: unknown;
}

/** Lets the player pick one of several things. */
export default class CommonChoiceUI extends Component {
  tableView!: tableView;
  /** Says that there is nothing to choose. */
  none!: Node;
  tittleT!: Label;
  T_sureBtn!: Label;
  dataList: readonly unknown[] = [];
  /** Set by the cells. */
  currentSelectdItem?: Choice;
  /** Tells the cells which panel they serve. */
  readonly isCommon = true;
  private reload = false;
  private callback?: (chosen: unknown) => void;

  onLoad(): void {
    this.tittleT.string = Lang[100776];
    this.T_sureBtn.string = Lang[100140];
    uiUtils.getLabelColor(this.tittleT);
    uiUtils.getLabelColor(this.T_sureBtn, 0, 8);
  }

  init(list: readonly unknown[], callback?: (chosen: unknown) => void): void {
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
    else this.tableView.initTableView(this.dataList.length, data);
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
