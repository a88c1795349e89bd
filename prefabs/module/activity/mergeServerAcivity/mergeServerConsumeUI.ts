/*
 * Builds the spending rank tab for the merge event, with the same rankBody texts as the holiday
 * one, so only class and picture differ.
 */
import { tabPage } from '~/events/hub/TabPage';
import { rankBody } from '~/events/ladders/RankPage';
import MergeServerConsumeUI from '~/events/merge/MergeServerConsumeUI';
import Lang from '~/words/Lang';

export default tabPage(
  MergeServerConsumeUI,
  { title: '消费排行', picture: 'bg/mergeServerActivities/consumeRank_bg', time: Lang[100507] },
  ...rankBody<MergeServerConsumeUI>({ sum: Lang[100410], rule: Lang[104047] }),
);
