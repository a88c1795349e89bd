/*
 * Draws one row of a category list and highlights it when its id equals the panel's `itemId`. The
 * choice lives in the panel: a tap only passes the entry to `choose`, and the highlight changes
 * when `init` runs again.
 */
import type { StrongerRow } from '~/data/rows';
import type { Label, Node } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import type ToStrongerUI from './ToStrongerUI';

/** A category of advice. */
export default class CatalogItem extends viewCell {
  selectedNode!: Node;
  label_catalog!: Label;
  private entry?: StrongerRow;
  private fatherUI?: ToStrongerUI;

  init(index: number, { array, fatherUI }: ListData<StrongerRow> & { fatherUI: ToStrongerUI }): void {
    const entry = array[index];
    this.node.active = !!entry;
    // This comes before the early return so that a cell drawn past the end of the list drops its
    // old entry, and a tap on it does nothing.
    Object.assign(this, { entry, fatherUI });
    if (!entry) return;
    const isChosen = fatherUI.itemId === entry.id;
    this.label_catalog.string = entry.group;
    this.label_catalog.node.color = isChosen ? ColorType.SPECIAL_TOGGLE_LIGHT : ColorType.TAVRIN_GRAY;
    this.selectedNode.active = isChosen;
  }

  onClicked(): void {
    if (this.entry) this.fatherUI?.choose(this.entry);
  }

  clicked(): void {
    this.onClicked();
  }
}
