/*
 * Builds a full page with a heading, two tab strips that report to chooseDay and choosePage, and a
 * body that holds a reward list and a goods cell.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import halfMonthUI from '~/events/newServer/halfMonthUI';
import { column, page } from '~/ui/kit';
import { goodsCell } from '~/ui/kit/GoodsCell';
import { rewardList } from '~/ui/kit/rewardList';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

/**
 * The bargain column starts hidden and is pinned to the top of the list's own column, so it would
 * cover the list if both were shown.
 */
export default prefab(
  halfMonthUI,
  page(
    '半月庆典',
    {},
    tabHead({
      title: '再接再厉',
      text: '每天都有新任务，还有一份半价好货',
      picture: 'banner/quest',
      time: Lang[100347],
    }),
    tabStrip('days', 'chooseDay'),
    tabStrip('pages', 'choosePage'),
    column(
      { grow: 1 },
      rewardList('list', { belowText: '未开启' }),
      column(
        { name: 'bargain', hidden: true, at: { left: 0, right: 0, top: 0 } },
        goodsCell('goods', 'buyBtnClick', { isPack: true }),
      ),
    ),
  ),
);
