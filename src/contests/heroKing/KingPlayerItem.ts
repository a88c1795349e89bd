import type { SimplePlayerVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import type { PlayerText } from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { lookAtTeam } from '~/ui/otherTeam';
import uiUtils from '~/ui/uiUtils';
import { nearness, ownTag } from '../tournament/BoutSide';

/** Somebody in one of the tournament's rankings: what is written beside him, and who he is. */
export type Placed = Partial<PlayerText> & {
  player: Pick<SimplePlayerVo, 'name' | 'head' | 'vipLv' | 'capacity' | 'serverId'> & { userId: number };
};

/** Fills a player's row; names have the colour of their nearness. */
function showPlayer(row: PlayerRow, { player, ...text }: Placed): void {
  const { name, head, vipLv: vip, capacity: power, serverId, userId } = player;
  const server = uiUtils.getServerInfoById(serverId).name;
  row.show({
    name,
    head,
    vip,
    power,
    ...text,
    under: [ownTag(userId), server, text.under].filter(Boolean).join('  '),
  });
  uiUtils.getLabelColor(row.title, nearness(userId, serverId));
}

export default class KingPlayerItem extends viewCell {
  player!: PlayerRow;
  private shown?: Placed;

  init(index: number, { array }: ListData<Placed>): void {
    this.shown = array[index];
    this.node.active = !!this.shown;
    if (this.shown) showPlayer(this.player, this.shown);
  }

  look(): void {
    if (this.shown?.player.userId) lookAtTeam(this.shown.player);
  }
}
