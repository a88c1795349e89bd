/*
 * Builds the tab for total recharge, whose body is one list of ladderRow cells and whose heading
 * has no text line.
 */
import HolidayRechargeUI from '~/events/holiday/HolidayRechargeUI';
import { tabPage } from '~/events/hub/TabPage';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  HolidayRechargeUI,
  { title: '累计充值', picture: 'bg/mergeServerActivities/totalCharge_bg', time: Lang[100507] },
  list('list', 'cell/ladderRow'),
);
