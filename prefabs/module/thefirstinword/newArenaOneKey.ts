/*
 * Lays out a modal for `NewArenaOneKey`: two lines of text, a stepper for the number, the price,
 * and a button that calls `onBuy`.
 */
import NewArenaOneKey from '~/contests/arena/NewArenaOneKey';
import { prefab } from '~/engine';
import { button, column, label, modal, skin } from '~/ui/kit';
import { priceTag, stepper } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

export default prefab(
  NewArenaOneKey,
  modal(
    Lang[102220],
    { h: 440 },
    skin(
      'panelInset',
      { grow: 1, pad: 20, gap: 14, justify: 'center', align: 'center' },
      label('left', Lang[100385], { size: 22, align: 'center' }),
      label('more', Lang[102222], { size: 20, align: 'center' }),
      stepper(),
      column(
        { h: 36, w: 300, align: 'center' },
        column({ name: 'price', align: 'center', at: { left: 0, right: 0, top: 0 } }, priceTag('picNum')),
        label('@free', '无需花费', {
          size: 20,
          quality: 2,
          align: 'center',
          at: { left: 0, right: 0, top: 4 },
        }),
      ),
    ),
    button('', Lang[100834], 'onBuy', { w: 200, self: 'center', dear: true }),
  ),
);
