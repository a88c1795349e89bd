import gemSummonShopUI from '~/draws/gemSummonShopUI';
import { prefab } from '~/engine';
import { flow, label, list, page, sprite } from '~/ui/kit';

export default prefab(
  gemSummonShopUI,
  page(
    '兑换商店',
    {},
    flow(
      { h: 40, gap: 8, justify: 'center', align: 'center' },
      sprite('currency', '', { w: 40, h: 40 }),
      label('held', '0', { size: 26, quality: 5 }),
    ),
    list('list', 'module/activity/gemSummon/gemSummonShopItem'),
  ),
);
