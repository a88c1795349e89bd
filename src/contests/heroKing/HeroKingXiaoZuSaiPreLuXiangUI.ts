/*
 * Fetches the bouts of one group from the stage before the present one and lists them. It takes
 * the place of the list in the group's panel, which is handed over as a node to cover.
 */
import type { Label, Node } from '~/engine';
import type { HeroKingFightInfo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import heroKingData from './HeroKingData';
import type KingBoutItem from './KingBoutItem';
import KingPanel, { type Below } from './KingPanel';

/** The bouts of a group that were decided last, to be watched. */
export default class HeroKingXiaoZuSaiPreLuXiangUI extends KingPanel {
  head!: Label;
  bouts!: tableView<KingBoutItem>;
  private groupId = 0;

  init(group: { groupId: number }, _fatherUI?: Below, list?: Node): void {
    this.groupId = group.groupId;
    this.cover(list);
  }

  start(): void {
    this.head.string = heroKingData.pastTitle(this.groupId);
    let array: HeroKingFightInfo[] = [];
    // The request names the previous status, matching the title above. An answer without the group
    // leaves the array empty, so an empty list is shown.
    act(this, {
      send: ['getHeroKingGroupInfo', { groupId: this.groupId, status: heroKingData._data.status - 1 }],
      ok: ({ groupInfoList: [group] }) => {
        array = group?.fightInfoList ?? [];
      },
      redraw: () => this.bouts.show({ array }),
    });
  }
}
