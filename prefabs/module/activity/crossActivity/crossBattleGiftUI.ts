/*
 * Lays out the gift page: a bar of boxes to open, a sideways row of gifts and a list of tasks. The
 * gift row takes its cells by path, so moving that prefab means changing the string here.
 */
import CrossBattleGiftUI from '~/events/festival/CrossBattleGiftUI';
import { tabPage } from '~/events/hub/TabPage';
import { label, list, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { GOODS_TILE } from '~/ui/kit/GoodsCell';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

/**
 * The gifts do not grow and are exactly one tile high, which leaves the remaining height to the
 * tasks.
 */
export default tabPage(
  CrossBattleGiftUI,
  {
    title: '活跃礼包',
    text: '积分越多，礼包越便宜',
    picture: 'banner/quest',
    time: Lang[101985],
  },
  skin(
    'card',
    { pad: [8, 16, 12, 16], gap: 4, align: 'center' },
    label('tip', '', { size: 20, w: 560, align: 'center', quality: 5 }),
    boxBar('boxes', 'open', { w: 536 }),
  ),
  list('gifts', 'module/activity/crossActivity/crossBattleGiftItem', {
    across: true,
    grow: 0,
    h: GOODS_TILE.h,
  }),
  rewardList('tasks', { size: 24 }),
);
