import type { AttrLine } from '~/data/attr/lines';
import type { AttributeRow } from '~/ui/kit/Attributes';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** An attribute of a relic, now and at its next level. */
export default class ReliceLvUpItem extends viewCell {
  row!: AttributeRow;

  init(index: number, { array, nextList }: ListData<AttrLine> & { nextList: readonly AttrLine[] }): void {
    const now = array[index];
    this.node.active = !!now;
    if (now) this.row.show(now, nextList[index]?.value);
  }
}
