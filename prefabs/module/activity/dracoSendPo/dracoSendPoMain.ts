/*
 * Lays out the dragon's treasure page: a garden scene with a tree, hidden diamonds that can fall,
 * a sign with the pool, and the draw button below. dracoSendPoMain animates or fills the named
 * parts and opens the tasks and the log.
 */
import { drawButton } from '~/draws/DrawButton';
import { tabPage } from '~/events/hub/TabPage';
import dracoSendPoMain from '~/events/wheels/dracoSendPoMain';
import { button, column, digits, dot, flow, row, skin, sprite } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import Lang from '~/words/Lang';

/**
 * Width the scene is reckoned in: its middle is 304, so the tree's left edge is 304 - 180 = 124,
 * the same inset the sign uses.
 */
const W = 608;
const H = 440;
/**
 * Each pair in hanging gives the middle of a diamond across and its top edge down. The pair 196,
 * 170 therefore becomes left 196 - 22 = 174 and top 170.
 */
const GEM = 44;
const small = { look: 'Blue', size: 20, w: 112, h: 48 } as const;
/** Where diamonds hang that may fall. */
const hanging = [
  [196, 170],
  [250, 120],
  [304, 190],
  [356, 116],
  [410, 176],
  [276, 214],
  [336, 224],
] as const;

export default tabPage(
  dracoSendPoMain,
  {
    title: '巨龙送宝',
    text: Lang[103056],
    picture: 'banner/treasure',
    time: Lang[100568],
    help: true,
  },
  column(
    { h: H },
    sprite('', 'show/garden', { at: { left: 0, top: 0 } }),
    sprite('@tree', 'show/tree', { anchor: [0.5, 0], at: { left: W / 2 - 180, top: 34 } }),
    hanging.map(([x, y]) =>
      sprite<dracoSendPoMain>('@gems[]', 'icon/gold', {
        w: GEM,
        h: GEM,
        hidden: true,
        at: { left: x - GEM / 2, top: y },
      }),
    ),
    skin(
      'sign',
      { at: { left: 124, right: 124, bottom: 10 }, h: 76, justify: 'center', align: 'center' },
      flow(
        { h: 56, gap: 4, justify: 'center', align: 'center' },
        sprite('', 'icon/gold', { w: 48, h: 48 }),
        digits('pool', 'font', 'SendPo_', '0', { spacing: -12 }),
      ),
    ),
    row(
      { at: { left: 14, right: 14, top: 14 }, justify: 'between' },
      button('', '任务', 'showGetPanel', small, dot('red')),
      button('', '记录', 'showSendPoLogInfo', small),
    ),
  ),
  flow(
    { h: 98, gap: 40, align: 'end', justify: 'center' },
    drawButton('lottery', 'lotteryBtn', { w: 240 }),
    advertButton('advert'),
  ),
);
