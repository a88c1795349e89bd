/*
 * Lays out the card turning page: a strip for lucky cards with a preview button, then the table
 * board with a caption and the price line at its foot.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { table } from '~/events/pools/boards';
import { turnCard } from '~/events/pools/card';
import { keyStrip, previewButton } from '~/events/pools/keyStrip';
import { priceMark } from '~/events/pools/PriceMark';
import { priceLine } from '~/events/pools/priceLine';
import turnoverCardUI from '~/events/pools/turnoverCardUI';
import { label } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  turnoverCardUI,
  {
    title: '翻牌抽奖',
    text: '十张牌，张张不落空',
    picture: 'banner/fortune',
    time: Lang[100590],
    help: true,
  },
  keyStrip('幸运卡：', '获取卡片', previewButton()),
  poolBoard({
    picture: 'bg/flipCard/table',
    board: table,
    side: 152,
    holder: 'table',
    // Takes no index, since all places look alike. Each call adds one card and one price mark, so
    // cards[] and prices[] stay in step by index.
    place: () => [turnCard('cards[]'), priceMark('prices[]', { left: 30, top: 106 })],
    foot: [label('', Lang[105037], { size: 20, quality: 3 }), priceLine(Lang[100592])],
  }),
);
