import { prefab } from '~/engine';
import { button, label, modal, skin } from '~/ui/kit';
import { priceTag, stepper } from '~/ui/kit/trade';
import BuyCountUI from '~/ui/panels/BuyCountUI';

export default prefab(
  BuyCountUI,
  modal(
    '购买次数',
    { h: 400, title: 'T_tittle', close: 'onclose' },
    skin(
      'panelInset',
      { grow: 1, pad: 20, gap: 18, justify: 'center', align: 'center' },
      label('haveNum', '今日还可购买99次', { size: 22, align: 'center' }),
      stepper(),
      priceTag('picNum'),
    ),
    button('', '兑 换', 'onBuy', { caption: 'T_buy_btn', w: 200, self: 'center' }),
  ),
);
