/*
 * Fills one cell of a list from the row at its index, and hides the cell where there is no such
 * row.
 */
import { kindOf } from '~/data/itemKinds';
import type { RecruitRow } from '~/data/rows';
import type ItemFace from '~/ui/kit/ItemFace';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import { drawnOf } from './drawn';

/** Who or what a pool can bring. */
export default class BrowseItem extends viewCell {
  face!: ItemFace;

  init(index: number, { array }: ListData<RecruitRow>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const { thing, tapped } = drawnOf({ itemId: row.xmlId, type: kindOf(row.xmlId) ?? 0, num: 1 });
    // The num of 1 above is only needed to build the thing; no count is shown.
    this.face.show({ ...thing, count: undefined });
    // Always set, so that no handler from an earlier init remains.
    this.face.tapped = tapped ?? (() => {});
  }
}
