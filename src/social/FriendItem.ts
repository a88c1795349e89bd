import type { Button, Node } from '~/engine';
import type { FriendVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type FriendUI from './FriendUI';
import { sendGifts, takeGifts } from './gifts';
import type PlayerLine from './PlayerLine';
import { agreeTo, refusePlayers, unblockPlayer } from './playerActions';

type Data = ListData<FriendVo> & { listUI: FriendUI; type: number };

/** A friend, one who would like to be, or one who is blocked. */
export default class FriendItem extends viewCell {
  player!: PlayerLine;
  /** The buttons of each tab. */
  groups: Node[] = [];
  send!: Button;
  take!: Button;
  dataVo?: FriendVo;
  private listUI?: FriendUI;

  init(index: number, { array, listUI, type }: Data): void {
    const player = array[index];
    this.node.active = !!player;
    Object.assign(this, { dataVo: player, listUI });
    if (!player) return;
    this.player.show(player);
    this.groups.forEach((group, i) => {
      group.active = i + 1 === type;
    });
    this.send.interactable = player.give;
    this.take.interactable = player.receive;
  }

  checkPlayerInfo(): void {
    if (this.dataVo) uicreator.showFriendDetial(this.dataVo);
  }

  // The row may show another player when the answer comes: the panel sends, for the player that was pressed

  btn_sendPrestige(): void {
    this.act((panel, id) => sendGifts(panel, [id]));
  }
  btn_getPrestige(): void {
    this.act((panel, id) => takeGifts(panel, [id]));
  }
  btn_refuse(): void {
    this.act((panel, id) => refusePlayers(panel, [id]));
  }
  btn_pass(): void {
    this.act((panel, id) => agreeTo(panel, [id]));
  }
  btn_removeBlack(): void {
    this.act((panel, id) => unblockPlayer(panel, id, { said: Lang[101225] }));
  }

  private act(send: (panel: FriendUI, id: number) => void): void {
    if (this.dataVo && this.listUI) send(this.listUI, this.dataVo.userId);
  }
}
