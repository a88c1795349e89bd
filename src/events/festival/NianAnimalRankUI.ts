/*
 * Fills the ranking list once from the hunt it is handed, shortening damage figures and showing
 * the player's own rank beside them.
 */
import { Component } from '~/engine';
import type RankList from '~/ui/kit/RankList';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type { Hunt } from './NianAnimalUI';

/** The hunters of the day, by their damage. */
export default class NianAnimalRankUI extends Component {
  ranks!: RankList;

  init({ rankList, myRank: rank, damage: rankValue }: Hunt): void {
    this.ranks.show(rankList, convertMoneyNum2Str, { rank, rankValue });
  }
}
