import { bracketText } from '~/data/kit/brackets';
import type { Label, Name, Node, Sprite, Tree } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { addVipFrame } from '../badges';
import type tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';
import { type ListOptions, list } from './blocks';
import type PlaceMark from './PlaceMark';
import type { RankAward } from './RankAwards';
import type RewardStrip from './RewardStrip';
import { prizesOf } from './things';

/** Places of a ranking with what they earn, and who holds them. A word stands for those without a number. */
export interface HeldPlace extends RankAward {
  /** Who holds the place, or what it asks for: "至少消耗5000钻石". */
  who: string;
  /** What he is ranked by. */
  value?: string;
  /** His picture and id, where the ranking shows faces: a tap opens his card. */
  head?: number | string;
  vipLv?: number;
  userId?: number;
  /** What a tap on it does in place of that. */
  look?(): void;
  /** What can be done for him, and the word on its button. */
  deed?: { text: string; press(): void };
}

/** A cell of `rankHolders`. */
export class RankHolderItem extends viewCell {
  place!: PlaceMark;
  face!: Node;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  who!: Label;
  value!: Label;
  rewards!: RewardStrip;
  deed!: Node;
  deedText!: Label;
  private shown?: HeldPlace;

  init(index: number, { array }: ListData<HeldPlace>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const { ranking, award, who, value = '', head, vipLv = 0 } = row;
    const places = bracketText(String(ranking));
    this.place.show(Number(places), /\d/.test(places) ? format(Lang[101436], places) : places);
    this.face.active = head !== undefined;
    if (head !== undefined) uiUtils.loadPlayerIcon(Number(head), this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.who.string = who;
    this.value.string = value;
    this.rewards.show(prizesOf(award));
    this.deed.active = !!row.deed;
    this.deedText.string = row.deed?.text ?? '';
    this.shown = row;
  }

  press(): void {
    this.shown?.deed?.press();
  }
  look(): void {
    const { userId, look } = this.shown ?? {};
    if (look) look();
    else if (userId) uicreator.showFriendDetial({ userId });
  }
}

/**
 * What each place of a ranking earns and who holds it:
 * `this.ranks.show({ array: [{ ranking: 1, award: '10002_500', who: '云中行者', value: '消耗: 8000' }, …] })`.
 */
export const rankHolders = <C>(name: Name<C, tableView<RankHolderItem>>, options?: ListOptions): Tree<C> =>
  list(name, 'cell/rankHolderItem', options);
