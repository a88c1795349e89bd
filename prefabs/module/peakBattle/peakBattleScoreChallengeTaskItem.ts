import { prefab } from '~/engine';
import PeakBattleScoreChallengeTaskItem from '~/peakBattle/PeakBattleScoreChallengeTaskItem';
import { rewardRow } from '~/ui/kit/RewardRow';

export default prefab(PeakBattleScoreChallengeTaskItem, rewardRow('row', { claim: 'btn_getAward' }));
