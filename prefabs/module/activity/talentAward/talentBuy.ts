/*
 * Builds the purchase modal: the item pane, a check for using diamonds when cards run short, a
 * stepper with a leap of 10, the price line and the buy button. The check uses the same name and
 * handler name, buys and btn_toggle, as the one on the talent award page.
 */
import { prefab } from '~/engine';
import TalentBuy from '~/events/wheels/TalentBuy';
import { button, check, flow, label, modal, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import { priceTag, stepper } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

export default prefab(
  TalentBuy,
  modal(
    '购买',
    {},
    thingPane('pane', { w: 504 }),
    check('buys', '卡不够时用钻石购买', 'btn_toggle', { self: 'center' }),
    skin(
      'panelInset',
      { pad: 16, gap: 14, justify: 'center', align: 'center' },
      stepper({ leap: 10 }),
      flow(
        { h: 36, gap: 10, justify: 'center', align: 'center' },
        label('', Lang[100211], { size: 22 }),
        priceTag('picNum'),
        label('diamonds', '', { size: 20, color: 0xb9c4e4 }),
      ),
    ),
    button('', Lang[101581], 'onBuy', { w: 200, self: 'center', dear: true }),
  ),
);
