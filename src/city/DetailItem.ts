/*
 * Fills one cell of the advice list from its row, and on a click sends the player where that row
 * points. init stores the row and the panel around the list, and onClick relies on both.
 */
import type { StrongerRow } from '~/data/rows';
import toStrongerData from '~/data/ToStrongerData';
import type { Label, Node, Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type ToStrongerUI from './ToStrongerUI';

const ALL_PANELS = 103;

/** A piece of advice: how much it helps, and the way there. */
export default class DetailItem extends viewCell {
  icon!: Sprite;
  label_name!: Label;
  label_detail!: Label;
  star: Sprite[] = [];
  jump_btn!: Node;
  private entry?: StrongerRow;
  private fatherUI?: ToStrongerUI;

  init(index: number, { array, fatherUI }: ListData<StrongerRow> & { fatherUI: ToStrongerUI }): void {
    const entry = array[index];
    this.node.active = !!entry;
    // Stored even when there is no row, so that a hidden cell keeps no earlier entry and onClick
    // does nothing.
    Object.assign(this, { entry, fatherUI });
    if (!entry) return;
    const { name, desc, icon, priority, jump } = entry;
    this.label_name.string = name;
    this.label_detail.string = desc;
    // A priority of 3 lights the stars at 0, 1 and 2.
    this.star.forEach((star, i) => void star.setFrame('ui', i < priority ? 'star' : 'starOff'));
    this.jump_btn.active = jump === 1;
    uiUtils.loadItemIcon(icon, this.icon);
  }

  onClick(): void {
    if (!this.entry) return;
    toStrongerData.Jump(this.entry.accesssType, undefined, () => {
      this.fatherUI?.onClose();
      gameContext.mainCity?.clickBtnHandler?.(undefined, ALL_PANELS);
    });
  }
}
