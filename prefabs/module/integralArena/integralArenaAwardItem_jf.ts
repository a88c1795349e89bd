import { prefab } from '~/engine';
import IntegralArenaAwardItem_jf from '~/integral/IntegralArenaAwardItem_jf';
import { rewardRow } from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';

export default prefab(
  IntegralArenaAwardItem_jf,
  rewardRow('row', { w: 592, claim: 'getAwardBtn', belowText: Lang[100242] }),
);
