import { prefab } from '~/engine';
import LadderRow from '~/events/ladders/LadderRow';
import { rewardRow } from '~/ui/kit/RewardRow';

/** Without the way to recharge where only spending is missing. */
export default prefab(LadderRow, rewardRow('row', { claim: 'claim', goText: '充 值', twoLines: true }));
