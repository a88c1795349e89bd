/*
 * Puts the details of one field boss on the shared boss card: owner, escape time and next refresh,
 * with a button to its panel. The values stay blank in the layout and are reached by name from
 * WildBossItem.
 */
import { bossCard } from '~/contests/bosses/bossCard';
import WildBossItem from '~/contests/bosses/WildBossItem';
import { prefab } from '~/engine';
import { button, label, pair } from '~/ui/kit';

export default prefab(
  WildBossItem,
  bossCard(
    176,
    pair('当前归属：', 'owner'),
    pair('逃跑时间：', 'escape'),
    pair('下次刷新：', 'next'),
    button('@enterButton', '进 入', 'showPanel', { at: { right: 4, bottom: 0 } }),
    label('level', '', { size: 22, align: 'right', quality: 7, at: { right: 8, bottom: 12 } }),
  ),
);
