/*
 * Builds a dialog with the rewards of a box and a claim button, whose caption is named so that its
 * text can be changed.
 */
import { prefab } from '~/engine';
import RollingDrawBoxUI from '~/events/wheels/RollingDrawBoxUI';
import { button, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

export default prefab(
  RollingDrawBoxUI,
  modal(
    Lang[100463],
    { w: 520 },
    rewardStrip('rewards', { size: 92, named: true, side: 'center' }),
    button('claimButton', Lang[100350], 'getGifts', { w: 220, self: 'center', caption: 'caption' }),
  ),
);
