/*
 * Fills one cell of the legion ranking from the row at its index, handing the texts to the shared
 * `LegionRow`.
 */
import type LegionRow from '~/legion/LegionRow';
import type { CorpsBattleRankVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';

/** A legion in the ranking of a war. */
export default class CountryWarRankItem extends viewCell {
  legion!: LegionRow;

  init(index: number, { array }: ListData<CorpsBattleRankVo>): void {
    const row = array[index];
    // A cell beyond the end of the list hides itself, and is shown again once a later `init` finds
    // a row for it.
    this.node.active = !!row;
    if (!row) return;
    const { rank: place, name, lv, rankValue, breakCityNum } = row;
    this.legion.show({
      flag: row,
      place,
      name,
      tag: `${lv}${Lang[101100]}`,
      facts: `${Lang[101611]}${breakCityNum}`,
      value: `${Lang[101613]}${rankValue}`,
    });
  }
}
