/*
 * Builds the exchange window for one shop item: its details, the amount left, a stepper with the
 * resulting cost, and the button that buys.
 */
import crossMineShoppingPanel from '~/contests/mine/crossMineShoppingPanel';
import { prefab } from '~/engine';
import { button, label, modal, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import { stepper } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The left and picNum labels start empty and need text from the class before they show anything.
 */
export default prefab(
  crossMineShoppingPanel,
  modal(
    '兑换',
    {},
    thingPane('pane', { w: 504 }),
    skin(
      'panelInset',
      { pad: 16, gap: 12, justify: 'center', align: 'center' },
      label('left', '', { size: 20, align: 'center' }),
      stepper({ leap: 10 }),
      label('picNum', '', { size: 22, align: 'center' }),
    ),
    button('', Lang[100284], 'onBuy', { w: 200, self: 'center', dear: true }),
  ),
);
