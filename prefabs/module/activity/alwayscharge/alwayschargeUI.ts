/*
 * Fills a tab page with the recharge ladder, using the shared row cell.
 */
import { tabPage } from '~/events/hub/TabPage';
import AlwaysCharge from '~/events/ladders/AlwaysCharge';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  AlwaysCharge,
  { title: '累计充值', picture: 'banner/treasure', time: Lang[100347] },
  list('list', 'cell/ladderRow'),
);
