/*
 * Shows total recharge as a full page: a tab head above a list of ladder rows.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import AccumulateUI from '~/events/ladders/AccumulateUI';
import { list, page } from '~/ui/kit';

export default prefab(
  AccumulateUI,
  page(
    '累计充值',
    {},
    tabHead({ title: '累计充值', text: '所有充值都计算在内', picture: 'banner/treasure', time: '' }),
    list('list', 'cell/ladderRow'),
  ),
);
