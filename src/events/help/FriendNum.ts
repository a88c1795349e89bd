/*
 * Shows one place in the friends' lists: who holds it, what he brings and whether that can be
 * claimed. init() fills the cell from its row and ties the button to that row, and the press goes
 * back to the panel, which does the claiming.
 */
import ItemXmlId from '~/data/ItemXmlId';
import { Claim } from '~/data/kit/ladder';
import { readItems } from '~/data/kit/textLists';
import type { Button, Label, Node, Sprite } from '~/engine';
import type { HelpBoxFriendVo } from '~/net/messages.generated';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ForHelpFunctionTest from './ForHelpFunctionTest';

/** A place for a friend who has come through a box, and what he brings. */
export interface BoxFriend {
  /**
   * Negative for a free place, counting down from -1.
   */
  id: number;
  /** What is asked for: 3 for his first level, 4 for the later one, 5 for what he has paid. */
  type: 3 | 4 | 5;
  state: Claim;
  /** Nobody yet without one. */
  friend?: HelpBoxFriendVo;
  level?: number;
  reward?: string;
  /** Help coins that come back. */
  value?: number;
}

export default class FriendNum extends viewCell {
  head!: Sprite;
  slot!: Label;
  title!: Label;
  level!: Label;
  reward!: ItemFace;
  claimButton!: Button;
  dot!: Node;
  taken!: Node;
  private claims = () => {};

  init(index: number, { array, panel }: ListData<BoxFriend> & { panel: ForHelpFunctionTest }): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const { friend, type, state, level, reward, value = 0 } = row;
    // What a friend paid comes back as coins, so that item is made here from `value`; a free place
    // of type 5 has a count of 0. The other types show the first item of their reward.
    const [thing] = type === 5 ? [{ id: ItemXmlId.HELPSCORE, num: value }] : readItems(reward);
    this.claims = () => panel.claimFriend(row);
    this.head.node.active = !!friend;
    if (friend) uiUtils.loadPlayerIcon(friend.head, this.head);
    this.slot.string = format(Lang[100444], index + 1);
    this.title.string = friend?.userName ?? (type === 5 ? '' : '虚位以待');
    this.level.string = friend && level ? `Lv：${friend.lv}/${level}` : '';
    this.reward.node.active = !!thing;
    this.reward.show(thing && { id: thing.id, count: thing.num });
    this.claimButton.node.active = state !== Claim.Taken;
    // Type 5 stays open to presses with nothing to claim, so that claimFriend() can answer with a
    // toast; `isIdle` still marks it as not ready.
    this.claimButton.interactable = state === Claim.Ready || type === 5;
    this.claimButton.isIdle = state !== Claim.Ready;
    this.dot.active = state === Claim.Ready;
    this.taken.active = state === Claim.Taken;
  }

  getBtn(): void {
    this.claims();
  }
}
