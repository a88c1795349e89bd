/*
 * Sets a tab head and one charge card in a dialog. The card calls take to claim and go to leave
 * for the recharge.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import { chargeCard } from '~/events/ladders/ChargeCard';
import TodaySpecial from '~/events/ladders/TodaySpecial';
import { modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  TodaySpecial,
  modal(
    '今日特惠',
    { w: 616 },
    tabHead({ title: '今日特惠', text: '今天充值就有好礼', picture: 'banner/fortune', time: Lang[100360] }),
    chargeCard('card', { claim: 'take', go: 'go' }),
  ),
);
