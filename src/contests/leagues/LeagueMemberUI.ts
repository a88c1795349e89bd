/*
 * Pages through the players of one league and starts attacks on them. The opener hands over the
 * first page, and later pages are asked from the server by their first index. An attack runs
 * through raid(), which renews the raid data before the panel is drawn and its page loaded again.
 * Page number and players change together, and only when an answer has come.
 */
import type { Label, Node } from '~/engine';
import type { CoalitionInvadedPlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import type ModePanel from '../ModePanel';
import type LeagueMemberItem from './LeagueMemberItem';
import leagueInvadeData from './leagueInvadeData';
import RaidPanel from './RaidPanel';
import { closedToasts, raid } from './raid';
import { PER_PAGE, Raid } from './rules';

/** The players of a league, six on a page: whom the player beats loses points to him. */
export default class LeagueMemberUI extends RaidPanel {
  who!: Label;
  members: LeagueMemberItem[] = [];
  page!: Label;
  arrows: Node[] = [];
  playerList: readonly CoalitionInvadedPlayerVo[] = [];
  leagueId = 0;
  maxPage = 1;
  /** It turns with the answer. */
  pages = 1;

  /** The first page comes along. */
  init(
    players: readonly CoalitionInvadedPlayerVo[] | Parameters<ModePanel['init']>[0],
    leagueId = 0,
    hub?: ContestHub,
    maxPage = 1,
  ): void {
    super.init(hub);
    // Anything but an array leaves the players as they are.
    if (Array.isArray(players)) this.playerList = players;
    Object.assign(this, { leagueId, maxPage });
  }

  draw(): void {
    super.draw();
    this.who.string = leagueInvadeData.getLeagueName(this.leagueId);
    this.page.string = `${this.pages}/${this.maxPage}`;
    for (const arrow of this.arrows) arrow.active = this.maxPage > 1;
    this.members.forEach((cell, i) => {
      cell.init(i, this.playerList[i], this);
    });
  }

  changePages(_touch: unknown, by: number): void {
    // Wraps around at both ends. With 3 pages, one back from page 1 is (0 - 1 + 3) % 3 + 1 = 3.
    // Adding maxPage keeps the remainder from going negative.
    this.load(((this.pages - 1 + by + this.maxPage) % this.maxPage) + 1);
  }

  private load(page: number): void {
    act(this, {
      send: ['getCoalitionInvadedCoalitionInfo', { id: this.leagueId, beginIndex: PER_PAGE * (page - 1) }],
      ok: ({ playerList }) => {
        this.playerList = playerList;
        this.pages = page;
      },
      redraw: () => this.draw(),
      toasts: { ...closedToasts, [-10]: Lang[104315] },
    });
  }

  attack(userId: number): void {
    // Without turns nothing is sent, and the purchase of turns opens instead.
    if (leagueInvadeData.turns().count <= 0) this.bugBtn();
    else
      raid(this, userId, Raid.Attack, () => {
        this.draw();
        // What the others have now
        this.load(this.pages);
      });
  }

  showTeam(): void {
    uicreator.createNewGeneral(0);
  }
}
