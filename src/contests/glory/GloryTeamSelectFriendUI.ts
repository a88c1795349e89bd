/*
 * Lists the players who wait to fight along, searches for others at a price that depends on the
 * searches made, and puts the chosen one in the place given to init. Both actions write their
 * result into the shared team data, from which the list is redrawn. The team panel that opened
 * this window is refreshed too, if it still exists.
 */
import { Component, type Label, type Node } from '~/engine';
import type { SimplePlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type tableView from '~/ui/list/tableView';
import type GloryTeamSelectFriendItem from './GloryTeamSelectFriendItem';
import type GloryTeamUI from './GloryTeamUI';
import gloryTeamData from './gloryTeamData';
import { Search, searchPrice } from './prices';

/** Who would fight along, at one of the two places beside the player. */
export default class GloryTeamSelectFriendUI extends Component {
  list!: tableView<GloryTeamSelectFriendItem>;
  empty!: Node;
  price!: Label;
  private location = 1;
  private hub?: GloryTeamUI;

  init(location: number, hub?: GloryTeamUI): void {
    Object.assign(this, { location, hub });
  }

  start(): void {
    this.initList();
  }

  initList(): void {
    const { waitingTeammateList, teammateCount } = gloryTeamData.gloryTeamInfo;
    // An entry without a player yields an empty array, which flatMap drops.
    const array = waitingTeammateList.flatMap(({ playerVo }) => playerVo ?? []);
    this.list.renew({ array, fatherUI: this });
    this.empty.active = !array.length;
    writePrice(this.price, searchPrice(Search.Mates, teammateCount));
  }

  search(): void {
    const info = gloryTeamData.gloryTeamInfo;
    act(this, {
      diamonds: searchPrice(Search.Mates, info.teammateCount),
      send: ['gloryTeamRefreshTeammate'],
      ok({ waitingTeammateList }) {
        // Read again when the answer comes, so that the count goes up from its present value; the
        // redraw then shows the price of the next search.
        const { teammateCount } = gloryTeamData.gloryTeamInfo;
        Object.assign(gloryTeamData.gloryTeamInfo, { waitingTeammateList, teammateCount: teammateCount + 1 });
      },
      redraw: () => this.initList(),
    });
  }

  choose(player: SimplePlayerVo): void {
    const { location: position } = this;
    act(this, {
      send: ['gloryTeamSelectTeammate', { teammateId: player.userId, serverId: player.serverId, position }],
      ok: () => {
        // Must come before the team panel is drawn, since that reads the mates from the shared
        // data.
        gloryTeamData.setMate(player, position);
        if (this.hub?.isValid) this.hub.drawTeams();
      },
      redraw: () => this.initList(),
    });
  }
}
