/*
 * Builds the daily sign-in tab: an inset panel with the running total and a row of boxes, above
 * the list of days. Tapping a box goes to openBox, and the day list is given its two state
 * captions here.
 */
import { tabPage } from '~/events/hub/TabPage';
import dailySignInUI from '~/events/welfare/dailySignInUI';
import { label, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { dayList } from '~/ui/kit/dayList';

export default tabPage(
  dailySignInUI,
  { title: '每日签到', text: '每天登录，天天有礼', time: '', help: true },
  skin(
    'panelInset',
    { h: 168, pad: [10, 16, 12, 16], gap: 8, align: 'center' },
    label('sum', '', { size: 22, quality: 5, align: 'center' }),
    boxBar('boxes', 'openBox', { title: '奖励预览' }),
  ),
  dayList('list', { belowText: '待签到', takenText: '已签到' }),
);
