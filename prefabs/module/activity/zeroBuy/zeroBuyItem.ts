import { prefab } from '~/engine';
import ZeroBuyItem from '~/officer/ZeroBuyItem';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(
  ZeroBuyItem,
  rewardRow('row', { w: 552, claim: 'btn_buy', go: 'btn_buy', goText: '领 取' }),
);
