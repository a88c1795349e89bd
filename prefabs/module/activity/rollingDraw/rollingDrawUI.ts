/*
 * Builds the rolling draw page from top to bottom: time, shop and help, a card with the great
 * prizes above two lines of ordinary ones, a log, a bar of boxes, and the buttons for one or ten
 * draws.
 */
import { drawButton } from '~/draws/DrawButton';
import { prefab } from '~/engine';
import RollingDrawUI from '~/events/wheels/RollingDrawUI';
import { button, column, iconButton, label, page, row, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';
import { itemFace, rewardStrip } from '~/ui/kit/faces';
import { gameLog } from '~/ui/kit/GameLog';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

const ACROSS = 6;
/**
 * Each call makes a new row, so two calls give twelve faces under prizes[]. A row is 568 wide, six
 * faces of 88 plus five gaps of 8. The number of places follows from ACROSS and the number of
 * calls.
 */
const line = () =>
  row<RollingDrawUI>(
    { gap: 8, justify: 'center' },
    Array.from({ length: ACROSS }, () => itemFace<RollingDrawUI>('prizes[]', { size: 88 })),
  );

export default prefab(
  RollingDrawUI,
  page(
    '滚动寻宝',
    { purse: true },
    row(
      { h: 52, align: 'center' },
      timeLine('time', Lang[100387]),
      row(
        { at: { right: 0, top: 0, bottom: 0 }, gap: 10, align: 'center' },
        button('', '商店', 'showShop', { look: 'Blue', size: 20, w: 104, minW: 0, h: 48 }),
        iconButton('', 'ui:btnHelp', 'showDesc'),
      ),
    ),
    skin(
      'cardLight',
      { pad: 14, gap: 12, align: 'center' },
      rewardStrip('great', { size: 116, side: 'center', w: 560 }),
      line(),
      line(),
    ),
    skin(
      'panelInset',
      { grow: 1, pad: 8, gap: 6 },
      label('', Lang[100534], { size: 20, quality: 5 }),
      column({ grow: 1, align: 'center' }, gameLog('log', { none: Lang[100389], w: 504 })),
    ),
    boxBar('boxes', 'boxOpenBtn', { self: 'center' }),
    row(
      { gap: 40, justify: 'center' },
      drawButton('one', 'drawOne', { w: 200 }),
      drawButton('ten', 'drawTen', { w: 200, look: 'Blue' }),
    ),
  ),
);
