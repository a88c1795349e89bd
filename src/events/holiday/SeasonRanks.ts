/*
 * Turns a season's event, rank question and rank rows into the rules of the rank page. A row with
 * param 4 and param1 10 gives the ranking [4, 10]; with param1 empty or 0 it is the single place
 * [4].
 */
import { Season } from '~/data/events/seasons';
import RankPage, { type RankRules, rankRules } from '~/events/ladders/RankPage';
import Lang from '~/words/Lang';
import type { SeasonEvent } from './seasons';

/** Who spends most diamonds in the week. */
export default abstract class SeasonRanks extends RankPage {
  protected abstract readonly season: SeasonEvent;

  protected get ranking(): RankRules {
    const { event, ranks, rows } = this.season;
    return rankRules({
      event,
      question: ranks,
      sum: 'myScore',
      prizes: () =>
        rows(Season.RANKS).map(({ param, param1, param2, reward }) => ({
          ranking: param1 ? [param, param1] : [param],
          minNeed: param2,
          award: reward,
        })),
      value: Lang[100408],
    });
  }
}
