/*
 * Builds the mine tab, with a key strip for shovels and a preview button above a board laid out by
 * veins, and a price line at its foot.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { veins } from '~/events/pools/boards';
import { keyStrip, previewButton } from '~/events/pools/keyStrip';
import { mineVein } from '~/events/pools/NagaGoldItem';
import NagaGoldUI from '~/events/pools/NagaGoldUI';
import { priceMark } from '~/events/pools/PriceMark';
import { priceLine } from '~/events/pools/priceLine';
import Lang from '~/words/Lang';

export default tabPage(
  NagaGoldUI,
  {
    title: '巨龙宝矿',
    text: '九处矿脉，每处都有收获',
    picture: 'banner/treasure',
    time: Lang[105062],
    help: true,
  },
  keyStrip('矿铲：', '获取矿铲', previewButton()),
  poolBoard({
    picture: 'bg/flipCard/bg_naga',
    board: veins,
    side: 128,
    // Each place is a vein with its price mark on top, set 70 down within a side of 128.
    place: () => [mineVein('veins[]'), priceMark('prices[]', { left: 18, top: 70 })],
    foot: [priceLine(Lang[105049])],
  }),
);
