/*
 * Lays out the daily recharge page: four tabs above one reward list. A tab calls toggleHandler,
 * and the same list serves whichever tab is chosen.
 */
import { tabPage } from '~/events/hub/TabPage';
import DailyRechargeUI from '~/events/race/DailyRechargeUI';
import { column, tabs } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default tabPage(
  DailyRechargeUI,
  { title: '每日累充', picture: 'bg/theGodsRace/dailyrecharge_top_bg', time: Lang[100507], help: true },
  column(
    { grow: 1, gap: 10 },
    tabs('tabs', [Lang[105031], Lang[105032], Lang[105033], Lang[105534]], 'toggleHandler', {
      dots: 'dots[]',
    }),
    rewardList('list', { goText: '充 值' }),
  ),
);
