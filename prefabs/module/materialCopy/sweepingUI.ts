/*
 * Builds the sweeping dialog, with results in a list above the turns, the price and the button.
 * The price sits in a named area, so it can be handled together with its 68 of height.
 */
import SweepingUI from '~/contests/dungeons/SweepingUI';
import { prefab } from '~/engine';
import { button, column, label, list, modal } from '~/ui/kit';
import { costLine } from '~/ui/kit/trade';

export default prefab(
  SweepingUI,
  modal(
    '扫荡',
    { h: 700 },
    list('list', 'module/materialCopy/sweepingItem'),
    label('turns', '', { size: 22, h: 32, align: 'center' }),
    column({ name: 'priceArea', h: 68, align: 'center' }, costLine('price', { w: 220 })),
    button('', '扫荡', 'sweep', { self: 'center', w: 220 }),
  ),
);
