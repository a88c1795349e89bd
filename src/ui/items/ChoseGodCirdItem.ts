import type { ItemInfo } from '~/data/itemKinds';
import { stores } from '~/data/stores';
import type { Label, Node } from '~/engine';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type ItemFace from '../kit/ItemFace';
import viewCell, { type ListData } from '../list/viewCell';

const MATRIX_STONE = 10;

/** A thing to choose: a reward of a chest, or an item of the bag. */
export interface Choice {
  type: number;
  num: number;
  itemId?: number;
  xmlInfo?: ItemInfo;
}

/** What was chosen, and the cell that showed it then: by now it may show something else. */
export interface Chosen {
  dataVo: Choice;
  cell: ChoseGodCirdItem;
}

/** The panel that asks for the choice. */
interface Asking {
  currentSelectdItem?: Chosen;
  /** Off: the panel wants to be told the pick, the first thing as -1. */
  isCommon?: boolean;
  showItemInfo?(pick: number): void;
}

/** One of several things of which the player takes one. */
export default class ChoseGodCirdItem extends viewCell {
  face!: ItemFace;
  /** Attributes of a matrix stone. */
  attribute!: Label;
  selected!: Node;
  index = 0;
  dataVo!: Choice;
  private fatherUI!: Asking;

  init(index: number, { array, fatherUI }: ListData<Choice> & { fatherUI: Asking }): void {
    const choice = array[index];
    this.node.active = !!choice;
    if (!choice) return;
    this.index = index;
    this.dataVo = choice;
    this.fatherUI = fatherUI;
    const { type, num, xmlInfo, itemId } = choice;
    this.face.show({ id: itemId, info: xmlInfo, kind: type, count: convertMoneyNum2Str(num) });
    this.attribute.string =
      type === MATRIX_STONE ? (stores.materialData?.getStrByStoneVo?.(choice) ?? '') : '';
    this.mark();
  }

  private mark(): void {
    this.selected.active = this.fatherUI.currentSelectdItem?.dataVo === this.dataVo;
  }

  clicked(): void {
    const { fatherUI } = this;
    const before = fatherUI.currentSelectdItem?.cell;
    fatherUI.currentSelectdItem = { dataVo: this.dataVo, cell: this };
    if (before?.isValid) before.mark();
    this.mark();
    if (!fatherUI.isCommon) fatherUI.showItemInfo?.(-(this.index + 1));
  }
}
