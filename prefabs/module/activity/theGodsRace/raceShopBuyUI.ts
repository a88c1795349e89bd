/*
 * Builds the confirmation modal for a race shop purchase, showing the item pane and its cost.
 */
import { prefab } from '~/engine';
import RaceShopBuyUI from '~/events/race/RaceShopBuyUI';
import { button, closePanel, label, modal, row, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import { costLine } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The first button is given closePanel itself and needs no handler from RaceShopBuyUI, while the
 * second names onOK.
 */
export default prefab(
  RaceShopBuyUI,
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
      button('', Lang[100223], closePanel, { look: 'Blue', w: 180 }),
      button('', Lang[100140], 'onOK', { w: 180 }),
    ),
  ),
);
