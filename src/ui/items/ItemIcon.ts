import type { ItemInfo } from '~/data/itemKinds';
import type ItemFace from '../kit/ItemFace';
import viewCell, { type ListData } from '../list/viewCell';

/** A slot of a reel. */
export interface Slot {
  /** Off: no reward. */
  isItem: boolean;
  xmlInfo?: ItemInfo;
}

/** A picture alone, or the empty place where there is no reward. */
export default class ItemIcon extends viewCell {
  face!: ItemFace;
  dataVo?: Slot;

  /** Without an index the data is a plain list, whose first entry is shown. */
  init(index: number | null | undefined, data: ListData<Slot> | readonly Slot[]): void {
    const entry = 'array' in data ? data.array[index ?? 0] : data[0];
    this.node.active = !!entry;
    this.dataVo = entry;
    if (entry) this.face.show(entry.isItem ? { info: entry.xmlInfo } : undefined);
  }
}
