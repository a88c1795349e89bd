import { Component, type Node } from '~/engine';
import type tableView from '~/ui/list/tableView';
import allSummonData from './allSummonData';
import { logLines } from './drawLog';
import type gemLuckyRankItem from './gemLuckyRankItem';

/** What all players drew in the event, day by day. */
export default class gemLuckyRankUI extends Component {
  list!: tableView<gemLuckyRankItem>;
  empty!: Node;

  init(): void {
    const array = logLines(allSummonData.getlogList());
    this.empty.active = !array.length;
    this.list.show({ array });
  }
}
