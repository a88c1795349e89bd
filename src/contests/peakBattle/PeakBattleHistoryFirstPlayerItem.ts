/*
 * Fills one cell of the champions' list from the entry at its index, and hides the cell when the
 * list has none there.
 */
import type { TopBattlefieldTopVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';

/** A champion and his season. */
export default class PeakBattleHistoryFirstPlayerItem extends viewCell {
  player!: PlayerRow;

  init(index: number, { array }: ListData<TopBattlefieldTopVo>): void {
    const top = array[index];
    this.node.active = !!top;
    if (!top) return;
    const { name, head, vipLv: vip, capacity: power, serverId, season } = top;
    const under = uiUtils.getServerInfoById(serverId).name;
    // The season takes the row's value, so season 3 reads '第3届'; the server's name stands under
    // the player's.
    this.player.show({ name, head, vip, power, under, value: format('第%s届', season) });
  }
}
