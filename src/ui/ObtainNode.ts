/*
 * Shows an obtained item and its count for two seconds. `init` fills in the texts, and enabling
 * the node starts the course: one second at rest, one of rising and fading, then hidden.
 */
import { Component, fadeTo, type Label, moveBy, type Node, together } from '~/engine';
import Lang from './Lang';
import uiUtils from './uiUtils';

/** One line that tells what was obtained, rises and fades. The node is hidden then and used again. */
export default class ObtainNode extends Component {
  layerNode!: Node;
  itemName!: Label;
  itemNum!: Label;
  T_labelGet!: Label;

  onLoad(): void {
    this.T_labelGet.string = Lang[100267];
  }

  init(itemId: number, itemNumber: number, _type?: number): void {
    const row = uiUtils.getItemInfoByXmlId(itemId);
    // An item without a row gives empty brackets.
    this.itemName.string = `[${row?.name ?? ''}]`;
    this.itemNum.string = `x${itemNumber}`;
    uiUtils.getLabelColor(this.itemName, uiUtils.gradeOf(row));
  }

  private rise = (): void => {
    this.node.runAction(together(fadeTo(1, 0), moveBy(1, 0, this.node.height)));
  };
  private hide = (): void => {
    this.node.active = false;
  };

  onEnable(): void {
    this.node.opacity = 255;
    // A timer left from an earlier showing would hide the node too soon.
    this.unscheduleAll();
    this.scheduleOnce(this.rise, 1);
    this.scheduleOnce(this.hide, 2);
  }
}
