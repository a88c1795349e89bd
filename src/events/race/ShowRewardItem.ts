/*
 * Shows one gift of a tier and passes a tap on to raceData.choose, which adds the gift or takes a
 * chosen one back. If choose returns a text, it is shown and nothing is redrawn; otherwise the
 * tier reloads its cells and the mark is read anew.
 */
import { readItems } from '~/data/kit/textLists';
import type { NineGiftRow } from '~/data/rows';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import type SelectRewardItem from './SelectRewardItem';

type Tier = ListData<NineGiftRow> & { fatherUI: SelectRewardItem; type: number };

/** A gift that can be chosen for the box. A tap also tells what it is. */
export default class ShowRewardItem extends viewCell {
  face!: ItemFace;
  selected!: Node;
  dot!: Node;
  private gift?: NineGiftRow;
  private tier?: Tier;

  init(index: number, tier: Tier): void {
    const gift = tier.array[index];
    // Stored even when there is no gift, so a cell that is used again can't answer a tap with its
    // former one.
    Object.assign(this, { gift, tier });
    this.node.active = !!gift;
    this.dot.active = false;
    if (!gift) return;
    const [thing] = readItems(gift.reward);
    this.face.show(thing && { id: thing.id, count: thing.num });
    this.selected.active = raceData.selectIdList[tier.type - 1]!.includes(gift.id);
  }

  clicked(): void {
    const { gift, tier } = this;
    if (!gift || !tier) return;
    this.face.explain();
    const objection = raceData.choose(tier.type, gift.id);
    if (objection) uicreator.showToast(objection);
    else tier.fatherUI.refreshUI();
  }
}
