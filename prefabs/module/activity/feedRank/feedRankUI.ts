/*
 * Lays out the spending ranking from a full page, the usual tab heading and the shared ranking
 * body. rankBody returns several parts, hence the spread into the page.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import feedRankUI from '~/events/ladders/feedRankUI';
import { rankBody } from '~/events/ladders/RankPage';
import { page } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  feedRankUI,
  page(
    '消费排行',
    {},
    tabHead({ title: '消费排行', picture: 'banner/market', time: Lang[100507] }),
    ...rankBody<feedRankUI>({ sum: Lang[100410], rule: Lang[104047] }),
  ),
);
