/*
 * Builds a tab page with a summary card above a reward list. The card's left side tells the price
 * and the total paid back in gold, and its right side is a 140 by 84 corner for buying.
 */
import { tabPage } from '~/events/hub/TabPage';
import GrowthFundUI from '~/events/welfare/GrowthFundUI';
import { button, column, flow, label, skin, sprite } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Shared by the price line and the total line, so both keep the same height and left start.
 */
const line = { h: 34, gap: 6, justify: 'start', align: 'center' } as const;
const coin = { w: 32, h: 32 };
/**
 * Both buttons take this same place and the bought stamp lies there too, so showing more than one
 * of the three would stack them.
 */
const corner = { w: 140, at: { left: 0, top: 12 } };

export default tabPage(
  GrowthFundUI,
  { title: '成长基金', text: '一次投入，越升级越富有', picture: 'banner/treasure', time: '' },
  skin(
    'cardLight',
    { h: 108, dir: 'row', pad: [10, 16, 14, 20], gap: 16, align: 'center' },
    column(
      { grow: 1, gap: 4 },
      flow(
        line,
        label('', '投入', { size: 22 }),
        sprite('', 'icon/gold', coin),
        label('price', '0', { size: 24 }),
        label('vip', '', { size: 20, quality: 6 }),
      ),
      flow(
        line,
        label('', '共返还', { size: 22 }),
        sprite('', 'icon/gold', coin),
        label('total', '0', { size: 28, quality: 5 }),
      ),
    ),
    column(
      { w: 140, h: 84 },
      button('@buyButton', Lang[100480], 'buy', corner),
      button('@chargeButton', Lang[100349], 'charge', { ...corner, look: 'Blue' }),
      stamp('已购买', { name: 'bought', at: { left: 4, top: 12 } }),
    ),
  ),
  rewardList('list'),
);
