import { prefab } from '~/engine';
import halfMonthUI from '~/events/newServer/halfMonthUI';
import { column, label, page, sprite, title } from '~/ui/kit';
import { goodsCell } from '~/ui/kit/GoodsCell';
import { rewardList } from '~/ui/kit/rewardList';
import { tabStrip } from '~/ui/kit/TabStrip';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/ui/Lang';

export default prefab(
  halfMonthUI,
  page(
    '半月庆典',
    {},
    column(
      { h: 164 },
      sprite('', 'banner/quest', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      column(
        { at: { left: 24, top: 18 }, gap: 4 },
        title('', '再接再厉', { size: 42, align: 'left' }),
        label('', '每天都有新任务，还有一份半价好货', { size: 20 }),
        timeLine('time', Lang[100347]),
      ),
    ),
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
