import type { Label } from '~/engine';
import type { RankVo } from '~/net/messages.generated';
import type PlaceMark from '~/ui/kit/PlaceMark';
import viewCell, { type ListData } from '~/ui/list/viewCell';

export interface Ranking extends ListData<RankVo | undefined> {
  /** Life of the boss. */
  life: number;
}

/** A place of the damage ranking; it may be free. */
export default class WorldBossItem extends viewCell {
  place!: PlaceMark;
  player!: Label;
  share!: Label;

  init(index: number, { array, life }: Ranking): void {
    const { rank = index + 1, name = '-', rankValue = 0 } = array[index] ?? {};
    this.place.show(rank);
    this.player.string = name;
    this.share.string = rankValue ? `${((100 * rankValue) / life).toFixed(2)}%` : '-';
  }
}
