/*
 * Lays out the help shop as a window of the greatest height: tabs, the coin with the amount held,
 * and goods as tiles. One coin face and one count serve both shops, so they must be set again when
 * the tab changes.
 */
import { prefab } from '~/engine';
import ForHelpShopUI from '~/events/help/ForHelpShopUI';
import { flow, HIGHEST, label, list, modal } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { tabStrip } from '~/ui/kit/TabStrip';

export default prefab(
  ForHelpShopUI,
  modal(
    '助力商店',
    { w: 632, h: HIGHEST, pad: [56, 12, 16, 12] },
    tabStrip('tabs', 'toggleHandler', { w: 600 }),
    flow(
      { h: 56, gap: 10, justify: 'center', align: 'center' },
      itemFace('coin', { size: 52 }),
      label('held', '0', { size: 26, quality: 5 }),
    ),
    list('list', 'cell/goodsTile'),
  ),
);
