/*
 * Fills a scroll list with one entry for each source of a team's strength. The player's own team
 * is built from local data and shown at once; another player's team is asked from the server and
 * shown when the answer comes. Both ways end in the same filling step.
 */
import attrData from '~/data/attr/AttrData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import TeamVo from '~/data/vo/TeamVo';
import { Component, findPrefab, type ScrollView } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import FightShowItem from './FightShowItem';
import { sourcesOf } from './strength/sources';

const OTHER_SERVER = -1;

/** Where the strength of one side of a battle comes from, source by source. */
export default class FightShowAttr extends Component {
  sources!: ScrollView;

  init(playerId: number): void {
    if (playerId === gameRoleDataManager.roleVo.userId) {
      this.fill(attrData.buildTeamVo());
      return;
    }
    serviceProxy.getTeamInfo({ userId: playerId }, ({ head: { result }, body }) => {
      // The component may be gone by the time the answer arrives, and its list with it.
      if (!this.isValid) return;
      if (result === 1 && body.teamInfo) this.fill(TeamVo.coverTeamObj2TeamVo(body.teamInfo));
      else if (result === OTHER_SERVER) uicreator.showToast(Lang[104131]);
    });
  }

  private fill(team: TeamVo): void {
    for (const source of sourcesOf(team)) {
      const node = findPrefab('fight/fightShowItem')!.instantiate();
      node.getComponent(FightShowItem)!.init(source);
      this.sources.content.addChild(node);
    }
  }
}
