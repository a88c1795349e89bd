/*
 * Shows a wheel with two tabs that call choose. The ring holds the draw button and a label in its
 * middle; below come what a draw gives, the wait for a free one, the balances, a skip box and the
 * way to the points shop. Several labels start empty for RotaryTableUI to fill.
 */
import { drawButton } from '~/draws/DrawButton';
import { tabPage } from '~/events/hub/TabPage';
import RotaryTableUI from '~/events/wheels/RotaryTableUI';
import { button, check, column, dot, label, row, tabs } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { lightRing } from '~/ui/kit/LightRing';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Muted style for the label under the draw button, kept apart to leave the ring's lines short.
 */
const quiet = { size: 20, align: 'center', color: 0xb9c4e4 } as const;

export default tabPage(
  RotaryTableUI,
  { title: '幸运转盘', text: '转出好运，积分还能换好礼', picture: 'banner/welcome', time: '', help: true },
  tabs('', ['幸运转盘', '超级转盘'], 'choose', { dots: 'dots[]' }),
  row(
    { justify: 'center' },
    lightRing(
      'ring',
      { size: 92 },
      drawButton('turn', 'btnchoujiang', { w: 180 }),
      label('bought', '', quiet),
    ),
    advertButton('advert', { at: { left: -10, bottom: 0 }, scale: 0.8 }),
  ),
  column(
    { gap: 4, align: 'center' },
    label('gives', '', { size: 20, align: 'center' }),
    column({ h: 30 }, timeLine('wait', '免费倒计时：', { centred: true })),
  ),
  row(
    { h: 60, align: 'center', justify: 'between' },
    column({ w: 230, gap: 4 }, label('points', '', { size: 20 }), label('coins', '', { size: 20 })),
    check('skips', Lang[100550], ''),
    button('', '积分商城', 'openjifenshop', { look: 'Blue', size: 22 }, dot('red_4')),
  ),
);
