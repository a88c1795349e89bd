/*
 * Fills a list cell from an id given as text, and on a tap jumps there with what the panel says is
 * needed.
 */
import modelData from '~/data/modelData';
import toStrongerData from '~/data/ToStrongerData';
import type { Label, Sprite } from '~/engine';
import viewCell, { type ListData } from '../list/viewCell';
import uiUtils from '../uiUtils';
import type InsufficientPanel from './InsufficientPanel';

/** One way to get the missing thing. */
export default class InsufficientItem extends viewCell {
  icon_Srpite!: Sprite;
  shoppingName!: Label;
  shoppingdis!: Label;
  id = 0;
  fatherUI!: InsufficientPanel;

  onLoad(): void {
    uiUtils.getLabelColor(this.shoppingName);
  }

  init(index: number, { array, fatherUI }: ListData<string> & { fatherUI: InsufficientPanel }): void {
    // A missing entry parses to NaN.
    const id = Number.parseInt(array[index] ?? '', 10);
    const way = modelData.getItemGetWay(id);
    // Set both ways, so a cell hidden for one entry shows again when it is filled with a valid
    // one.
    this.node.active = !!way;
    if (!way) return;
    this.id = id;
    this.fatherUI = fatherUI;
    this.shoppingName.string = way.name;
    this.shoppingdis.string = way.desc;
    uiUtils.loadItemIcon(`item/${way.icon}`, this.icon_Srpite);
  }

  onClick(): void {
    const { id, fatherUI } = this;
    const { needBuyId, needBuyNum } = fatherUI;
    // The panel's `leave` is handed over as a callback, so `Jump` decides whether and when it
    // runs.
    toStrongerData.Jump(id, { needBuyId, needBuyNum }, () => fatherUI.leave(id));
  }
}
