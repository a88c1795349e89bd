/*
 * Fills one line of a ladder from an array that may have gaps: an entry gives the name with its
 * server, the power, the hero and the heads of the captives, a gap gives the look of a free place.
 * `init` leaves the lord's id in `lord`, where `look` finds it at a tap.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Digits, Label, Node, Sprite } from '~/engine';
import type { CrossSlaveRankVo } from '~/net/messages.generated';
import { showHero } from '~/ui/kit/showHero';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { serverOf } from './LoserCell';

const OWN_STYLE = 2;
const STYLE = 5;

/** One of the best lords with his hero and his captives; a place that nobody has taken yet waits for somebody. */
export default class CatchLoserContentItem extends viewCell {
  filled!: Node;
  free!: Node;
  crown!: Node;
  first!: Node;
  hero!: Node;
  title!: Label;
  power!: Digits;
  heads: Sprite[] = [];
  names: Label[] = [];
  servers: Label[] = [];
  private lord = 0;

  init(index: number, { array }: ListData<CrossSlaveRankVo | undefined>): void {
    const { master, power = 0, slaver = [] } = array[index] ?? {};
    // 0 stands for nobody: `look` then does nothing, and the id of a lord shown here earlier isn't
    // kept.
    this.lord = master?.userId ?? 0;
    this.filled.active = !!master;
    this.free.active = !master;
    // Decided before the return below, so it follows the index alone, even while nobody holds the
    // first place.
    this.crown.active = this.first.active = index === 0;
    if (!master) return;
    this.title.string = `${master.name}(${serverOf(master.serverId)})`;
    const isOwn = master.userId === gameRoleDataManager.roleVo.userId;
    uiUtils.getLabelColor(this.title, undefined, isOwn ? OWN_STYLE : STYLE);
    this.power.text = `k${convertMoneyNum2Str(power)}`;
    showHero(this.hero, master.heroXmlId, { size: 0.9 });
    // `heads`, `names` and `servers` belong together by index. With two heads and one captive the
    // second head's parent is hidden and its texts are emptied; captives beyond the number of
    // heads aren't drawn.
    this.heads.forEach((head, i) => {
      const captive = slaver[i];
      head.node.parent!.active = !!captive;
      if (captive) uiUtils.loadPlayerIcon(captive.head, head);
      this.names[i]!.string = captive?.name ?? '';
      this.servers[i]!.string = captive ? serverOf(captive.serverId) : '';
    });
  }

  look(): void {
    if (this.lord) lookAtTeam({ userId: this.lord });
  }
}
