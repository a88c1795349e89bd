/*
 * Builds the total recharge tab of the merge event, using the same ladderRow cells as the holiday
 * one.
 */
import { tabPage } from '~/events/hub/TabPage';
import MergeServerRechargeUI from '~/events/merge/MergeServerRechargeUI';
import { list } from '~/ui/kit';

export default tabPage(
  MergeServerRechargeUI,
  { title: '累计充值', picture: 'bg/mergeServerActivities/totalCharge_bg', time: '时间：' },
  list('list', 'cell/ladderRow'),
);
