/*
 * Takes a pool's recruits, keeps those that isThere admits for the role's openDays, and hands them
 * to the list.
 */
import { isThere } from '~/data/draws';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type BrowseItem from './BrowseItem';

/** All that a pool can bring today, the best first. */
export default class BrowseUI extends Component {
  list!: tableView<BrowseItem>;

  init(pool: number): void {
    const { openDays } = gameRoleDataManager.roleVo;
    const there = modelData.getRecruits(pool).filter(({ xmlId }) => isThere(xmlId, openDays));
    // The table's order runs the other way, so its last row is shown first.
    this.list.show({ array: there.toReversed() });
  }
}
