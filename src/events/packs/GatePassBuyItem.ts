/*
 * Fills one line of the list in the pass's purchase panel from a reward text, looking up name and
 * description by the thing's id; an index without a thing hides the cell.
 */
import type { Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';

/** A thing that comes with the pass, and what it is good for. */
export default class GatePassBuyItem extends viewCell {
  face!: ItemFace;
  T_name!: Label;
  T_desc!: Label;

  init(index: number, { array }: ListData<string>): void {
    const [thing] = thingsOf(array[index] ?? '');
    this.node.active = !!thing;
    if (!thing) return;
    const {
      name = '',
      desc,
      description,
    } = (uiUtils.getItemInfoByXmlId(thing.id ?? 0) ?? {}) as {
      name?: string;
      desc?: string;
      description?: string;
    };
    this.face.show(thing);
    this.T_name.string = name;
    // With || an empty desc falls through to description as well, which ?? would not do.
    this.T_desc.string = desc || description || '';
  }
}
