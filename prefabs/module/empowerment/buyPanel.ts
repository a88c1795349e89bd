/*
 * Builds a purchase window showing an item, its price and two separate actions.
 */
import { prefab } from '~/engine';
import BuyPanel from '~/shop/BuyPanel';
import { button, label, modal, row, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import { costLine } from '~/ui/kit/trade';

/**
 * Use and buy have their own handlers, useIt and buy, so the window covers spending an owned item
 * as well as paying.
 */
export default prefab(
  BuyPanel,
  modal(
    '购买',
    {},
    thingPane('pane', { w: 504 }),
    skin(
      'panelInset',
      { h: 96, dir: 'row', pad: 16, gap: 14, justify: 'center', align: 'center' },
      label('', '本次购买：', { size: 22 }),
      costLine('price', { w: 220 }),
    ),
    row(
      { h: 60, gap: 32, justify: 'center' },
      button('', '使用', 'useIt', { look: 'Blue', w: 180 }),
      button('', '购买', 'buy', { w: 180 }),
    ),
  ),
);
