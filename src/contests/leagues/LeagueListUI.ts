/*
 * Lists the servers of the last raid data, one row for each server with the number of its league,
 * and closes when the raid ends.
 */
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type LeagueListItem from './LeagueListItem';
import leagueInvadeData from './leagueInvadeData';
import { closesWithRaid } from './raid';

/** Which server belongs to which league. */
export default class LeagueListUI extends Component {
  list!: tableView<LeagueListItem>;

  start(): void {
    closesWithRaid(this);
  }

  init(): void {
    this.list.show({ array: leagueInvadeData.getAllLeagueInfo() });
  }
}
