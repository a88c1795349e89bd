/*
 * Leaves the layout to `rewardRow` and supplies just the claim handler and its caption.
 */
import LeagueScoreRewardItem from '~/contests/leagues/LeagueScoreRewardItem';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';

export default prefab(LeagueScoreRewardItem, rewardRow('row', { claim: 'btn_get', claimText: Lang[100350] }));
