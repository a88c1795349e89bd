/*
 * Builds the race gift page: a bar of boxes claimed through claimBox, with a preview button beside
 * it, above a list of goods rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import BuyGiftUI from '~/events/race/BuyGiftUI';
import { button, list, row, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';

export default tabPage(
  BuyGiftUI,
  { title: '竞赛礼包', text: '购买礼包，次数越多宝箱越丰厚', picture: 'bg/theGodsRace/buyGift_bg' },
  skin(
    'panelInset',
    { h: 136, dir: 'row', pad: [12, 16], gap: 16, align: 'center' },
    boxBar('boxes', 'claimBox', { w: 420 }),
    row({ w: 132 }, button('', '预 览', 'lookReward', { look: 'Blue', w: 132 })),
  ),
  list('list', 'cell/goodsRow'),
);
