import type { Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A hero of a lineup, what it is good for there, and how to get it. */
export default class Summon_zrtj_DescItem extends viewCell {
  face!: ItemFace;
  desc!: Label;
  way!: Label;

  init(index: number, { array }: ListData<{ id: number; desc?: string; way?: string }>): void {
    const hero = array[index];
    this.node.active = !!hero;
    if (!hero) return;
    this.face.show({ id: hero.id, kind: 4 });
    this.desc.string = format(Lang[102195], hero.desc ?? '');
    this.way.string = format(Lang[102196], hero.way ?? '');
  }
}
