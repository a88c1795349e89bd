/*
 * Builds the compound window: tabs with dots, the slots for the chosen gear, a fee, and buttons to
 * fill the slots in one press or to compound. A last row leads to batch compounding, resolving and
 * rebirth.
 */
import { prefab } from '~/engine';
import Compound from '~/gear/spare/Compound';
import { places } from '~/gear/spare/Places';
import { button, column, iconButton, label, modal, row, tabs } from '~/ui/kit';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Three of these take 516 of the 548 width, which leaves 16 between neighbours.
 */
const way = { look: 'Blue', w: 172, size: 22 } as const;

/**
 * The tip starts hidden and is placed by position, so showing it doesn't push the fee line down.
 */
export default prefab(
  Compound,
  modal<Compound>(
    '合成',
    { w: 604 },
    tabs('tabs', [Lang[100779], Lang[100780], Lang[105530]], 'changeStatus', { w: 548, dots: 'dots[]' }),
    column<Compound>(
      {},
      places('places'),
      iconButton('', 'ui:btnHelp', 'helpBtn', { at: { right: 12, top: 12 } }),
      label('@tip', '三件同品质的神装，合成一件更好的', {
        size: 18,
        quality: 5,
        align: 'center',
        hidden: true,
        w: 548,
        h: 24,
        at: { left: 0, top: 344 },
      }),
    ),
    priceTag('fee', { icon: 'icon/item/money' }),
    row<Compound>(
      { justify: 'center', gap: 28 },
      button('', Lang[100778], 'oneKeyBtn', { look: 'Blue', w: 200 }),
      button('#join', Lang[100700], 'compoundBtn', { w: 200 }),
    ),
    row<Compound>(
      { justify: 'between', margin: [8, 0, 0, 0] },
      button('', '批量合成', 'batchBtn', way),
      button('', '分解', 'resolveBtn', way),
      button('', '重生', 'rebirthBtn', way),
    ),
  ),
);
