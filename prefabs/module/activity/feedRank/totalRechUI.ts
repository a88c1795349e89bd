/*
 * A tab page with one list of recharge steps, drawn with the shared ladder row.
 */
import totalRechUI from '~/events/festival/totalRechUI';
import { tabPage } from '~/events/hub/TabPage';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  totalRechUI,
  {
    title: '累计充值',
    text: '节日期间的充值都计算在内',
    picture: 'banner/treasure',
    time: Lang[100409],
  },
  list('list', 'cell/ladderRow'),
);
