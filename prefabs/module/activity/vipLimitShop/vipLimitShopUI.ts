/*
 * Builds the VIP limited shop by handing offerTree its extra parts: four pack tabs that call
 * btnHandle go above the offers, and a note with the button to the daily draw goes below them.
 */
import { prefab } from '~/engine';
import vipLimitShopUI from '~/events/packs/vipLimitShopUI';
import { offerTree } from '~/shop/offers/offerTree';
import { button, dot, label, row, tabs } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  vipLimitShopUI,
  offerTree('贵族限购', '', 'banner/market', {
    above: tabs('packs', [Lang[105239], Lang[105240], Lang[105241], Lang[105242]], 'btnHandle', {
      size: 22,
    }),
    below: [
      label('', Lang[105244], { size: 20, align: 'center', color: 0xb9c4e4 }),
      row(
        { justify: 'center' },
        button('', '每日寻宝', 'btn_xunbao', { look: 'Blue', w: 220 }, dot('drawDot')),
      ),
    ],
  }),
);
