import { prefab } from '~/engine';
import PeakBattleHistoryFirstPlayerItem from '~/peakBattle/PeakBattleHistoryFirstPlayerItem';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(PeakBattleHistoryFirstPlayerItem, playerRow('player', { unplaced: true }));
