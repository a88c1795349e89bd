/*
 * Shows one league in the overview and opens its members on a tap. The item sends the request in
 * the hub's name and hands the first players, along with the number of pages, to the member panel.
 */
import { Component, type Label, type Node, type Sprite } from '~/engine';
import type { CoalitionInvadedCoalitionVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type LeagueInvadeUI from './LeagueInvadeUI';
import leagueInvadeData from './leagueInvadeData';
import { closedToasts } from './raid';

/** A league: its name, rank and points. A tap leads to its players. */
export default class LeagueInvadeItem extends Component {
  emblem!: Sprite;
  who!: Label;
  rank!: Label;
  score!: Label;
  mine!: Node;
  private league?: CoalitionInvadedCoalitionVo;
  private hub?: LeagueInvadeUI;

  /**
   * Without a league the node is hidden, and the stored one is cleared too, so a tap finds nothing
   * to ask for.
   */
  init(_index: number, league: CoalitionInvadedCoalitionVo | undefined, hub: LeagueInvadeUI): void {
    Object.assign(this, { league, hub });
    this.node.active = !!league;
    if (!league) return;
    const { id, rank, score } = league;
    this.emblem.setPicture(`league/${id}`);
    this.who.string = leagueInvadeData.getLeagueName(id);
    // A rank of 0 or less means no place, and a word stands there instead of the number.
    this.rank.string = `${Lang[104234]}${rank > 0 ? rank : Lang[104292]}`;
    this.score.string = `${Lang[104232]}${score}`;
    this.mine.active = leagueInvadeData.isMyLeague(id);
  }

  league_btn_click(): void {
    const { league, hub } = this;
    if (!league || !hub) return;
    const { id, userNum } = league;
    act(
      hub,
      {
        send: ['getCoalitionInvadedCoalitionInfo', { id, beginIndex: 0 }],
        // The request starts at index 0 and brings only a first part; the page count comes from
        // userNum, the league's size as known at the tap.
        ok: ({ playerList }) =>
          uicreator.showLeagueMemberUI(playerList, id, hub, leagueInvadeData.getLeaguePage(userNum)),
        toasts: { ...closedToasts, [-10]: Lang[104315] },
      },
      id,
    );
  }
}
