/*
 * Lays out the diamond wheel: a ring of prizes around the current pool, the score, and buttons for
 * one draw or ten. The shop, the log and the advert hang at the edges of the ring's row, and
 * DiamondCarnivalUI answers the handlers named here.
 */
import { drawButton } from '~/draws/DrawButton';
import { tabPage } from '~/events/hub/TabPage';
import DiamondCarnivalUI from '~/events/wheels/DiamondCarnivalUI';
import { button, column, digits, flow, label, row, sprite } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { ringDraw } from '~/ui/kit/RingDraw';
import Lang from '~/words/Lang';

/**
 * The two side buttons share this look; minW 0 sets no lower bound beneath their width of 96.
 */
const small = { look: 'Blue', size: 20, w: 96, minW: 0, h: 48 } as const;

/**
 * The side buttons and the advert are placed by their edges, so they take no room in the row and
 * the ring stays centred. The draw buttons below span 190 + 40 + 190 = 420.
 */
export default tabPage(
  DiamondCarnivalUI,
  {
    title: '钻石狂欢',
    text: '抽得越多，奖池越大',
    picture: 'banner/treasure',
    time: Lang[100387],
    help: true,
  },
  row(
    { justify: 'center' },
    ringDraw(
      'ring',
      { size: 94 },
      label('', '当前奖池', { size: 22, align: 'center' }),
      flow(
        { h: 44, gap: 4, justify: 'center', align: 'center' },
        sprite('', 'icon/gold', { w: 36, h: 36 }),
        digits('pool', 'font', 'LuckyDrawing_little-', '0', { spacing: -3 }),
      ),
      label('', Lang[105037], { size: 18, align: 'center', color: 0xb9c4e4 }),
    ),
    column(
      { at: { right: 0, top: 0 }, gap: 12 },
      button('', '商店', 'showShop', small),
      button('', '记录', 'showLogInfo', small),
    ),
    advertButton('advert', { at: { left: -10, bottom: 0 }, scale: 0.8 }),
  ),
  label('score', '', { size: 22, quality: 5, align: 'center', self: 'center' }),
  row(
    { gap: 40, justify: 'center' },
    drawButton('one', 'drawOne', { w: 190 }),
    drawButton('ten', 'drawTen', { w: 190, look: 'Blue' }),
  ),
);
