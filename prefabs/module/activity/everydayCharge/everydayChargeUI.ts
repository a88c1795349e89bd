/*
 * Lays out the daily recharge window: the sum paid, a strip of tiers and one card. Choosing a tier
 * calls choose, and the single card is there to show the chosen tier, with take and go as its two
 * actions.
 */
import { prefab } from '~/engine';
import { chargeCard } from '~/events/ladders/ChargeCard';
import EverydayChargeUI from '~/events/ladders/EverydayChargeUI';
import { flow, label, modal } from '~/ui/kit';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

export default prefab(
  EverydayChargeUI,
  modal(
    '每日充值',
    { w: 616 },
    flow(
      { h: 32, gap: 6, justify: 'center', align: 'center' },
      label('', Lang[100396], { size: 22 }),
      label('paid', '', { size: 24, quality: 5 }),
    ),
    tabStrip('tiers', 'choose', { w: 224, self: 'center' }),
    chargeCard('card', { claim: 'take', go: 'go' }),
    label('', Lang[100397], { size: 18, self: 'center', align: 'center', color: 0xb9c4e4 }),
  ),
);
