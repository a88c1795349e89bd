/*
 * Builds a page of its own for the recharge rank, joining tabHead and the parts of rankBody by
 * hand where the other ranks use tabPage.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import { rankBody } from '~/events/ladders/RankPage';
import rechargeRankUI from '~/events/ladders/rechargeRankUI';
import { page } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  rechargeRankUI,
  page(
    '充值排行',
    {},
    tabHead({ title: '充值排行', picture: 'banner/glory', time: Lang[100409] }),
    ...rankBody<rechargeRankUI>({ sum: Lang[103117], rule: Lang[103118] }),
  ),
);
