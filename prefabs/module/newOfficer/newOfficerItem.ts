/*
 * Builds one task as a reward row that can either claim its reward or lead to the task.
 */
import { prefab } from '~/engine';
import NewOfficerItem from '~/officer/NewOfficerItem';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(NewOfficerItem, rewardRow('row', { claim: 'getAwardBtn', go: 'goAwayBtn' }));
