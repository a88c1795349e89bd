import { tabPage } from '~/events/hub/TabPage';
import KingTreasureUI from '~/events/shops/KingTreasureUI';
import { list } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default tabPage(
  KingTreasureUI,
  { title: '国王宝藏', text: Lang[100508], picture: 'banner/market', time: Lang[100507] },
  list('list', 'cell/goodsRow'),
);
