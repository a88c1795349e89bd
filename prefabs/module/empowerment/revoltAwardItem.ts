/*
 * Lays out one reward row whose claim action is 'claim'.
 */
import RevoltAwardItem from '~/contests/bosses/RevoltAwardItem';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(RevoltAwardItem, rewardRow('row', { claim: 'claim' }));
