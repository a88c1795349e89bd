/*
 * Builds the summon rebate page: a tab head with banner and time text above a list whose rows come
 * from the summonrebateItem prefab.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import SummonRebateUI from '~/events/ladders/SummonRebateUI';
import { list, page } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  SummonRebateUI,
  page(
    '返利',
    {},
    tabHead({ title: '英雄返利', text: '次数越多，奖励越多', picture: 'banner/glory', time: Lang[105513] }),
    list('list', 'module/activity/summonrebate/summonrebateItem'),
  ),
);
