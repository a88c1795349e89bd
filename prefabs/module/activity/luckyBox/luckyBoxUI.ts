/*
 * Builds the treasure box tab, with a key strip and preview button above a board laid out by
 * shelves. poolBoard receives a builder for each place, a foot with the price line, and an extra
 * layer on top.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { shelves } from '~/events/pools/boards';
import { keyStrip, previewButton } from '~/events/pools/keyStrip';
import LuckyBoxUI from '~/events/pools/LuckyBoxUI';
import { poolPlace } from '~/events/pools/PoolPlace';
import { priceMark } from '~/events/pools/PriceMark';
import { priceLine } from '~/events/pools/priceLine';
import { column, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The flying box waits hidden in the centre of a layer that covers the board.
 */
export default tabPage(
  LuckyBoxUI,
  {
    title: '幸运宝箱',
    text: '九个宝箱，九份不同的奖励',
    picture: 'banner/fortune',
    time: Lang[105062],
    help: true,
  },
  keyStrip('幸运钥匙：', '获取钥匙', previewButton()),
  poolBoard(
    {
      picture: 'bg/flipCard/luckyBoxBg',
      board: shelves,
      side: 142,
      // The price mark starts 98 down on a side of 142, so it lies over the lower part of the box.
      place: () => [poolPlace('places[]'), priceMark('prices[]', { left: 25, top: 98 })],
      foot: [priceLine(Lang[105049])],
    },
    column(
      { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' },
      sprite('@flying', 'bg/box/box_red_ready', { w: 180, h: 180, hidden: true }),
    ),
  ),
);
