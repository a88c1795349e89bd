/*
 * Lays out the treasure wheel page. A bar of boxes stands on top; the light ring below holds the
 * remaining count, the draw button and a skip check, with an advert button and the log and odds
 * buttons placed at its sides. Score, earnings and condition lines close the page.
 */
import { tabPage } from '~/events/hub/TabPage';
import ThreeKindomsTreasureUI from '~/events/wheels/ThreeKindomsTreasureUI';
import { button, check, column, dot, flow, label, row } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { boxBar } from '~/ui/kit/BoxBar';
import { lightRing } from '~/ui/kit/LightRing';
import Lang from '~/words/Lang';

/**
 * With minW at 0 no larger minimum width applies, so both side buttons can keep to 84.
 */
const small = { look: 'Blue', size: 20, w: 84, minW: 0, h: 48 } as const;
/**
 * Spread into the condition label, which adds a colour without changing the other two.
 */
const line = { size: 20, align: 'center' } as const;

export default tabPage(
  ThreeKindomsTreasureUI,
  {
    title: '三国宝藏',
    text: '消耗钻石，转出宝藏',
    picture: 'banner/treasure',
    time: Lang[100568],
    help: true,
  },
  boxBar('boxes', 'btn_zuzeZuBaoXiang'),
  row(
    { justify: 'center' },
    lightRing(
      'ring',
      { size: 92 },
      label('left', '', { size: 22, quality: 5, align: 'center' }),
      button('drawButton', '抽 奖', 'btn_choujiang', { w: 170 }, dot('red')),
      check('skips', Lang[103042], ''),
    ),
    advertButton('advert', { at: { left: -10, bottom: 0 }, scale: 0.8 }),
    column(
      { at: { right: 0, top: 0 }, gap: 12 },
      button('', '记录', 'btn_getLog', small),
      button('', '概率', 'btn_gaiLv', small),
    ),
  ),
  column(
    { gap: 6, align: 'center' },
    flow({ h: 28, gap: 36, justify: 'center' }, label('score', '', line), label('earns', '', line)),
    label('condition', '', { ...line, color: 0xb9c4e4 }),
  ),
);
