/*
 * Builds the tab for timed holiday tasks, with a heading that carries a time label and a single
 * reward list as its body.
 */
import HolidayBattleTaskUI from '~/events/holiday/HolidayBattleTaskUI';
import { tabPage } from '~/events/hub/TabPage';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default tabPage(
  HolidayBattleTaskUI,
  {
    title: '节日任务',
    text: '限时任务，过时不计',
    picture: 'bg/holidayActivity/task_bg',
    time: Lang[100507],
  },
  rewardList('list'),
);
