/*
 * Fills one cell of the list of legions that struck a city, with place, name, damage and share.
 * The list comes from `CountryWarCityInfo`, which adds `isCross` and `maxHp` beside the rows.
 */
import type { Label } from '~/engine';
import type { CorpsBattleRankVo } from '~/net/messages.generated';
import type PlaceMark from '~/ui/kit/PlaceMark';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { shareText } from './war';

/** What a legion has done to a city. */
export default class HarmItem extends viewCell {
  rankT!: PlaceMark;
  legionNameT!: Label;
  harmT!: Label;
  scaleT!: Label;

  init(
    index: number,
    { array, isCross, maxHp }: ListData<CorpsBattleRankVo> & { isCross: boolean; maxHp: number },
  ): void {
    const legion = array[index];
    this.node.active = !!legion;
    if (!legion) return;
    const { name, rankValue, percent } = legion;
    // The place follows from the position in the list, so the rows must arrive sorted.
    this.rankT.show(index + 1);
    this.legionNameT.string = name;
    this.harmT.string = convertMoneyNum2Str(rankValue);
    // In the war between servers the share is worked out here: 300 damage of 1200 gives 0.25.
    // Without a `maxHp` the server's `percent` is used, which also avoids a division by zero.
    this.scaleT.string = shareText(isCross && maxHp ? rankValue / maxHp : percent);
  }
}
