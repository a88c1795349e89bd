/*
 * Shows one player of a league with his power and the points to be had from him, and passes a
 * click on to the panel, which does the attacking. A cell without a player is hidden.
 */
import { Component, type Label, type Node } from '~/engine';
import type { CoalitionInvadedPlayerVo } from '~/net/messages.generated';
import { showHero } from '~/ui/kit/showHero';
import uiUtils from '~/ui/uiUtils';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type LeagueMemberUI from './LeagueMemberUI';
import leagueInvadeData from './leagueInvadeData';

/** A player of a league, and what a victory over him would bring. */
export default class LeagueMemberItem extends Component {
  hero!: Node;
  who!: Label;
  server!: Label;
  power!: Label;
  prey!: Label;
  /** Nobody robs his own league. */
  raidLine!: Node;
  sword!: Node;
  private userId = 0;
  private panel?: LeagueMemberUI;

  init(_index: number, entry: CoalitionInvadedPlayerVo | undefined, panel: LeagueMemberUI): void {
    const player = entry?.playerVo;
    this.node.active = !!player;
    if (!player) return;
    const { userId, name, serverId, capacity, heroXmlId } = player;
    // Kept for the click, which comes long after this call and has no arguments of its own.
    Object.assign(this, { userId, panel });
    showHero(this.hero, heroXmlId, { size: 0.6 });
    this.who.string = name;
    this.server.string = serverId ? uiUtils.getServerInfoById(serverId).name : '';
    this.power.string = convertMoneyNum2Str(capacity);
    this.prey.string = String(entry.canPlunderScore);
    // Both go by the league the panel shows, so they are the same in all cells of a page.
    this.raidLine.active = this.sword.active = !leagueInvadeData.isMyLeague(panel.leagueId);
  }

  league_btn_click(): void {
    this.panel?.attack(this.userId);
  }
}
