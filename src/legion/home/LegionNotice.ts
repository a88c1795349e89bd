/*
 * Lists the ready texts of one kind and hands the tapped one to whoever opened the panel; a row
 * gets there through `fatherUI`, on which it calls `saveMethod`.
 */
import legionData from '~/data/stores/legionData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import type LegionNoticeItem from './LegionNoticeItem';

const titles = ['', '公会公告', '公会宣言'];

/** Ready words to choose from: notices (1) or declarations (2). A tap takes them. */
export default class LegionNotice extends Component {
  titleT!: Label;
  tableView!: tableView<LegionNoticeItem>;
  private callback?: (text: string) => void;

  init(callback?: (text: string) => void, type = 1): void {
    this.callback = callback;
    this.titleT.string = titles[type] ?? '';
    this.tableView.show({ array: legionData.getLegionNotice(type), fatherUI: this });
  }

  saveMethod(text: string): void {
    const { callback } = this;
    // Opened without a callback, the panel is just for reading: a tap neither closes it nor does
    // anything else.
    if (!callback) return;
    gameContext.closePanel(this.node);
    callback(text);
  }
}
