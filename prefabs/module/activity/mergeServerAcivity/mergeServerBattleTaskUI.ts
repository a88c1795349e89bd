/*
 * Builds the tab for timed server merge tasks, with a fixed time caption in the heading and one
 * reward list below.
 */
import { tabPage } from '~/events/hub/TabPage';
import MergeServerBattleTaskUI from '~/events/merge/MergeServerBattleTaskUI';
import { rewardList } from '~/ui/kit/rewardList';

export default tabPage(
  MergeServerBattleTaskUI,
  {
    title: '合服任务',
    text: '限时任务，过时不计',
    picture: 'bg/mergeServerActivities/task_bg',
    time: '时间：',
  },
  rewardList('list'),
);
