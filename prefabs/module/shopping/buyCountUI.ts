/*
 * Lays out the window for buying a number of times: what is left today, a stepper, the price and a
 * buy button.
 */
import { prefab } from '~/engine';
import { button, label, modal, skin } from '~/ui/kit';
import { priceTag, stepper } from '~/ui/kit/trade';
import BuyCountUI from '~/ui/panels/BuyCountUI';
import Lang from '~/words/Lang';

/**
 * The inset grows to take the height the button leaves in the fixed 400.
 */
export default prefab(
  BuyCountUI,
  modal(
    Lang[101052],
    { h: 400, close: 'onclose' },
    skin(
      'panelInset',
      { grow: 1, pad: 20, gap: 18, justify: 'center', align: 'center' },
      label('haveNum', '今日还可购买99次', { size: 22, align: 'center' }),
      stepper(),
      priceTag('picNum'),
    ),
    button('', Lang[100284], 'onBuy', { w: 200, self: 'center', dear: true }),
  ),
);
