/*
 * Shows one candidate and passes a choice to the panel, which knows the place to be filled. A look
 * at the candidate's team is opened from here directly. Both act on the player kept from init and
 * do nothing in an empty cell.
 */
import type { Node } from '~/engine';
import type { SimplePlayerVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import type GloryTeamSelectFriendUI from './GloryTeamSelectFriendUI';
import gloryTeamData from './gloryTeamData';

/** Somebody who would fight along. */
export default class GloryTeamSelectFriendItem extends viewCell {
  player!: PlayerRow;
  /** On who stands in the team already. */
  chosen!: Node;
  private one?: SimplePlayerVo;
  private panel?: GloryTeamSelectFriendUI;

  init(
    index: number,
    { array, fatherUI }: ListData<SimplePlayerVo> & { fatherUI: GloryTeamSelectFriendUI },
  ): void {
    const one = array[index];
    this.node.active = !!one;
    Object.assign(this, { one, panel: fatherUI });
    if (!one) return;
    const { head, vipLv: vip, name, capacity: power, serverId, userId } = one;
    // Places in the team can be empty, hence the optional access. A candidate who already has a
    // place is shown as quiet and gets the mark.
    const quiet = gloryTeamData.myTeams.some(mate => mate?.userId === userId);
    this.player.show({ head, vip, name, power, under: uiUtils.getServerInfoById(serverId).name, quiet });
    this.chosen.active = quiet;
  }

  choose(): void {
    if (this.one) this.panel?.choose(this.one);
  }
  look(): void {
    if (this.one) lookAtTeam(this.one);
  }
}
