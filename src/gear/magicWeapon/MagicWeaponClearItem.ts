/*
 * Shows one filled place as a row and hands a press to the panel, which stores the choice and
 * refreshes its list. The row keeps no selection of its own: its tick is worked out from the
 * panel's choiceIndex whenever init runs.
 */
import type { WashedPlace } from '~/data/growth/washing';
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type MagicWeaponClear from './MagicWeaponClear';

/** An attribute of a magic weapon, to choose the one that is washed. */
export default class MagicWeaponClearItem extends viewCell {
  T_attr!: Label;
  icon_star!: Sprite;
  toggle_select!: Node;
  private index = 0;
  private fatherUI!: MagicWeaponClear;

  init(index: number, { array, fatherUI }: ListData<WashedPlace> & { fatherUI: MagicWeaponClear }): void {
    const place = array[index];
    Object.assign(this, { index, fatherUI });
    this.node.active = !!place;
    // A cell beyond the end of the array is hidden and must stop here, since reading place.attr
    // would throw.
    if (!place) return;
    const { value, color } = place.attr;
    this.T_attr.string = value;
    uiUtils.getLabelColor(this.T_attr, color);
    this.icon_star.setFrame('tavrin_common', `generalRank_${color}`);
    this.toggle_select.active = fatherUI.choiceIndex === index;
  }

  btn_toggle(): void {
    this.fatherUI.choose(this.index);
  }
}
