import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type BrowseItem from './BrowseItem';

/** All that a pool can bring, the best first. */
export default class BrowseUI extends Component {
  list!: tableView<BrowseItem>;

  init(pool: number): void {
    this.list.show({ array: modelData.getRecruits(pool).toReversed() });
  }
}
