/*
 * Shows one tier of gifts with its limit and how many are chosen. The choice itself lives in
 * raceData: a gift's cell changes it and then calls refreshUI, which redraws the gifts, this
 * tier's count and, through the page, the total.
 */
import raceData from '~/data/stores/TheGodsRaceData';
import type { Label } from '~/engine';
import type tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import type SelectRewardUI from './SelectRewardUI';
import type ShowRewardItem from './ShowRewardItem';

const names = ['珍稀奖励', '高级奖励', '普通奖励'];

/** A tier of gifts, from which so many are chosen. */
export default class SelectRewardItem extends viewCell {
  caption!: Label;
  most!: Label;
  chosen!: Label;
  gifts!: tableView<ShowRewardItem>;
  private tier = 1;
  private fatherUI?: SelectRewardUI;

  init(index: number, { array, fatherUI }: ListData<number> & { fatherUI: SelectRewardUI }): void {
    // Tiers count from 1 and the lists from 0, so tier 3 reads rewardList[2].
    const tier = array[index] ?? 1;
    // Set before write is called, which takes the tier from the field.
    Object.assign(this, { tier, fatherUI });
    this.caption.string = names[tier - 1] ?? '';
    this.most.string = format('限选%s件', raceData.maxSelectNumList[tier - 1]);
    this.gifts.show({ array: raceData.rewardList[tier - 1] ?? [], fatherUI: this, type: tier });
    this.write();
  }

  /** The choice has changed. */
  refreshUI(): void {
    this.gifts.reload();
    this.write();
    this.fatherUI?.showInfo();
  }

  private write(): void {
    const chosen = raceData.selectIdList[this.tier - 1]!.length;
    this.chosen.string = format('已选择%s/%s', chosen, raceData.maxSelectNumList[this.tier - 1]);
  }
}
