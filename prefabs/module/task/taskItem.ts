/*
 * Makes a prefab of the shared `rewardRow`, binding its two actions to `claim` and `go`.
 */
import TaskItem from '~/city/TaskItem';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(TaskItem, rewardRow('row', { claim: 'claim', go: 'go' }));
