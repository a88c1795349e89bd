/*
 * Wraps the shared reward row at the full 592 width, with the claim button named `getAwardBtn`.
 */
import IntegralArenaAwardItem_jf from '~/contests/integral/IntegralArenaAwardItem_jf';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';

export default prefab(
  IntegralArenaAwardItem_jf,
  rewardRow('row', { w: 592, claim: 'getAwardBtn', belowText: Lang[100242] }),
);
