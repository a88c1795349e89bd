import { tabPage } from '~/events/hub/TabPage';
import MergeServerBattleTaskUI from '~/events/merge/MergeServerBattleTaskUI';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/ui/Lang';

export default tabPage(
  MergeServerBattleTaskUI,
  {
    title: '合服任务',
    text: '限时任务，过时不计',
    picture: 'bg/mergeServerActivities/task_bg',
    time: Lang[100507],
  },
  rewardList('list'),
);
