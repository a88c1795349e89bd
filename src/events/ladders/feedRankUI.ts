/*
 * Gives the ranking page what it needs for event 35: the question, the sum that counts and the
 * prize rows.
 */
import modelData from '~/data/modelData';
import Lang from '~/words/Lang';
import RankPage, { rankRules } from './RankPage';

/** Who spends most diamonds. */
export default class feedRankUI extends RankPage {
  protected readonly ranking = rankRules({
    event: 35,
    question: 'getConsumeRankActivityInfo',
    sum: 'consumeSum',
    prizes: modelData.getConsumeRanks,
    value: Lang[100408],
  });
}
