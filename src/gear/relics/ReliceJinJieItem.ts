import { percent } from '~/data/attr/numbers';
import type { Label } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** What a grade of a relic's advancement adds to all attributes, green once it is reached. */
export default class ReliceJinJieItem extends viewCell {
  contentT!: Label;

  init(index: number, { array, enchantLevel }: ListData<number> & { enchantLevel: number }): void {
    const share = array[index];
    this.node.active = !!share;
    if (!share) return;
    this.contentT.string = format(Lang[101423], index + 1, percent(share, 0));
    this.contentT.node.color = enchantLevel > index ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
  }
}
