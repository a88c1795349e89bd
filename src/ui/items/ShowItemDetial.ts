/*
 * Tells name, held count and description of one thing in a tip at its anchor. `init` only stores
 * what is asked and draws nothing; `fill` looks up the row by id and writes the labels, so `init`
 * has to come first.
 */
import { type ItemInfo, infoOf, kindOf } from '~/data/itemKinds';
import type { Label, Node } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { showheroHeadAndLabel } from '../badges';
import Tip from '../kit/Tip';
import uiUtils from '../uiUtils';
import { isNoShowHaveCount, ownedOf } from './owned';

/** Rows of some kinds carry their text under another name. */
type Described = ItemInfo & { description?: string };
/** Kinds that tell neither their star nor a text. */
const SILENT = new Set([12, 13]);

/** What a thing is and how many of it the player owns. */
export default class ShowItemDetial extends Tip {
  showNameT!: Label;
  showHaveCountT!: Label;
  showContentT!: Label;
  itemId = 0;
  type?: number;
  protected readonly seconds = 3;

  init(anchor: Node, itemId: number | string, isUp = true, type?: number): void {
    this.itemNode = anchor;
    this.itemId = Number(itemId);
    this.isUp = isUp;
    this.type = type;
  }

  isNoShowHaveCount(): boolean {
    return isNoShowHaveCount(this.itemId);
  }

  protected fill(): void {
    const { itemId } = this;
    // A type that was passed in wins over the kind derived from the id; if both are missing or 0,
    // it is taken as kind 1.
    const kind = this.type || kindOf(itemId) || 1;
    const row = infoOf(itemId) as Described | undefined;
    const isItem = kind <= 2;
    const isSilent = SILENT.has(kind);
    // Kinds 1 and 2 are graded by `borderColor`, the others by `star`: kind 3 uses its star, while
    // 12 passes 0.
    const quality = isSilent ? 0 : isItem ? row?.borderColor : row?.star;
    this.showNameT.string = row?.name ?? '';
    showheroHeadAndLabel(row?.rarity, this.showNameT, quality);
    this.showHaveCountT.string = this.isNoShowHaveCount()
      ? ''
      : format(Lang[100250], ownedOf(itemId, kind, row));
    // Only a missing `desc` gives way to `description`; an empty one stays, and the label is then
    // switched off.
    this.showContentT.string = isSilent ? '' : (row?.desc ?? row?.description ?? '');
    this.showContentT.node.active = !!this.showContentT.string;
    uiUtils.getLabelColor(this.showContentT, 0, 8, 0);
  }
}
