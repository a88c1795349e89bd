import type { SuitPiece } from '~/data/bag/equipLists';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';

/** A piece of a suit, grey unless it is worn with the one that is shown. */
export default class EquipDetailsItem extends viewCell {
  face!: ItemFace;

  init(index: number, { array }: ListData<SuitPiece>): void {
    const piece = array[index];
    this.node.active = !!piece;
    if (piece) this.face.show({ info: piece.xmlInfo, grey: !piece.state });
  }
}
