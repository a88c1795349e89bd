/*
 * Shows resource packs chosen on a strip that calls draw, with a first and a daily reward row,
 * claimed separately. Below stand the old price, the present price and the buy button, followed by
 * a bought stamp in the same line. The panel's padding leaves 100 - 2 × 14 = 72, exactly the
 * height of that line.
 */
import { tabPage } from '~/events/hub/TabPage';
import RoyaltReasure from '~/events/packs/RoyaltReasure';
import { button, flow, label, skin } from '~/ui/kit';
import { rewardRow } from '~/ui/kit/RewardRow';
import { stamp } from '~/ui/kit/stamp';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

export default tabPage(
  RoyaltReasure,
  { title: '资源礼包', text: Lang[103061], picture: 'banner/treasure', time: '' },
  tabStrip('strip', 'draw'),
  rewardRow('first', { size: 84, claim: 'claimFirst' }),
  rewardRow('daily', { size: 84, claim: 'claimDaily' }),
  skin(
    'panelInset',
    { h: 100, pad: [14, 16] },
    flow(
      { h: 72, gap: 20, justify: 'center', align: 'center' },
      flow(
        { name: 'oldLine', gap: 6, align: 'center' },
        label('', '原价', { size: 20, color: 0xb9c4e4 }),
        label('oldPrice', '', { size: 24, color: 0xb9c4e4 }),
      ),
      flow(
        { name: 'priceLine', gap: 6, align: 'center' },
        label('', '现价', { size: 20 }),
        label('price', '', { size: 32, quality: 5 }),
      ),
      button('@buyButton', Lang[100480], 'buy', { w: 180, h: 60 }),
      stamp('已购买', { name: 'bought' }),
    ),
  ),
);
