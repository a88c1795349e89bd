/*
 * Lays out a modal for `SvipUI`: a banner with a title over it, a line of text, and a button that
 * calls `btn_goToCharge`. The text `qq_L` starts empty.
 */
import { prefab } from '~/engine';
import SvipUI from '~/shop/recharge/SvipUI';
import { button, column, label, modal, sprite, title } from '~/ui/kit';

export default prefab(
  SvipUI,
  modal(
    '超级VIP',
    {},
    column(
      { w: 504, h: 220 },
      sprite('', 'bg/svip/svip', { at: { left: 0, top: 0 }, w: 504, h: 220 }),
      title('', '专属客服', { size: 48, align: 'left', at: { left: 32, top: 76 } }),
    ),
    label('qq_L', '', { size: 24, h: 36, align: 'center', self: 'center' }),
    button('@btn_charge', '充值', 'btn_goToCharge', { w: 180, self: 'center' }),
  ),
);
