import { gradeOf, infoOf } from '~/data/itemKinds';
import { Component, fadeTo, type Label, Layout, moveBy, type Node, together } from '~/engine';
import uiUtils from '../uiUtils';

/** Room beside a line that is wider than its ground. */
const ROOM = 100;
const TOP_GRADE = 10;

/** One line that tells what was obtained, rises and fades. The node is hidden then and used again. */
export default class ObtainNode extends Component {
  layerNode!: Node;
  itemName!: Label;
  itemNum!: Label;
  /** Width without a long text. */
  private width = 0;

  onLoad(): void {}

  /** The kind tells where the id alone doesn't: 1 and 2 are items, 3 equipment, 4 heroes, 5 runes, 6 gems … */
  init(itemId: number, itemNumber: number, type = 0): void {
    const row = infoOf(itemId, type > 2 ? type : undefined);
    this.itemName.string = `[${row?.name ?? ''}]`;
    this.itemNum.string = `x${itemNumber}`;
    uiUtils.getLabelColor(this.itemName, Math.min(TOP_GRADE, gradeOf(row)));
    this.width ||= this.node.width;
    this.layerNode.getComponent(Layout)?.updateNow();
    this.node.width = Math.max(this.width, this.layerNode.width + ROOM);
  }

  private rise = (): void => {
    this.node.runAction(together(fadeTo(1, 0), moveBy(1, 0, this.node.height)));
  };
  private hide = (): void => {
    this.node.active = false;
  };

  onEnable(): void {
    this.node.opacity = 255;
    this.unscheduleAll();
    this.scheduleOnce(this.rise, 1);
    this.scheduleOnce(this.hide, 2);
  }
}
