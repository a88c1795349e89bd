/*
 * Builds a card with the voucher tree, which the daily voucher dialog shares, a charge card with
 * claim and go handlers, and a help button in the corner.
 */
import { prefab } from '~/engine';
import { hubFrame } from '~/events/hub/EventHub';
import { chargeCard } from '~/events/ladders/ChargeCard';
import specialGiftsUI from '~/events/ladders/specialGiftsUI';
import { voucherTree } from '~/events/ladders/voucherTree';
import { column, iconButton, skin } from '~/ui/kit';

/**
 * Besides class and tree, this prefab also passes hubFrame and 'otherPanel'.
 */
export default prefab(
  specialGiftsUI,
  column(
    { gap: 12 },
    skin(
      'card',
      { pad: [24, 20, 28, 20], gap: 20 },
      voucherTree(),
      chargeCard('card', { claim: 'take', go: 'go', self: 'center' }),
      iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 28, top: 28 } }),
    ),
  ),
  hubFrame,
  'otherPanel',
);
