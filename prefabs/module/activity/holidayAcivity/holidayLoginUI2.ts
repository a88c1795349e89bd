/*
 * Builds the tab for daily login gifts, with a heading that carries a time label and one reward
 * list below.
 */
import HolidayLoginUI2 from '~/events/holiday/HolidayLoginUI2';
import { tabPage } from '~/events/hub/TabPage';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default tabPage(
  HolidayLoginUI2,
  {
    title: '登录有礼',
    text: '每天登录领取一份好礼',
    picture: 'bg/holidayActivity/Login_topBg',
    time: Lang[100507],
  },
  rewardList('list'),
);
