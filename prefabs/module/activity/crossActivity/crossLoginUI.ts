/*
 * A tab page with a single list of login rewards, drawn with the shared plain ladder row.
 */
import CrossLoginUI from '~/events/festival/CrossLoginUI';
import { tabPage } from '~/events/hub/TabPage';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  CrossLoginUI,
  {
    title: '登录有礼',
    text: '节日里每天都来看看',
    picture: 'bg/crossActivity/Login_topBg',
    time: Lang[105513],
  },
  list('list', 'cell/plainLadderRow'),
);
