import { prefab } from '~/engine';
import SvipUI from '~/recharge/SvipUI';
import { button, label, modal, sprite } from '~/ui/kit';

export default prefab(
  SvipUI,
  modal(
    '超级VIP',
    {},
    sprite('', 'bg/svip/svip', { w: 504, h: 220 }),
    label('qq_L', '', { size: 24, h: 36, align: 'center', self: 'center' }),
    button('@btn_charge', '充值', 'btn_goToCharge', { w: 180, self: 'center' }),
  ),
);
