import modelData from '~/data/modelData';
import {
  Component,
  delay,
  fadeOut,
  type Label,
  type Node,
  removeSelf,
  type Sprite,
  sequence,
} from '~/engine';
import uiUtils from '../uiUtils';

/** An item with its count, and the multiplier with which it came. */
export default class ToastItemLayer extends Component {
  icon!: Sprite;
  label!: Label;
  critNode!: Node;
  critCount!: Sprite;
  critCount2!: Sprite;
  fontAtlas = 'font';
  private close?: () => void;

  onLoad(): void {
    uiUtils.getLabelColor(this.label);
  }

  /** Shows the item and then ends the node. */
  showToast(itemId: number, num: number, crit: number, finish?: (node: Node) => void): void {
    this.fill(itemId, num, crit);
    const { node } = this;
    if (finish) node.once('destroyed', finish);
    node.runAction(sequence(delay(1), fadeOut(0.1), removeSelf()));
  }

  /** Shows the item on a node that is used again: hides it after so many seconds. */
  showToast2(itemId: number, num: number, crit: number, seconds: number, done?: () => void): void {
    this.fill(itemId, num, crit);
    if (this.close) this.unschedule(this.close);
    this.node.active = true;
    this.close = () => {
      this.node.active = false;
      done?.();
    };
    this.scheduleOnce(this.close, seconds);
  }

  private fill(itemId: number, num: number, crit: number): void {
    const item = modelData.getItemXmlInfo(itemId);
    if (item) uiUtils.loadItemIcon(item.resUrl, this.icon);
    this.label.string = `${item?.name ?? ''} ${num}`;
    this.critNode.active = crit > 1;
    if (crit <= 1 || crit > 10) return;
    const [first, second] = String(crit);
    this.critCount.setFrame(this.fontAtlas, `font_summon_num_fx1-${first}`);
    this.critCount2.node.active = !!second;
    if (second) this.critCount2.setFrame(this.fontAtlas, `font_summon_num_fx1-${second}`);
  }
}
