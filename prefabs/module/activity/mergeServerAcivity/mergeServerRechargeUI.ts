import { tabPage } from '~/events/hub/TabPage';
import MergeServerRechargeUI from '~/events/merge/MergeServerRechargeUI';
import { list } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default tabPage(
  MergeServerRechargeUI,
  { title: '累计充值', picture: 'bg/mergeServerActivities/totalCharge_bg', time: Lang[100507] },
  list('list', 'cell/ladderRow'),
);
