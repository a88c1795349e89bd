/*
 * Fills the shared find dialog with a ring-lit row of prizes and, under it, the price beside the
 * button that calls onBuy.
 */
import { prefab } from '~/engine';
import { findDialog } from '~/officer/FindPanel';
import XunFangPanelTypeTwo from '~/officer/XunFangPanelTypeTwo';
import { button, column, row } from '~/ui/kit';
import { lightRow } from '~/ui/kit/LightRing';
import { costLine } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The price stands in a column of fixed width, so a longer number does not push the buy button
 * aside.
 */
export default prefab(
  XunFangPanelTypeTwo,
  findDialog(
    lightRow('prizes', { size: 96, self: 'center' }),
    row(
      { h: 84, gap: 24, justify: 'center', align: 'center' },
      column({ w: 190 }, costLine('price')),
      button('@buyBtn', Lang[100480], 'onBuy', { w: 180 }),
    ),
  ),
);
