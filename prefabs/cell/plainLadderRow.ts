import { prefab } from '~/engine';
import LadderRow from '~/events/ladders/LadderRow';
import { rewardRow } from '~/ui/kit/RewardRow';

/** For what isn't reached by recharging. */
export default prefab(LadderRow, rewardRow('row', { claim: 'claim' }));
