/*
 * Fills one row of the server list: the entry at the row's index gives the league emblem, the
 * server name and the league name, and a row without an entry is hidden.
 */
import type { Label, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { leagueName } from './rules';

/** A server and its league. */
export default class LeagueListItem extends viewCell {
  emblem!: Sprite;
  serverName!: Label;
  leagueName!: Label;

  init(index: number, { array }: ListData<{ serverId: number; leagueId: number }>): void {
    const entry = array[index];
    this.node.active = !!entry;
    if (!entry) return;
    this.emblem.setPicture(`league/${entry.leagueId}`);
    this.serverName.string = uiUtils.getServerInfoById(entry.serverId).name;
    this.leagueName.string = leagueName(entry.leagueId);
  }
}
