/*
 * Loads the present bouts of one group and leads on to its past bouts, its ranking and the
 * server's matches. The bouts are kept after loading because the ranking is worked out from them.
 * Both the past bouts and the ranking are laid over listArea only, and both are refused until the
 * stage after the draw.
 */
import type { Label, Node } from '~/engine';
import type { HeroKingFightInfo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { Stage } from './finals';
import heroKingData from './HeroKingData';
import type KingBoutItem from './KingBoutItem';
import KingPanel, { type Below } from './KingPanel';

const SERVER_TAB = 2;

/** A group: whom the bouts of the present stage set against each other. */
export default class HeroKingXiaoZuSaiUI extends KingPanel {
  head!: Label;
  bouts!: tableView<KingBoutItem>;
  listArea!: Node;
  /**
   * Undefined until the answer has come, which showRanking takes as not ready. An answer without
   * the group gives an empty array instead.
   */
  allGroupData?: HeroKingFightInfo[];
  private groupId = 0;

  init(group: { groupId: number }, fatherUI?: Below): void {
    this.groupId = group.groupId;
    this.cover(fatherUI?.content);
  }

  start(): void {
    this.head.string = format(Lang[105163], this.groupId);
    this.endWithStage();
    // Sends status 0, where the panel of past bouts sends the present status less one.
    act(this, {
      send: ['getHeroKingGroupInfo', { groupId: this.groupId, status: 0 }],
      ok: ({ groupInfoList: [group] }) => {
        this.allGroupData = group?.fightInfoList ?? [];
      },
      redraw: () => this.bouts.show({ array: this.allGroupData! }),
    });
  }

  showPast(): void {
    if (heroKingData._data.status <= Stage.DRAWN) uicreator.showToast(Lang[105186]);
    else uicreator.showHeroKingXiaoZuSaiPreLuXiangUI({ groupId: this.groupId }, this, this.listArea);
  }
  showRanking(): void {
    // After the draw alone there is no ranking yet. Later on, a tap before the bouts have arrived
    // does nothing.
    if (heroKingData._data.status <= Stage.DRAWN) uicreator.showToast(Lang[105187]);
    else if (this.allGroupData) uicreator.showHeroKingXiaoZuSaiRankUI(this.allGroupData, this, this.listArea);
  }
  showServer(): void {
    uicreator.showHeroKingCommonBiSaiUI(SERVER_TAB, this);
  }
}
