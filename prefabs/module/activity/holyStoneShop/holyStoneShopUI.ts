/*
 * Builds a shop tab with two kinds to switch between, a line that tells how much is held and when
 * it resets, and a list of goods.
 */
import { tabPage } from '~/events/hub/TabPage';
import HolyStoneShopUI from '~/events/packs/HolyStoneShopUI';
import { flow, label, list, sprite, tabs } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The held label reads 0 until a real amount is set.
 */
export default tabPage(
  HolyStoneShopUI,
  { title: '圣石商店', text: '圣石加钻石，换来稀罕物', picture: 'banner/treasure', time: '' },
  tabs('kinds', [Lang[100498], Lang[100499]], 'toggleHandler'),
  flow(
    { h: 32, gap: 8, justify: 'center', align: 'center' },
    sprite('', 'icon/item/superstone', { w: 30, h: 30 }),
    label('held', '0', { size: 24, quality: 5 }),
    label('resets', Lang[100500], { size: 20, color: 0xb9c4e4 }),
  ),
  list('list', 'cell/goodsRow'),
);
