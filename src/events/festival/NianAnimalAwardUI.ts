/*
 * Lists what each bracket of places earns, next to the player's own place and total damage, both
 * taken from the hunt that is handed to `init`.
 */
import { tierAwards } from '~/data/kit/brackets';
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type { Hunt } from './NianAnimalUI';

/** What the places among the day's hunters earn. */
export default class NianAnimalAwardUI extends Component {
  awards!: RankAwards;

  init({ myRank: rank, damage }: Hunt): void {
    const rows = tierAwards(modelData.getFestivalBossRanks());
    this.awards.show(rows, { rank, value: `总伤害：${convertMoneyNum2Str(damage)}` });
  }
}
