/*
 * Builds the star tab, with a ticket strip above a board laid out by corners, and the price and
 * draw button at its foot. Unlike the box and mine tabs, the strip has no preview button.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { corners } from '~/events/pools/boards';
import { keyStrip } from '~/events/pools/keyStrip';
import { priceLine } from '~/events/pools/priceLine';
import SixStarUI from '~/events/pools/SixStarUI';
import { button, column, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * The light starts hidden at the top left corner.
 */
export default tabPage(
  SixStarUI,
  {
    title: '六芒星阵',
    text: '九份奖励，探一次少一份',
    picture: 'banner/glory',
    time: Lang[105062],
    help: true,
  },
  keyStrip('六芒星券：', '获取星券'),
  poolBoard(
    {
      picture: 'bg/flipCard/sixStarBg',
      board: corners,
      side: 96,
      // Every place pairs a face with a hidden stamp in the same square, shrunk to 0.72 and moved
      // 18 to the left.
      place: () =>
        column(
          { w: 96, h: 96 },
          itemFace('faces[]', { size: 96 }),
          stamp('已获得', { name: 'marks[]', hidden: true, scale: 0.72, at: { left: -18, top: 20 } }),
        ),
      foot: [priceLine(Lang[105051]), button('', Lang[105050], 'btn_getReward', { w: 180, h: 52 })],
    },
    sprite('@light', 'pool/starlight', { hidden: true, at: { left: 0, top: 0 } }),
  ),
);
