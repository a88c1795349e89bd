/*
 * Lays out the recharge wheel page. The light ring is a 3 by 3 grid of 136 cells, and the turn
 * button and the coupon count are passed in as its contents. Two buttons of equal width sit under
 * it, one for getting coupons and one for the odds, and dots mark the turn and task buttons.
 */
import { tabPage } from '~/events/hub/TabPage';
import ThanksFeedBackUI from '~/events/wheels/ThanksFeedBackUI';
import { button, column, dot, label, row, skin } from '~/ui/kit';
import { lightRing } from '~/ui/kit/LightRing';
import Lang from '~/words/Lang';

const small = { look: 'Blue', w: 180 } as const;

export default tabPage(
  ThanksFeedBackUI,
  {
    title: '感恩转盘',
    text: '充值得感恩券，八份大礼转不停',
    picture: 'banner/treasure',
    time: '',
    help: true,
  },
  label('end', '', { size: 20, align: 'center', self: 'center' }),
  skin(
    'cardLight',
    { grow: 1, pad: 20, gap: 20, justify: 'center', align: 'center' },
    lightRing(
      'ring',
      { columns: 3, rows: 3, size: 136 },
      button('turnButton', Lang[104206], 'btn_chouJiang', { w: 132 }, dot('turnDot')),
      label('coupons', '', { size: 20, align: 'center' }),
    ),
    row(
      { gap: 40, justify: 'center' },
      button('', `获取${Lang[104212]}`, 'btn_getTimes', small, dot('taskDot')),
      column({}, button('', '概率', 'btn_gaiLv', small)),
    ),
  ),
);
