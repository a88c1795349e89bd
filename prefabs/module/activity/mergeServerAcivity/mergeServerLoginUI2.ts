/*
 * Builds the daily login tab of the merge event, with a fixed time caption and a single reward
 * list.
 */
import { tabPage } from '~/events/hub/TabPage';
import MergeServerLoginUI2 from '~/events/merge/MergeServerLoginUI2';
import { rewardList } from '~/ui/kit/rewardList';

export default tabPage(
  MergeServerLoginUI2,
  {
    title: '登录有礼',
    text: '每天登录领取一份好礼',
    picture: 'bg/crossActivity/Login_topBg',
    time: '时间：',
  },
  rewardList('list'),
);
