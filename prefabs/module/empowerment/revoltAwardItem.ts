import RevoltAwardItem from '~/bosses/RevoltAwardItem';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(RevoltAwardItem, rewardRow('row', { claim: 'claim' }));
