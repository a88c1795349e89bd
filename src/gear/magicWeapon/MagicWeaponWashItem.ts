import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { PlaceTold } from './weapons';

/** A place of a magic weapon that can be washed: what it holds, or what opens it. */
export default class MagicWeaponWashItem extends viewCell {
  place!: Label;
  told!: Label;
  grade!: Sprite;
  lock!: Node;

  init(index: number, { array }: ListData<PlaceTold>): void {
    const told = array[index];
    this.node.active = !!told;
    if (!told) return;
    this.place.string = format(Lang[105201], index + 1);
    this.told.string = told.text;
    uiUtils.getLabelColor(this.told, told.quality ?? 0);
    this.grade.setFrame('tavrin_common', told.quality ? `generalRank_${told.quality}` : '');
    this.lock.active = !told.isOpen;
  }
}
