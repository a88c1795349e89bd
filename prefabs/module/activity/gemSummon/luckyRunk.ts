/*
 * Builds a 620 by 800 dialog whose list takes its rows from the luckyItem prefab by path, plus a
 * text for an empty list.
 */
import gemLuckyRankUI from '~/draws/gemLuckyRankUI';
import { prefab } from '~/engine';
import { label, list, modal } from '~/ui/kit';

export default prefab(
  gemLuckyRankUI,
  modal(
    '召唤记录',
    { w: 620, h: 800 },
    list('list', 'module/activity/gemSummon/luckyItem'),
    label('@empty', '还没有人召唤过', { size: 22, align: 'center', at: { left: 0, right: 0, top: 380 } }),
  ),
);
