import { Component, type Node } from '~/engine';
import { fillGrid } from '../kit/grid';
import type tableView from '../list/tableView';
import uiUtils from '../uiUtils';
import type itemShowComp_smallNum from './itemShowComp_smallNum';

/** What a reward box holds, before it is taken. */
export default class summonBoxShow extends Component {
  list!: tableView<itemShowComp_smallNum>;
  /** In place of rewards that there aren't. */
  empty!: Node;

  init(rewards: string): void {
    const array = uiUtils.getShowList(rewards);
    this.empty.active = !array.length;
    this.list.node.active = !!array.length;
    fillGrid(this.list, { array }, [4, 2]);
  }
}
