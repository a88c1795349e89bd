/*
 * Fills one cell of the friend list and, when it is pressed, hands the friend's id to the chat
 * panel that came with the list data. Both are kept by init for clickSelf, so a press on a cell
 * that was never filled does nothing.
 */
import modelData from '~/data/modelData';
import type { Label, Node, Sprite } from '~/engine';
import { addVipFrame, showheroHeadAndLabel } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';

interface Friend {
  /** Id of the hero whose picture stands for the player. */
  head: number;
  userName: string;
  vipLv: number;
  userId: number;
}

/** The chat panel that chooses whom to write to. */
interface ChatPanel {
  refreshName(userId: number): void;
  btn_closeFriend(): void;
}

/** A friend to write to. */
export default class ChatFriendItem extends viewCell {
  heroIcon!: Sprite;
  heroFlame!: Sprite;
  vipFlame!: Sprite;
  showName!: Label;
  vipNode!: Node;
  dataVo?: Friend;
  listUI?: ChatPanel;

  init(index: number, { array, listUI }: ListData<Friend> & { listUI?: ChatPanel }): void {
    const friend = array[index];
    this.node.active = !!friend;
    // Stored before the check for an empty index, so that a cell used again without a friend also
    // forgets the old one.
    Object.assign(this, { dataVo: friend, listUI });
    if (!friend) return;
    const hero = modelData.getHeroXmlInfo(friend.head);
    this.heroIcon.node.active = !!hero;
    if (hero) uiUtils.loadHeroIcon(hero.image, this.heroIcon);
    showheroHeadAndLabel(hero?.rarity, undefined, hero?.star, this.heroFlame);
    this.showName.string = friend.userName;
    uiUtils.getLabelColor(this.showName, 0, 14);
    addVipFrame(friend.vipLv, this.vipFlame, this.vipNode);
  }

  clickSelf(): void {
    if (!this.dataVo) return;
    // The panel is optional: without one, both calls are skipped.
    this.listUI?.refreshName(this.dataVo.userId);
    this.listUI?.btn_closeFriend();
  }
}
