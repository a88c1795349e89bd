/*
 * Draws a reward as an icon with a shortened count, in a list or alone. Both ways end in initList,
 * which keeps what it shows in dataVo; a click later reads the item from there.
 */
import { type ItemInfo, imageOf, infoOf } from '~/data/itemKinds';
import type { Node, Sprite } from '~/engine';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import viewCell, { type ListData } from '../list/viewCell';
import commonUtil from '../tools/commonUtil';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';

interface Reward {
  itemId: number | string;
  num: number;
  /** 1 and 2 items, 5 runes. */
  type: number;
  id?: number;
}

interface Shown {
  xmlInfo?: ItemInfo;
  num: number;
  type: number;
  id?: number;
}

/** A reward as a small picture with its count. */
export default class LittleNode extends viewCell {
  icon!: Sprite;
  /** Holds the count. */
  num!: Node;
  dataVo?: Shown;

  init(index: number, { array }: ListData<Reward>): void {
    const reward = array[index];
    // A cell past the end of the list is hidden but not emptied.
    this.node.active = !!reward;
    if (reward) this.initData(reward);
  }

  /** Shows one reward outside a list. */
  initData({ itemId, num, type, id }: Reward): void {
    // The id may come as text: "10001" and 10001 find the same item.
    this.initList({ xmlInfo: infoOf(Number.parseInt(String(itemId), 10), type), num, type, id });
  }

  initList(shown: Shown): void {
    this.dataVo = shown;
    commonUtil.showNum('font', convertMoneyNum2Str(shown.num), this.num, 'font_num_18px_fx1-', -4, 'R.');
    // Takes the former picture away first, or a reused cell would keep it when the new item has no
    // info.
    this.icon.show(undefined);
    if (shown.xmlInfo) uiUtils.loadItemIcon(imageOf(shown.xmlInfo), this.icon);
  }

  onClicked(): void {
    const { xmlInfo } = this.dataVo ?? {};
    if (xmlInfo) uicreator.showItemDetial(this.node, xmlInfo.id, true);
  }

  /** Notes beside the cell go with it. */
  onDestroy(): void {
    this.node.emit('close');
  }
}
