/*
 * Builds one row of the rebate list from the shared rewardRow, driven by LadderRow.
 */
import { prefab } from '~/engine';
import LadderRow from '~/events/ladders/LadderRow';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(LadderRow, rewardRow('row', { claim: 'claim', go: 'go' }));
