/*
 * Builds one 608 by 296 cell, with a pack on top and an inset below it for the buyers text and a
 * bar of boxes.
 */
import { prefab } from '~/engine';
import groupShopping_items from '~/events/shops/groupShopping_items';
import { column, label, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { goodsCell } from '~/ui/kit/GoodsCell';

/**
 * The parts are 136 and 144 high, 280 together, so 16 of the 296 stay free.
 */
export default prefab(
  groupShopping_items,
  column(
    { w: 608, h: 296 },
    goodsCell('goods', 'buy', { isPack: true, h: 136 }),
    skin(
      'panelInset',
      { h: 144, pad: [8, 12, 4, 12], gap: 2 },
      label('buyers', '', { size: 18, align: 'center' }),
      boxBar('boxes', 'look', { w: 576 }),
    ),
  ),
);
