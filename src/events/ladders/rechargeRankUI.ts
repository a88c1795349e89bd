/*
 * Gives the ranking page what it needs for event 62, where players are ranked by the recharged sum
 * and values count as money.
 */
import modelData from '~/data/modelData';
import Lang from '~/words/Lang';
import RankPage, { rankRules } from './RankPage';

/** Who pays most. */
export default class rechargeRankUI extends RankPage {
  protected readonly ranking = rankRules({
    event: 62,
    question: 'getRechargeRankActivityInfo',
    sum: 'rechargeSum',
    prizes: modelData.getRechargeRanks,
    value: Lang[103116],
    isMoney: true,
  });
}
