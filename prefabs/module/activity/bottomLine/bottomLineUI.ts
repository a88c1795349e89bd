/*
 * Shows the diamonds saved up by clearing stages, starting at 0, and the way to get them. Claim
 * and charge lie on the same spot, centred by (240 - 220) / 2 = 10, so BottomLine must show one at
 * a time or the later would cover the other.
 */
import { tabPage } from '~/events/hub/TabPage';
import BottomLine from '~/events/welfare/BottomLine';
import { button, column, flow, label, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  BottomLine,
  { title: '关卡钻石', text: '每过一关，都为你存下几颗钻石', picture: 'banner/treasure', time: '' },
  skin(
    'cardLight',
    { h: 300, pad: 24, gap: 24, justify: 'center', align: 'center' },
    label('', '已经存下', { size: 24 }),
    flow(
      { h: 72, gap: 12, align: 'center' },
      sprite('', 'icon/item/diamond', { w: 72, h: 72 }),
      label('gold', '0', { size: 56, quality: 5 }),
    ),
    column(
      { h: 64, w: 240, align: 'center' },
      button('claimButton', Lang[100350], 'claim', { w: 220, at: { left: 10, top: 0 } }),
      button('@chargeButton', Lang[100349], 'charge', { w: 220, look: 'Blue', at: { left: 10, top: 0 } }),
    ),
  ),
  label('', '达到VIP2即可领取，之后过关还会继续存下', { size: 20, align: 'center', color: 0xb9c4e4 }),
);
