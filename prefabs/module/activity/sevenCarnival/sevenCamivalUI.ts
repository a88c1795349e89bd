/*
 * Builds the page for the first week, with a heading, a strip of days, a strip of pages and one
 * reward list.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import sevenCamivalUI from '~/events/newServer/sevenCamivalUI';
import { page } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

/**
 * The strips report to chooseDay and choosePage, and the time caption gets its colon added here.
 */
export default prefab(
  sevenCamivalUI,
  page(
    '七日狂欢',
    {},
    tabHead({
      title: '初上云路',
      text: '第一周每天都有新任务，做完就有奖励',
      picture: 'banner/welcome',
      time: `${Lang[100560]}：`,
    }),
    tabStrip('days', 'chooseDay'),
    tabStrip('pages', 'choosePage'),
    rewardList('list', { belowText: '未开启' }),
  ),
);
