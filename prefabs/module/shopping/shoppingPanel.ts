/*
 * Lays out the purchase window: the thing on offer, how many to take, the price and the buy
 * button.
 */
import { prefab } from '~/engine';
import ShoppingPanel from '~/shop/ShoppingPanel';
import { button, column, label, modal, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import { priceTag, stepper } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The stepper under choice and the whole text share one box of fixed height, so swapping them
 * leaves the window's size alone.
 */
export default prefab(
  ShoppingPanel,
  modal(
    '购买',
    {},
    thingPane('pane', { w: 504 }),
    skin(
      'panelInset',
      { h: 148, pad: 16, gap: 14, justify: 'center', align: 'center' },
      column(
        { h: 56, w: 460, justify: 'center' },
        column({ name: 'choice', at: { left: 0, right: 0, top: 0 } }, stepper({ leap: 10 })),
        label('whole', '', { size: 22, align: 'center' }),
      ),
      priceTag('picNum', { currency: 'currency' }),
    ),
    button('', Lang[100284], 'onBuy', { w: 200, self: 'center', dear: true }),
  ),
);
