/*
 * Shows a player in the small friend panel, with a button to ask him or a tick to choose him,
 * depending on the type of the list. Asking goes through the panel, while ticks are kept in
 * friendData and not in the row.
 */
import friendData from '~/data/stores/friendData';
import type { Node, Toggle } from '~/engine';
import type { FriendVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type FriendUISmall from './FriendUISmall';
import type PlayerLine from './PlayerLine';

type Data = ListData<FriendVo> & { listUI: FriendUISmall; type: number };

/** A stranger to ask, or a friend to tick. */
export default class FriendItemSmall extends viewCell {
  player!: PlayerLine;
  apply!: Node;
  tick!: Toggle;
  dataVo?: FriendVo;
  private listUI?: FriendUISmall;

  init(index: number, { array, listUI, type }: Data): void {
    const player = array[index];
    this.node.active = !!player;
    // Done before the return, so that an empty row forgets its former player and its handlers do
    // nothing.
    Object.assign(this, { dataVo: player, listUI });
    if (!player) return;
    this.player.show(player);
    this.apply.active = type === 1;
    this.tick.node.active = type === 2;
    // A row that gets another player takes over that player's tick, not the one it showed before.
    this.tick.isChecked = friendData.judgeIdIsInremoveFriendIdList(player.userId);
  }

  btn_apply(): void {
    if (this.dataVo) this.listUI?.ask(this.dataVo.userId);
  }

  toggleClick(): void {
    if (!this.dataVo) return;
    const { userId } = this.dataVo;
    // The toggle's own state decides, so the list of ids follows what the player sees.
    if (this.tick.isChecked) friendData.addRemoveFriendIdList(userId);
    else friendData.removeRemoveFriendIdList(userId);
  }
}
