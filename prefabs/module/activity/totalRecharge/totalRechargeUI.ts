/*
 * Builds the new server recharge page: a tab head with banner, text and time above a list of
 * shared ladder rows.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import TotalRechargeUI from '~/events/ladders/TotalRechargeUI';
import { list, page } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  TotalRechargeUI,
  page(
    '累计充值',
    {},
    tabHead({
      title: '新服累充',
      text: '新服期间的充值都计算在内',
      picture: 'banner/treasure',
      time: Lang[100409],
    }),
    list('list', 'cell/ladderRow'),
  ),
);
