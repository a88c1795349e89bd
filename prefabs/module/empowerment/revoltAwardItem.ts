import RevoltAwardItem from '~/bosses/RevoltAwardItem';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(RevoltAwardItem, column({ w: 608 }, rewardRow('row', { claim: 'claim' })));
