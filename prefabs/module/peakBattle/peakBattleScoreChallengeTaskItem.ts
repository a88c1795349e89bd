/*
 * Wraps the shared reward row as a list item whose claim calls btn_getAward.
 */
import PeakBattleScoreChallengeTaskItem from '~/contests/peakBattle/PeakBattleScoreChallengeTaskItem';
import { prefab } from '~/engine';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(PeakBattleScoreChallengeTaskItem, rewardRow('row', { claim: 'btn_getAward' }));
