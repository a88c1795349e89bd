import { Component, type Node } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import type ChoseGodCirdItem from '../items/ChoseGodCirdItem';
import type { Choice, Chosen } from '../items/ChoseGodCirdItem';
import type tableView from '../list/tableView';
import uicreator from '../uicreator';

/** Lets the player pick one of several things. */
export default class CommonChoiceUI extends Component {
  tableView!: tableView<ChoseGodCirdItem>;
  /** Says that there is nothing to choose. */
  none!: Node;
  dataList: readonly Choice[] = [];
  /** Set by the cells. */
  currentSelectdItem?: Chosen;
  /** Tells the cells which panel they serve. */
  readonly isCommon = true;
  private reload = false;
  /** Told the choice, or nothing when the panel closes without one. */
  private callback?: (chosen?: Choice) => void;

  init(list: readonly Choice[], callback?: (chosen?: Choice) => void): void {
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
    const { callback, currentSelectdItem } = this;
    this.callback = undefined;
    callback?.(currentSelectdItem.dataVo);
    this.onClose();
  }

  afterClose(): void {
    this.callback?.();
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
