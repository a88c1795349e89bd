/*
 * Shows a list in a table and hands the chosen cell's data to a callback. `init` has to come
 * before `start`, which builds the table from the stored list. The cells get the panel as
 * `fatherUI` and write their choice to `currentSelectdItem`, which `sureBtn` reads.
 */
import { Component, type Label } from '~/engine';
import { gameContext } from './gameContext';
import Lang from './Lang';
import type tableView from './tableView';
import uicreator from './uicreator';
import uiUtils from './uiUtils';

/** A cell that can be chosen. */
export interface ChoiceCell<T = unknown> {
  dataVo: T;
}

/** Lets the player pick one of several things. */
export default class CommonChoiceUI<T = unknown> extends Component {
  tableView!: tableView;
  tittleT!: Label;
  T_sureBtn!: Label;
  dataList: readonly T[] = [];
  /** The chosen cell; the cells set it. */
  currentSelectdItem?: ChoiceCell<T>;
  /** Tells the cells which panel they serve. */
  readonly isCommon = true;
  /**
   * Set once the table is built; from then on `initList` reloads it.
   */
  private reload = false;
  private callback?: (chosen: T) => void;

  onLoad(): void {
    this.tittleT.string = Lang[100776];
    this.T_sureBtn.string = Lang[100140];
    uiUtils.getLabelColor(this.tittleT);
    uiUtils.getLabelColor(this.T_sureBtn, 0, 8);
  }

  /**
   * This stores the list and forgets the old choice, but a table already built shows the new list
   * only after `initList`.
   */
  init(list: readonly T[], callback?: (chosen: T) => void): void {
    this.dataList = list;
    this.callback = callback;
    this.currentSelectdItem = undefined;
  }

  start(): void {
    this.initList();
  }

  initList(): void {
    const data = { array: this.dataList, fatherUI: this };
    if (this.reload) this.tableView.reload(data, 0);
    else this.tableView.initTableView(this.dataList.length, data);
    this.reload = true;
  }

  /**
   * Without a choice the panel stays open with a toast. Otherwise the callback runs first, while
   * the panel still stands.
   */
  sureBtn(): void {
    if (!this.currentSelectdItem) {
      uicreator.showToast(Lang[100777]);
      return;
    }
    this.callback?.(this.currentSelectdItem.dataVo);
    this.onClose();
  }

  onClose(): void {
    gameContext.mainCity?.removeModule?.(this.node);
  }
}
