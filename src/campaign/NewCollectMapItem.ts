import type { ItemInfo } from '~/data/itemKinds';
import type { Label, Node, ProgressBar } from '~/engine';
import type NewEarningsItem from '~/ui/items/NewEarningsItem';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';

/** A line of an album: the head of a grade, or some of its things. */
export type AlbumRow = { star: number; owned: number; of: number } | { things: readonly ItemInfo[] };

/** Cells of such an owner show what is missing in grey, and open the thing's own page. */
const COLLECTION = { type: 110 };

export default class NewCollectMapItem extends viewCell {
  head!: Node;
  gradeT!: Label;
  countT!: Label;
  bar!: ProgressBar;
  cells: NewEarningsItem[] = [];

  init(index: number, { array, type }: ListData<AlbumRow> & { type: number }): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const things = 'things' in row ? row.things : [];
    this.head.active = 'star' in row;
    if ('star' in row) {
      this.gradeT.string = `${row.star}星`;
      uiUtils.getLabelListColor([{ Label: this.gradeT, star: row.star }]);
      this.countT.string = `收藏 : ${row.owned}/${row.of}`;
      this.bar.progress = row.of ? row.owned / row.of : 0;
    }
    this.cells.forEach((cell, i) => {
      const xmlInfo = things[i];
      cell.node.active = !!xmlInfo;
      if (xmlInfo) cell.initData({ type, xmlInfo, generalXmlId: xmlInfo.id }, false, COLLECTION);
    });
  }
}
