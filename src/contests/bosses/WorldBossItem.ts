import type { Label, Sprite } from '~/engine';
import type { RankVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';

export interface Ranking extends ListData<RankVo | undefined> {
  /** Life of the boss. */
  life: number;
}

const MEDALS = 3;

/** A place of the damage ranking; it may be free. */
export default class WorldBossItem extends viewCell {
  medal!: Sprite;
  place!: Label;
  player!: Label;
  share!: Label;

  init(index: number, { array, life }: Ranking): void {
    const { rank = index + 1, name = '-', rankValue = 0 } = array[index] ?? {};
    this.medal.setFrame('ui', rank <= MEDALS ? `rank${rank}` : '');
    this.place.string = rank <= MEDALS ? '' : String(rank);
    this.player.string = name;
    this.share.string = rankValue ? `${((100 * rankValue) / life).toFixed(2)}%` : '-';
  }
}
