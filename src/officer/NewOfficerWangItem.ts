/*
 * Fills one list cell with a line of text, and hides the cell when its index has no entry or an
 * empty one.
 */
import type { Label } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type NewOfficer from './NewOfficer';

/** A right that comes with a title. */
export default class NewOfficerWangItem extends viewCell {
  T_dec!: Label;

  init(index: number, { array }: ListData<string> & { fatherUI: NewOfficer }): void {
    const text = array[index];
    this.node.active = !!text;
    if (text) this.T_dec.string = text;
  }
}
