/*
 * Lays out the diamond investment: a card with the price and a button to invest, above a list of
 * the days. DiamondInvestUI fills price and tip and chooses between the button and the stamp.
 */
import { tabPage } from '~/events/hub/TabPage';
import DiamondInvestUI from '~/events/packs/DiamondInvestUI';
import { button, column, flow, label, skin, sprite } from '~/ui/kit';
import { dayList } from '~/ui/kit/dayList';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * The button fills the width of its box, and the stamp for a finished investment lies at nearly
 * the same spot. Showing both would print one over the other.
 */
const corner = { w: 140, at: { left: 0, top: 12 } };

export default tabPage(
  DiamondInvestUI,
  { title: '钻石投资', text: '投入钻石，翻倍返还', picture: 'banner/fortune', time: '', help: true },
  skin(
    'cardLight',
    { h: 108, dir: 'row', pad: [10, 16, 14, 20], gap: 16, align: 'center' },
    column(
      { grow: 1, gap: 4 },
      flow(
        { h: 34, gap: 6, justify: 'start', align: 'center' },
        label('', '投入', { size: 22 }),
        sprite('', 'icon/gold', { w: 32, h: 32 }),
        label('price', '0', { size: 26, quality: 5 }),
      ),
      label('tip', '', { size: 20 }),
    ),
    column(
      { w: 140, h: 84 },
      button('@investButton', Lang[105099], 'investBtn', corner),
      stamp('已投资', { name: 'invested', at: { left: 4, top: 12 } }),
    ),
  ),
  dayList('list'),
);
