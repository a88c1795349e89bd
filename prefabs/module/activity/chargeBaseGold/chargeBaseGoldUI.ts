/*
 * Lays out the fund page: two tabs over one shared area that holds both an offer card and a list
 * of days. The tabs call toggleHandler, and ChargeBaseGoldUI decides by the names offer and held
 * which of the two parts is seen.
 */
import { tabPage } from '~/events/hub/TabPage';
import ChargeBaseGoldUI from '~/events/packs/ChargeBaseGoldUI';
import { button, column, label, row, skin, tabs } from '~/ui/kit';
import { dayList } from '~/ui/kit/dayList';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Pins a part to all four edges of its parent. Both parts use it, so they cover the same area and
 * must not be shown together.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default tabPage(
  ChargeBaseGoldUI,
  {
    title: '超级基金',
    text: '一次购买，三十天天天领',
    picture: 'banner/treasure',
    time: Lang[105476],
    help: true,
  },
  tabs('funds', [Lang[105473], Lang[105474]], 'toggleHandler', { dots: 'dots[]' }),
  column(
    { grow: 1 },
    column(
      { name: 'offer', ...full },
      skin(
        'cardLight',
        { h: 396, pad: 24, gap: 18, align: 'center' },
        label('worth', '', { size: 32, quality: 5, align: 'center' }),
        label('', '每天一份，领满三十天', { size: 22, align: 'center' }),
        rewardStrip('preview', { size: 92, named: true, side: 'center', w: 560 }),
        row(
          { w: 480, justify: 'between' },
          button('', Lang[100241], 'showAll', { look: 'Blue', w: 220 }),
          button('', '', 'buy', { caption: 'price', w: 220 }),
        ),
        label('', '月卡有效期内可购买', { size: 20, align: 'center', color: 0xb9c4e4 }),
      ),
    ),
    column({ name: 'held', ...full }, dayList('list')),
  ),
);
