/*
 * Draws what one rarity demands: a face, a name and a count, green once something is chosen and
 * red before. Without a requirement the item is hidden. The owner supplies choose, which the face
 * gets as its tap.
 */
import { HEROES } from '~/data/growth/school';
import { Component, type Label } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { Requirement } from './sacrifice';

const heroes = [Lang[105313], Lang[105314], Lang[105315]];
const equipment = [Lang[105316], Lang[105317], Lang[105318]];

/** What of one rarity is offered; a tap lets the player choose others. */
export default class heroAndEquiDeadItem extends Component {
  face!: ItemFace;
  kind!: Label;
  count!: Label;

  show(type: number, requirement: Requirement | undefined, choose: () => void): void {
    this.node.active = !!requirement;
    if (!requirement) return;
    const { rarity, num, list, chosen } = requirement;
    const [first] = chosen;
    this.face.show(first && { ...ownedThing(first.vo), level: undefined });
    this.face.tapped = choose;
    // Rarities start at 1 and the names at 0, so rarity 2 takes the second name; one without a
    // name leaves the text empty.
    this.kind.string = (type === HEROES ? heroes : equipment)[rarity - 1] ?? '';
    // A choice counts as the full num. Without one the count tells what is there: a list of 3 for
    // a num of 5 gives 3 and 5.
    this.count.string = format(Lang[105114], first ? num : list.length, num);
    this.kind.node.color = this.count.node.color = first ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
  }
}
