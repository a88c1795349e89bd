import modelData from '~/data/modelData';
import { Component, call, delay, fadeTo, type Label, type Sprite, sequence } from '~/engine';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { type SuitCount, tierOf } from '../suits';

/** Seconds for which a suit is read, waits and fades. */
const SHOWN = 1;
const FADE = 0.3;

/** Tells one after another which suits of a hero work better now. */
export default class EquipSuit extends Component {
  icon!: Sprite;
  suitName!: Label;
  attributes!: Label;
  /** Those still to come. */
  dataList: readonly SuitCount[] = [];

  /** A new list takes the place of what is still told. */
  init(list: readonly SuitCount[]): void {
    this.dataList = list;
    this.unscheduleAll();
    this.node.stopAllActions();
    if (!list.length) {
      this.onClose();
      return;
    }
    this.node.opacity = 255;
    this.initList();
    this.scheduleOnce(() => this.onClose(), SHOWN);
  }

  initList(): void {
    const [suit, ...others] = this.dataList;
    if (!suit) return;
    this.dataList = others;
    const [pieces = 0, bonus] = tierOf(suit) ?? [];
    uiUtils.loadItemIcon(`equipSuit/${suit.suitId}`, this.icon);
    this.suitName.string = `${modelData.getEquipSuitsById(suit.suitId)?.name ?? ''} ${format(Lang[101090], pieces)}`;
    this.attributes.string = uiUtils
      .returnShowAttr(bonus, 1, 0, true, 1, true)
      .map(({ key, value }) => key + value)
      .join('  ');
  }

  onClose(): void {
    const next = call(() => {
      if (this.dataList.length) this.init(this.dataList);
    });
    this.node.runAction(sequence(delay(FADE), fadeTo(FADE, 0), next));
  }
}
