/*
 * Builds the archery tab, with a key strip above a board of targets laid out by range, and the
 * price and shoot button at its foot. The bow, the arrow and the falling arrows lie over the
 * board.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { range } from '~/events/pools/boards';
import { keyStrip, previewButton } from '~/events/pools/keyStrip';
import { priceLine } from '~/events/pools/priceLine';
import { shootTarget } from '~/events/pools/ShootArrowItem';
import ShootArrowUI from '~/events/pools/ShootArrowUI';
import { button, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Half the board's width, from which the bow is set 70 and the arrow 12 to the left.
 */
const middle = range.width / 2;
/**
 * Fifty arrows are made in advance and wait hidden at the top.
 */
const arrows = Array.from({ length: 50 }, () =>
  sprite<ShootArrowUI>('@falling[]' as never, 'pool/arrow', { hidden: true, at: { left: middle, top: 0 } }),
);

export default tabPage(
  ShootArrowUI,
  { title: '神箭手', text: '八个靶子，箭无虚发', picture: 'banner/quest', time: Lang[100590], help: true },
  keyStrip('神箭：', '获取神箭', previewButton()),
  poolBoard(
    {
      picture: 'bg/flipCard/range',
      board: range,
      side: 128,
      // Index 0 counts as false, so the first target has full size and the others 0.9.
      place: i => shootTarget('targets[]', i ? 0.9 : 1),
      foot: [priceLine('本次消耗：'), button('', Lang[100569], 'shoot_btn', { w: 180, h: 52 })],
    },
    sprite('', 'pool/bow', { at: { left: middle - 70, top: 372 } }),
    sprite('@arrow', 'pool/arrow', { at: { left: middle - 12, top: 350 } }),
    ...arrows,
  ),
);
